import { StyleSheet, View } from 'react-native';
import { Hint } from '@/components/base/Hint';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { shortDateText } from '@/utils/date';
import { type DoseGroup, groupName } from './history';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  table: { borderRadius: 8, borderWidth: 1, borderColor: GRAY.GAINSBORO, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
  cell: { flex: 1, justifyContent: 'center', padding: 12 },
  doses: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', justifyContent: 'flex-start', gap: 8 },
  pill: {
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: GREEN.GLACIER_BAY,
  },
});

const Head = ({ title, color }: { title: string; color: string }) => (
  <View style={[styles.cell, { backgroundColor: color }]}>
    <Typography.Default title={title} size={SIZE.S21} fontFamily={FAMILY.BOLD} color={WHITE.WHITE} textAlign="center" />
  </View>
);

const RenderItemHistoryTable = ({ list }: Pick<DoseGroup, 'list'>) => {
  const { t, language } = useText();
  return (
    <View style={[styles.row, styles.line]}>
      <View style={styles.cell}>
        <Typography.Default title={groupName(list[0]) ?? '-'} size={SIZE.S21} fontFamily={FAMILY.MEDIUM} />
      </View>
      <View style={[styles.cell, styles.doses]}>
        {list.map(({ make_at, used_date }, at) => (
          <Hint
            key={at}
            style={styles.pill}
            text={t('vaccines.usedVaccine', { dateTime: shortDateText(make_at ?? used_date, language) })}
          >
            <Typography.Default title={`${at + 1}`} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
          </Hint>
        ))}
      </View>
    </View>
  );
};

/** A number stands for each dose; a press tells its day. */
export const DoseTable = ({ rows }: { rows: DoseGroup[] }) => (
  <View style={styles.table}>
    <View style={styles.row}>
      <Head title="vaccines.form.nameVaccine" color={BLUE.CERULEAN} />
      <Head title="vaccines.form.amountVaccines" color={GREEN.PERSIAN} />
    </View>
    {rows.map((row) => (
      <RenderItemHistoryTable key={row.key} list={row.list} />
    ))}
  </View>
);
