import { assets } from '@/platform/assets';

/**
 * The faces stand behind the family names that the styles use. Those that nearly every screen needs
 * are loaded while the logo shows, so that no text changes its width under the reader's eyes.
 */
const FIRST = {
  DBOzoneX: require('@expo-google-fonts/sarabun/400Regular/Sarabun_400Regular.ttf'),
  'DBOzoneX-Medium': require('@expo-google-fonts/sarabun/500Medium/Sarabun_500Medium.ttf'),
  'DBOzoneX-Bold': require('@expo-google-fonts/sarabun/600SemiBold/Sarabun_600SemiBold.ttf'),
};

const LATER = {
  'DBOzoneX-UltraLight': require('@expo-google-fonts/sarabun/200ExtraLight/Sarabun_200ExtraLight.ttf'),
  'DBOzoneX-UltraLightItalic': require('@expo-google-fonts/sarabun/200ExtraLight_Italic/Sarabun_200ExtraLight_Italic.ttf'),
  'DBOzoneX-Light': require('@expo-google-fonts/sarabun/300Light/Sarabun_300Light.ttf'),
  'DBOzoneX-LightItalic': require('@expo-google-fonts/sarabun/300Light_Italic/Sarabun_300Light_Italic.ttf'),
  'DBOzoneX-Italic': require('@expo-google-fonts/sarabun/400Regular_Italic/Sarabun_400Regular_Italic.ttf'),
  'DBOzoneX-MediumItalic': require('@expo-google-fonts/sarabun/500Medium_Italic/Sarabun_500Medium_Italic.ttf'),
  'DBOzoneX-BoldItalic': require('@expo-google-fonts/sarabun/600SemiBold_Italic/Sarabun_600SemiBold_Italic.ttf'),
};

/** A face that fails or dawdles must not keep a patient out: the device's own face stands in. */
const LONGEST_WAIT_MS = 3000;

/** What the first screen can do without comes once it stands. */
export const AFTER_FIRST_SCREEN_MS = 800;

const load = async () => {
  await assets.loadFonts(FIRST).catch(() => undefined);
  setTimeout(() => assets.loadFonts(LATER).catch(() => undefined), AFTER_FIRST_SCREEN_MS);
};

let loading: Promise<void> | undefined;

/** The first call begins to load them. The logo, which is drawn first, needs none. */
export const fontsReady = (): Promise<void> => {
  loading ??= load();
  return Promise.race([loading, new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
};
