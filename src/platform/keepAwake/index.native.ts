import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './types';

export type { KeepAwake } from './types';

let holders = 0;

export const keepAwake: KeepAwake = () => {
  const tag = String((holders += 1));
  const held = activateKeepAwakeAsync(tag);
  // The window may be gone already, and with it what held it.
  return () => void held.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
};
