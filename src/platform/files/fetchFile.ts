import { Directory, File, Paths } from 'expo-file-system';

/** Everything that is fetched lies here, so that it can go at once. */
export const FETCHED = 'fetched';

/** What of the package's file we use: it describes another one to whoever compiles for a browser. */
export interface LocalFile {
  uri: string;
  exists: boolean;
  delete(): void;
}

interface LocalFolder {
  create(options: { idempotent: boolean }): void;
}

/** Fetches into the app's own cache. Rejects unless the server gives the file whole. */
export const fetchFile = async (address: string, name: string, onProgress?: (share: number) => void) => {
  const folder = new Directory(Paths.cache, FETCHED);
  (folder as unknown as LocalFolder).create({ idempotent: true });
  const file: unknown = await File.downloadFileAsync(address, new File(folder, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => {
      if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
    },
  });
  return file as LocalFile;
};
