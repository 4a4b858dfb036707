import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FrontCameraProps {
  /** Shows until there is a picture, and for good where there is no camera. */
  waiting: ReactNode;
  style?: StyleProp<ViewStyle>;
}
