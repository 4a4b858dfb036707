import type { ReactNode } from 'react';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';

interface SideIconProps {
  icon: ReactNode;
  rotate: number | string;
  /** Share of the window's width. */
  size: number;
}

/** The icon beside a button's title: a view as it is, or the default arrow. */
export const SideIcon = ({ icon, rotate, size }: SideIconProps) => {
  if (icon !== true) return icon;
  const side = STYLES.DIMENSIONS_WIDTH * size;
  return <Icons.Arrow width={side} height={side} rotate={rotate} tintColor={STYLES.GRAY.MATTERHORN} />;
};
