import { AppState } from 'react-native';

/** Whoever has paid a saved code in the banking app comes back to see that. */
export const onReturn = (look: () => unknown): (() => void) => {
  const returning = AppState.addEventListener('change', (state) => {
    if (state === 'active') look();
  });
  return () => returning.remove();
};
