import { STYLES } from '@/constants/styles';
import { Default as Text } from '../Typography/Default';

const { BLUE, FAMILY, SIZE } = STYLES;

/** What a screen is called, above it and in a picture of it. */
export const ScreenTitle = ({ title }: { title: string }) => (
  <Text
    title={title}
    size={SIZE.S25}
    fontFamily={FAMILY.BOLD}
    color={BLUE.CERULEAN}
    textAlign="center"
    accessibilityRole="header"
  />
);
