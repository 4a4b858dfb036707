import { Platform } from 'react-native';
import { attempt } from '../attempt';
import type { LocalFile } from '../files/fetchFile';
import type { KeptFiles } from './types';

export type { KeptFiles } from './types';

/** Where the packages put the photos that are taken or chosen. */
const OF_PHOTOS = ['ImagePicker', 'ImageManipulator'];

/** The start of the app has no need of files: what knows them loads here. */
const removeAll = async () => {
  const [{ Directory, Paths }, { FETCHED }] = await Promise.all([
    import('expo-file-system'),
    import('../files/fetchFile'),
  ]);
  for (const name of [FETCHED, ...OF_PHOTOS]) {
    const folder = new Directory(Paths.cache, name) as unknown as LocalFile;
    if (folder.exists) folder.delete();
  }
  if (Platform.OS !== 'android') return;
  // A web page that asks for a photo has it put among the app's own files there, and nobody takes it away.
  const { fs } = (await import('react-native-blob-util')).default;
  const files = new Directory(`file://${fs.dirs.SDCardDir}`).list() as unknown as (LocalFile & { name: string })[];
  for (const file of files) if (/^(image|video)-/.test(file.name)) file.delete();
};

export const keptFiles: KeptFiles = { clear: () => attempt(removeAll) };
