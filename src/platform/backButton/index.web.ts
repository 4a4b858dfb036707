import type { BackButton } from './types';

export type { BackButton } from './types';

/** The escape key stands for the back button that a browser lacks. */
const listeners: (() => boolean)[] = [];

window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape') [...listeners].reverse().some((listener) => listener());
  },
  // Before a text field keeps the key to itself.
  { capture: true },
);

export const backButton: BackButton = {
  listen(listener) {
    listeners.push(listener);
    return () => {
      const at = listeners.indexOf(listener);
      if (at >= 0) listeners.splice(at, 1);
    };
  },
  leaveApp: () => undefined,
};
