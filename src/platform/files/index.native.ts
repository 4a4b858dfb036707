import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import downloads from 'react-native-blob-util';
import { fetchFile } from './fetchFile';
import { fileName } from './fileName';
import type { Files, SaveRequest } from './types';

export type { Files, SaveRequest } from './types';

/** From this version on an app may add to the shared downloads without asking. */
const ANDROID_10 = 29;

/** Without a network the download manager waits for ever, and the person with it. */
const LONGEST_SILENCE_MS = 30_000;

/** The system's own download manager fetches, shows a notification and tells a failed answer of the server. */
const addToDownloads = async (request: SaveRequest) => {
  const { base, ending } = fileName(request);
  const addAndroidDownloads = {
    useDownloadManager: true,
    storeInDownloads: true,
    notification: true,
    title: base,
    description: 'File downloaded by download manager.',
    mime: request.type,
  };
  const download = downloads.config({ addAndroidDownloads, appendExt: ending }).fetch('GET', request.address);
  const giveUpLater = () => setTimeout(() => download.cancel(), LONGEST_SILENCE_MS);
  let silence = giveUpLater();
  let soFar = 0;
  void download.progress((received, total) => {
    // It also tells when nothing more has come.
    if (Number(received) > soFar) {
      soFar = Number(received);
      clearTimeout(silence);
      silence = giveUpLater();
    }
    if (Number(total) > 0) request.onProgress?.(soFar / Number(total));
  });
  await download.finally(() => clearTimeout(silence));
};

const share = async (request: SaveRequest) => {
  const { base, ending } = fileName(request);
  const file = await fetchFile(request.address, `${base}.${ending}`, request.onProgress);
  try {
    await shareAsync(file.uri, { mimeType: request.type, UTI: 'com.adobe.pdf' });
  } finally {
    // On Android the app that was chosen reads the file only now.
    if (Platform.OS === 'ios') file.delete();
  }
};

export const files: Files = {
  async save(request) {
    // The download manager ends the app over any other address.
    if (!/^https?:\/\//i.test(request.address)) return 'unavailable';
    try {
      await (Platform.OS === 'android' && Platform.Version >= ANDROID_10 ? addToDownloads : share)(request);
      return 'done';
    } catch (error) {
      console.warn('The file was not saved:', error instanceof Error ? error.message : error);
      return 'unavailable';
    }
  },
};
