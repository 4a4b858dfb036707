import type { BackButton } from './types';

export type { BackButton } from './types';

/** The escape key stands for the back button that a browser lacks. */
const listeners: (() => boolean)[] = [];

window.addEventListener(
  'keydown',
  (event) => {
    // An alert takes the key for itself.
    if (event.key !== 'Escape' || document.querySelector('dialog[open]')) return;
    // Else the same press would close the alert that it has just opened.
    if ([...listeners].reverse().some((listener) => listener())) event.preventDefault();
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
