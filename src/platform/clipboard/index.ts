/*
 * Copies a text through Expo's clipboard and turns a refusal or an error into an outcome.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async copy(text) {
    try {
      return (await setStringAsync(text)) ? 'done' : 'denied';
    } catch {
      return 'unavailable';
    }
  },
};
