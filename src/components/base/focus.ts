import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';
import { front } from '@/utils/front';

const isWeb = Platform.OS === 'web';

/** Phones don't tell where a screen reader stands: it was at what the person has pressed. */
let pressed: { view?: HostInstance; screen?: string } = {};

export const rememberPressed = (target?: unknown): void => {
  pressed = { view: target as HostInstance | undefined, screen: front.screen()?.key };
};

const focusedView = (): HostInstance | undefined => {
  if (isWeb) return (document.activeElement ?? undefined) as HostInstance | undefined;
  return pressed.screen === front.screen()?.key ? pressed.view : undefined;
};

const giveFocus = (view: HostInstance): void => {
  if (isWeb) (view as unknown as HTMLElement).focus({ preventScroll: true });
  else AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** Leads the keyboard or the screen reader into what has just opened. */
export const enterView = (view: HostInstance | null): void => {
  // A frame holds no focus on Android: there the reader goes to the first thing that can be reached once a window has
  // changed. The declared types lack that event.
  if (view && Platform.OS === 'android') {
    AccessibilityInfo.sendAccessibilityEvent(view, 'windowStateChange' as 'focus');
  } else if (view) giveFocus(view);
};

/** Remembers where the keyboard or the screen reader is, and leads back there, or else into what shows instead. */
export const holdPlace = (): ((instead: HostInstance | null) => void) => {
  const screen = front.screen()?.key;
  const view = focusedView();
  return (instead) => {
    if (!view || front.screen()?.key !== screen) return enterView(instead);
    rememberPressed(view);
    giveFocus(view);
  };
};
