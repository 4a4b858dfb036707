import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { formatNum } from '@/utils/format';
import type { AdditionalItems, Benefits } from './benefits';

const { BLUE, FAMILY, GRAY, GREEN, SIZE } = STYLES;

const styles = StyleSheet.create({
  cards: { gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  item: { paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
  name: { flex: 1 },
});

const Group = ({ typePayment, lists, limit }: AdditionalItems) => {
  const { t } = useText();
  return (
    <Cards.Default pd={16}>
      <View style={styles.row}>
        <Typography.Default
          title={typePayment}
          size={SIZE.S22}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
          customStyle={styles.name}
        />
        {typeof limit === 'number' && (
          <Typography.Default
            title={t('contractCompany.bathLimit', { bath: formatNum(limit) })}
            size={SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={GREEN.PERSIAN}
          />
        )}
      </View>
      {lists.map(({ name, total_price }, index) => (
        <View key={index} style={[styles.row, styles.item, index > 0 && styles.divided]}>
          <Typography.Default title={name} size={SIZE.S21} color={GRAY.DARK_SHADE} customStyle={styles.name} />
          <Typography.Default
            title={typeof total_price === 'number' ? `฿ ${formatNum(total_price)}` : '-'}
            size={SIZE.S21}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
          />
        </View>
      ))}
    </Cards.Default>
  );
};

/** What can be added to the check-up, by the way in which it is paid. */
export const AdditionalHealthItems = ({ listAdditional }: Pick<Benefits, 'listAdditional'>) =>
  listAdditional.length ? (
    <View style={styles.cards}>
      {listAdditional.map((group) => (
        <Group {...group} key={group.key} />
      ))}
    </View>
  ) : (
    <Cards.NotFound />
  );
