/*
 * Shows the page at an address in a WebView of the given size.
 */
import { WebView } from 'react-native-webview';
import type { FrameProps } from './types';

export const Frame = ({ address, width, height }: FrameProps) => (
  <WebView source={{ uri: address }} style={{ width, height }} allowsFullscreenVideo scalesPageToFit />
);
