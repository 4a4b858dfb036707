import type { PictureCache } from './types';

export type { PictureCache } from './types';

/** A browser keeps what the server lets it keep; no page can change that. */
export const pictureCache: PictureCache = { clear: async () => 'unavailable' };
