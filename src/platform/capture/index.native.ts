import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import type { Capture } from './types';

export type { Capture } from './types';

/** The package ships its source, which does not compile for a browser: only what we use of it is described here. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { captureRef } = require('react-native-view-shot') as {
  captureRef(view: RefObject<View | null>, options: { format: 'png'; fileName: string }): Promise<string>;
};

/** An iPhone asks by itself when the first picture comes. */
const hasAndroidPermission = async (): Promise<boolean> =>
  Platform.OS !== 'android' || (await requestPermissionsAsync(false, ['photo', 'video'])).granted;

export const capture: Capture = {
  async savePicture(view, name) {
    try {
      const picture = await captureRef(view, { format: 'png', fileName: name });
      if (!(await hasAndroidPermission())) return 'denied';
      await saveToLibraryAsync(picture.startsWith('file:') ? picture : `file://${picture}`);
      return 'done';
    } catch (error) {
      console.warn('The picture was not saved:', error instanceof Error ? error.message : error);
      return 'unavailable';
    }
  },
};
