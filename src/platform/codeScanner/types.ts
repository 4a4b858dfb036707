import type { StyleProp, ViewStyle } from 'react-native';
import type { Outcome } from '../outcome';

export type Scanned = { outcome: 'done'; codes: string[] } | { outcome: Exclude<Outcome, 'done'> };

export interface CodeScanner {
  /** False on a device that cannot read codes, whether from its camera or from a picture. */
  isAvailable: boolean;
  /** Lets the person choose a picture and reads the QR codes in it. It never rejects. */
  fromGallery(): Promise<Scanned>;
}

export interface CodeCameraProps {
  /** Runs again and again while a QR code is in sight. */
  onCode: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}
