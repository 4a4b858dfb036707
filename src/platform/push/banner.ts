import type { LocalNotification } from './types';

const STYLE = `
.vitaro-banners { position: fixed; inset: 10px 0 auto; margin: auto; width: min(410px, 94vw); z-index: 1000;
  display: grid; gap: 8px; font: 15px/1.45 DBOzoneX, sans-serif; }
.vitaro-banners > div { display: flex; background: #fff; border-radius: 16px; box-shadow: 0 6px 30px #0003; }
.vitaro-banners button { border: 0; background: none; font: inherit; color: #333; min-height: 52px; cursor: pointer; }
.vitaro-banners button:first-child { flex: 1; text-align: left; padding: 12px 0 12px 16px; overflow-wrap: anywhere; }
.vitaro-banners button:last-child { width: 48px; font-size: 20px; color: #717171; }
.vitaro-banners strong, .vitaro-banners span { display: block; }`;

const element = (name: string, text = ''): HTMLElement => {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
};

let tray: HTMLElement | undefined;

const openTray = (): HTMLElement => {
  const made = element('section');
  made.className = 'vitaro-banners';
  made.setAttribute('aria-live', 'polite');
  document.head.append(element('style', STYLE));
  document.body.append(made);
  return made;
};

const STAYS_MS = 10_000;

/** Stands in for the system's notifications, which go by themselves when nobody presses them. */
export const showBanner = ({ title, body }: LocalNotification, onPress: () => void): void => {
  const banner = element('div');
  banner.setAttribute('role', 'alert');
  const text = element('button');
  text.append(element('strong', title), element('span', body));
  text.onclick = () => {
    banner.remove();
    onPress();
  };
  const close = element('button', '×');
  close.setAttribute('aria-label', 'Close');
  close.onclick = () => banner.remove();
  banner.append(text, close);
  tray ??= openTray();
  tray.prepend(banner);
  setTimeout(() => banner.remove(), STAYS_MS);
};

export const removeBanners = (): void => tray?.replaceChildren();
