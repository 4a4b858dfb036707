import { Asset } from 'expo-asset';
import type { Assets } from './types';

export const assets: Assets = {
  async loadFonts(faces) {
    await Promise.all(
      Object.entries(faces).map(async ([family, file]) => {
        const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`);
        // The compiler's list of the browser's features lacks this one.
        (document.fonts as unknown as Set<FontFace>).add(await face.load());
      }),
    );
  },
};
