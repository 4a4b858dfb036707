/*
 * One number serves as width, height and radius; a radius above half the width closes the corners
 * into a circle.
 */
import type { ReactNode } from 'react';
import { STYLES } from '@/constants/styles';
import { Round } from './Round';

interface RingProps {
  size: number;
  color?: string;
  children: ReactNode;
}

/** The thin circle around an icon. */
export const Ring = ({ size, color = STYLES.GREEN.PERSIAN, children }: RingProps) => (
  <Round roundWidth={size} roundHeight={size} roundRadius={size} borderRoundColor={color}>
    {children}
  </Round>
);
