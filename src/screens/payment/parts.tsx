import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, SIZE } = STYLES;

export const Heading = ({ title }: { title: string }) => (
  <Typography.Default
    title={title}
    accessibilityRole="header"
    size={SIZE.S23}
    fontFamily={FAMILY.BOLD}
    color={BLUE.CERULEAN}
  />
);
