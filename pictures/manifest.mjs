/** What each picture that ships with the app is drawn from. README.md in this folder tells how to add one. */

/** The colours of src/constants/styles.ts, and soft tints of them. */
export const palette = {
  blue: '#0265AA',
  green: '#00A59B',
  orange: '#FFA840',
  red: '#F87865',
  inactive: '#829FB0',
  white: '#FFFFFF',
};

/** The one line weight of all icons, on their grid of 24. */
export const LINE_WIDTH = 1.75;

const line = (icon, color, options) => ({ icon, color, size: 96, ...options });
/** A drawing of this folder, as many pixels wide as `size` says. */
const own = (drawing, size) => ({ drawing, size });
const solid = (icon, color, options) => line(icon, color, { solid: true, ...options });

const tabBar = {
  'icons/homeActive.png': solid('home', 'blue'),
  'icons/homeInActive.png': line('home', 'inactive'),
  'icons/folderActive.png': solid('folder', 'blue'),
  'icons/folderInActive.png': line('folder', 'inactive'),
  'icons/calendarActive.png': solid('calendar-event', 'blue'),
  'icons/calendarInActive.png': line('calendar-event', 'inactive'),
  'icons/coinActive.png': solid('coin', 'blue'),
  'icons/coinInActive.png': line('coin', 'inactive'),
  'icons/userActive.png': solid('user', 'blue'),
  'icons/userInActive.png': line('user', 'inactive'),
};

const app = {
  'app/icon.png': own('app-icon', 1024),
  'app/adaptive-icon.png': own('app-icon-foreground', 1024),
  'app/splash.png': own('splash', 600),
  'app/favicon.png': own('favicon', 96),
  'icons/VitaroLogo.png': own('logo', 640),
};

export const pictures = { ...tabBar, ...app };
