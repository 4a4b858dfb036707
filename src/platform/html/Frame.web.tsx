/*
 * Shows the page at an address in a borderless iframe of the given size.
 */
import type { FrameProps } from './types';

export const Frame = ({ address, width, height }: FrameProps) => (
  <iframe title={address} src={address} width={width} height={height} style={{ border: 0 }} allowFullScreen />
);
