import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { type RecordOwner, RecordList } from '@/screens/shared/records';
import type { BoughtVaccine } from '@/services/types/health';
import { textOf } from '@/utils/textOf';
import type { useVaccinesList } from './useVaccinesList';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  line: { paddingVertical: 14, gap: 2 },
  rule: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
});

const Line = ({ item }: { item: BoughtVaccine }) => {
  const { t, language } = useText();
  const packageName = textOf(item, 'facility', language);
  const name = textOf(item, 'name', language);
  if (item.is_package) {
    return <Typography.Default title={packageName ?? name ?? '-'} size={SIZE.S22} fontFamily={FAMILY.BOLD} />;
  }
  return (
    <>
      <Typography.Default title={name ?? '-'} size={SIZE.S22} fontFamily={FAMILY.BOLD} />
      <Typography.Default title={textOf(item, 'vitaro', language) ?? '-'} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default
        title={t('vaccines.quantityVaccines', { quantity: item.dose_no ?? '-' })}
        size={SIZE.S21}
        fontFamily={FAMILY.MEDIUM}
        color={BLUE.CERULEAN}
      />
    </>
  );
};

type BoughtTabProps = { owner: RecordOwner } & ReturnType<typeof useVaccinesList>['bought'];

/** What has been paid for and is still to be given. */
export const BoughtTab = ({ owner, state, list }: BoughtTabProps) => (
  <RecordList
    owner={owner}
    records={state}
    title={list.length ? 'vaccines.vaccinesNotYet' : undefined}
    emptyText="common.notFoundData"
  >
    {list.length > 0 && (
      <View>
        {list.map((item, at) => (
          <View key={at} style={[styles.line, at > 0 && styles.rule]}>
            <Line item={item} />
          </View>
        ))}
      </View>
    )}
  </RecordList>
);
