import type { PageMemory } from './types';

export type { PageMemory } from './types';

/** No page can drop what belongs to another one. */
export const pageMemory: PageMemory = { clear: async () => 'unavailable' };
