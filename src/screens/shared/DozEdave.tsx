import { StyleSheet } from 'react-native';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { formatNum } from '@/utils/format';

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
  },
});

/** The balance of fit points. */
export const DozEdave = ({ point }: { point?: number | null }) => (
  <Cards.Default height={44} borderRadius={10} isDisableShadow customStyle={styles.card}>
    <Typography.Default size={STYLES.SIZE.S22} fontFamily={STYLES.FAMILY.BOLD} color={STYLES.GRAY.DARK_SHADE}>
      {formatNum(point)}
    </Typography.Default>
    <Icons.DozEdave width={70} height={38} />
  </Cards.Default>
);
