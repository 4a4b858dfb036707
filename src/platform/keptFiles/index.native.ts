import { Directory, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { attempt } from '../attempt';
import { FETCHED, type LocalFile } from '../files/fetchFile';
import type { KeptFiles } from './types';

export type { KeptFiles } from './types';

/** Where the packages put the photos that are taken or chosen. */
const OF_PHOTOS = ['ImagePicker', 'ImageManipulator'];

const filesIn = (folder: Directory) => folder.list() as unknown as (LocalFile & { name: string })[];

/** On Android a web page that asks for a photo has it put among the app's own files, and nobody takes it away. */
const takenForPages = async (): Promise<LocalFile[]> => {
  if (Platform.OS !== 'android') return [];
  const { fs } = (await import('react-native-blob-util')).default;
  return filesIn(new Directory(`file://${fs.dirs.SDCardDir}`)).filter(({ name }) => /^(image|video)-/.test(name));
};

export const keptFiles: KeptFiles = {
  clear: () =>
    attempt(async () => {
      const folders = [FETCHED, ...OF_PHOTOS].map((name) => new Directory(Paths.cache, name) as unknown as LocalFile);
      for (const folder of folders) if (folder.exists) folder.delete();
      for (const photo of await takenForPages()) photo.delete();
    }),
};
