import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

/** The fixed colours of the drawings. */
export const INK = {
  WHITE: '#FFFFFF',
  NEAR_WHITE: '#F8F8F8',
  TEAL: '#00A59B',
  MINT: '#80C9C4',
  YELLOW: '#FFC66C',
  ORANGE: '#FFA840',
  CORAL: '#F87865',
  DARK: '#555555',
  SILVER: '#C4CBCC',
};

export const ROUND_LINE = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export interface CanvasProps {
  /** Width and height of the drawing's own grid, and its size when no other is asked for. */
  box: readonly [number, number];
  width?: number;
  height?: number;
  children: ReactNode;
}

/** Browsers would shrink a drawing that a frame leaves no room for. */
const KEEPS_SIZE = [{ flexShrink: 0 }];

export const Canvas = ({ box, width, height, children }: CanvasProps) => (
  <Svg
    width={width || box[0]}
    height={height || box[1]}
    viewBox={`0 0 ${box[0]} ${box[1]}`}
    fill="none"
    style={KEEPS_SIZE}
  >
    {children}
  </Svg>
);
