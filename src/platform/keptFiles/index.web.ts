import type { KeptFiles } from './types';

export type { KeptFiles } from './types';

/** A page keeps none. */
export const keptFiles: KeptFiles = { clear: async () => 'done' };
