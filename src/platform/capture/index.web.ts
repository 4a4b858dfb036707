import { download } from '../download';
import { drawElement } from './drawElement';
import type { Capture } from './types';

export type { Capture } from './types';

export const capture: Capture = {
  async savePicture({ current }, name) {
    try {
      download(await drawElement(current as unknown as Element), `${name}.png`);
      return 'done';
    } catch (error) {
      console.warn('The picture was not saved:', error instanceof Error ? error.message : error);
      return 'unavailable';
    }
  },
};
