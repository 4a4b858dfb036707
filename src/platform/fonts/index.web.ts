import { Asset } from 'expo-asset';
import type { LoadFonts } from './types';

export type { Faces } from './types';

export const loadFonts: LoadFonts = async (faces) => {
  await Promise.all(
    Object.entries(faces).map(async ([family, file]) => {
      const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`);
      // The compiler's list of the browser's features lacks this one.
      (document.fonts as unknown as Set<FontFace>).add(await face.load());
    }),
  );
};
