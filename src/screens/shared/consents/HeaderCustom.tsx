import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

/** The header of a document that the person answers. */
export const HeaderCustom = ({ title }: { title?: string | null }) => (
  <Header.Default
    isBack
    titleContainerStyle={{ flex: 14 }}
    title={
      <Typography.Default
        title={title}
        size={STYLES.DIMENSIONS_WIDTH * 0.056}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.BLUE.CERULEAN}
        textAlign="center"
      />
    }
  />
);
