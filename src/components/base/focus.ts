import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

const isWeb = Platform.OS === 'web';

/** Phones don't tell where a screen reader stands: it was at what the person has pressed. */
let pressed: HostInstance | null = null;

export const rememberPressed = (target?: unknown): void => {
  pressed = isWeb ? null : ((target as HostInstance | undefined) ?? null);
};

/** Where the keyboard or the screen reader is. */
export const focusedView = (): HostInstance | null =>
  isWeb ? (document.activeElement as unknown as HostInstance) : pressed;

/** Leads the keyboard or the screen reader there, as long as it still stands on the screen. */
export const giveFocus = (view: HostInstance | null): void => {
  if (!view) return;
  if (isWeb) (view as unknown as HTMLElement).focus({ preventScroll: true });
  else AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** Leads the keyboard or the screen reader into what has just opened. */
export const enterView = (view: HostInstance | null): void => {
  // A frame holds no focus on Android: there the reader goes to the first thing that can be reached once a window has
  // changed. The declared types lack that event.
  if (view && Platform.OS === 'android') {
    AccessibilityInfo.sendAccessibilityEvent(view, 'windowStateChange' as 'focus');
  } else giveFocus(view);
};
