import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';
import type { Capture } from './types';

export type { Capture } from './types';

/** An iPhone asks by itself when the first picture comes; Android asks up to version 12. To add is all we ask for. */
const mayAdd = async (): Promise<boolean> => Platform.OS !== 'android' || (await requestPermissionsAsync(true)).granted;

export const capture: Capture = {
  async savePicture(view, name) {
    try {
      const picture = await captureRef(view, { format: 'png', fileName: name });
      try {
        if (!(await mayAdd())) return 'denied';
        await saveToLibraryAsync(picture.startsWith('file:') ? picture : `file://${picture}`);
        return 'done';
      } finally {
        // What it shows is the patient's: only the photos keep it.
        releaseCapture(picture);
      }
    } catch (error) {
      console.warn('The picture was not saved:', error instanceof Error ? error.message : error);
      return 'unavailable';
    }
  },
};
