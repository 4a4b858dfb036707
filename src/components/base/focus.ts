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
