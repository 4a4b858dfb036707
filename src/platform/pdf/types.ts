import type { StyleProp, ViewStyle } from 'react-native';

/** "password": the document asks for one, or for another one than it was given. */
export type PdfFailure = 'password' | 'unreadable';

export interface PdfProps {
  /** It is asked for without the person's token. */
  address: string;
  /** Taken up once the document has asked for it; each new value is tried. */
  password?: string;
  /** How many times as wide as the view the pages are. Only browsers need it: on a phone two fingers do this. */
  zoom?: number;
  onFailure: (failure: PdfFailure) => void;
  /** Told when there are pages to enlarge with `zoom`. */
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
}
