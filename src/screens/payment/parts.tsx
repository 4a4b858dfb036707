import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, SIZE } = STYLES;

/** The name of a screen, for its header. */
export const ScreenTitle = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={SIZE.S25} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} textAlign="center" />
);

export const Heading = ({ title }: { title: string }) => (
  <Typography.Default
    title={title}
    accessibilityRole="header"
    size={SIZE.S23}
    fontFamily={FAMILY.BOLD}
    color={BLUE.CERULEAN}
  />
);
