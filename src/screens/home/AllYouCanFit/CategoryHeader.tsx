import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

export const CategoryHeader = ({ name }: { name: string }) => (
  <Header.Default
    isBack
    titleContainerStyle={{ flex: 8 }}
    title={
      <Typography.Default
        title={name}
        size={STYLES.SIZE.S24}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.BLUE.CERULEAN}
        textAlign="center"
      />
    }
  />
);
