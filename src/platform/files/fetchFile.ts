import { File, Paths } from 'expo-file-system';

/** What of the package's file we use: it describes another one to whoever compiles for a browser. */
export interface LocalFile {
  uri: string;
  exists: boolean;
  delete(): void;
}

/** Fetches into the app's own cache. Rejects unless the server gives the file whole. */
export const fetchFile = async (address: string, name: string, onProgress?: (share: number) => void) => {
  const file: unknown = await File.downloadFileAsync(address, new File(Paths.cache, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => {
      if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
    },
  });
  return file as LocalFile;
};
