import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

/** What a screen is called, in its header. */
export const ScreenTitle = ({ title }: { title?: string | null }) => (
  <Typography.Default
    title={title}
    size={STYLES.SIZE.S26}
    fontFamily={STYLES.FAMILY.BOLD}
    color={STYLES.BLUE.CERULEAN}
    textAlign="center"
  />
);
