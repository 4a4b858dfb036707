import type { StyleProp, ViewStyle } from 'react-native';

export interface EmbeddedProps {
  /** Only http and https open. */
  address: string;
  /** What a screen reader calls it. */
  title?: string;
  style?: StyleProp<ViewStyle>;
}
