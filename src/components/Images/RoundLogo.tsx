import type { ComponentProps } from 'react';
import { STYLES } from '@/constants/styles';
import { Default } from './Default';

const HOSPITAL = require('@/assets/images/icons/hospitalFamily.png');

interface RoundLogoProps {
  src?: string | null;
  /** Without a logo; else a hospital is drawn. */
  srcError?: ComponentProps<typeof Default>['srcError'];
  size?: number;
}

/** Whose something is: the logo of a hospital or of a shop in a circle. */
export const RoundLogo = ({ src, srcError = HOSPITAL, size = 50 }: RoundLogoProps) => (
  <Default
    src={src}
    srcError={srcError}
    resizeMode="contain"
    width={size}
    height={size}
    customStyle={{ borderRadius: size / 2, borderWidth: 1, borderColor: STYLES.GRAY.GAINSBORO_PASTEL }}
  />
);
