import { requireOptionalNativeModule } from 'expo';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { attempt } from '../attempt';
import type { PageMemory } from './types';

export type { PageMemory } from './types';

interface Network extends TurboModule {
  clearCookies(whenDone: () => void): void;
}

export const pageMemory: PageMemory = {
  clear: () =>
    attempt(async () => {
      // Nobody waits: a phone that cannot show web pages never answers.
      TurboModuleRegistry.get<Network>('Networking')?.clearCookies(() => undefined);
      // Of Android alone, in modules/: an iPhone's pages keep nothing (PageView.tsx).
      await requireOptionalNativeModule<{ clear: () => Promise<void> }>('PageStorage')?.clear();
    }),
};
