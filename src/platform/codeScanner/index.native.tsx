import { CameraView, scanFromURLAsync } from 'expo-camera';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import type { CodeCameraProps, CodeScanner } from './types';

export type { CodeCameraProps, CodeScanner, Scanned } from './types';

export const codeScanner: CodeScanner = {
  isAvailable: true,
  async fromGallery() {
    try {
      const { assets } = await launchImageLibraryAsync({
        mediaTypes: ['images'],
        quality: 1,
        // Android finds only a code that fills most of the picture.
        allowsEditing: Platform.OS === 'android',
        aspect: [1, 1],
      });
      if (!assets?.length) return { outcome: 'cancelled' };
      const found = await scanFromURLAsync(assets[0].uri, ['qr']);
      return { outcome: 'done', codes: found.map(({ data }) => data) };
    } catch {
      return { outcome: 'unavailable' };
    }
  },
};

/** The picture of the camera at the back. It needs the camera permission. */
export const CodeCamera = ({ onCode, style }: CodeCameraProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onCode(data)}
    style={style}
  />
);
