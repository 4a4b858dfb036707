import { STYLES } from '@/constants/styles';
import { Default, type TypographyProps } from './Default';

const { SIZE } = STYLES;

/** What it stands above. */
const SIZES = { page: SIZE.S28, section: SIZE.S25, card: SIZE.S22 };

export interface HeadingProps extends Pick<
  TypographyProps,
  'title' | 'color' | 'textAlign' | 'customStyle' | 'numberOfLines'
> {
  rank?: keyof typeof SIZES;
}

/** A heading inside a screen. A screen reader jumps from one to the next. */
export const Heading = ({ rank = 'section', color = STYLES.BLUE.CERULEAN, ...rest }: HeadingProps) => (
  <Default {...rest} color={color} size={SIZES[rank]} fontFamily={STYLES.FAMILY.BOLD} accessibilityRole="header" />
);
