import { Image } from 'expo-image';
import { attempt } from '../attempt';
import type { PictureCache } from './types';

export type { PictureCache } from './types';

export const pictureCache: PictureCache = {
  clear: () => attempt(() => Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()])),
};
