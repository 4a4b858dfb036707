import { download } from '../download';
import type { Capture } from './types';

export type { Capture } from './types';

/** Enough for print, whatever the screen. */
const SCALE = 3;

const draw = async (element: HTMLElement): Promise<Blob> => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(element, {
    scale: SCALE,
    useCORS: true,
    logging: false,
    // It measures the texts in a copy of the page, which lacks faces that were added by code.
    onclone: ({ fonts }) => document.fonts.forEach((face) => (fonts as unknown as Set<FontFace>).add(face)),
  });
  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('The picture is empty'))), 'image/png'),
  );
};

export const capture: Capture = {
  async savePicture({ current }, name) {
    try {
      download(await draw(current as unknown as HTMLElement), `${name}.png`);
      return 'done';
    } catch (error) {
      console.warn('The picture was not saved:', error instanceof Error ? error.message : error);
      return 'unavailable';
    }
  },
};
