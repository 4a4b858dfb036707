import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { DatedRow } from '@/screens/shared/records';
import type { RiskCondition } from '@/screens/shared/records/listFalse';
import type { VaccineRecord } from '@/services/types/health';
import { yearText } from '@/utils/date';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { HandleIconVaccine } from './HandleIconVaccine';
import { doseOf, type HistoryYearGroup, isFromHospital, vaccineName } from './history';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  years: { gap: 20 },
  year: { gap: 16 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 20,
    rowGap: 8,
    padding: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ORANGE.YELLOW,
  },
  source: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  record: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
  dose: { alignItems: 'center', gap: 4 },
});

const SOURCES = [
  { color: 'green', title: 'vaccines.vaccinesSystem' },
  { color: 'orange', title: 'vaccines.selfVaccines' },
] as const;

const RenderItemHistory = ({ record, onPress }: { record: VaccineRecord; onPress: () => void }) => {
  const { t, language } = useText();
  const isHospital = isFromHospital(record);
  const source = SOURCES[isHospital ? 0 : 1];
  const dose = doseOf(record);
  return (
    <DatedRow date={record.used_date} onPress={onPress} edge={isHospital ? GREEN.PERSIAN : ORANGE.YELLOW}>
      <View style={styles.record}>
        <View style={styles.texts}>
          <Typography.Default
            title={vaccineName(record, language)}
            size={SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          {isHospital && (
            <>
              <Typography.Default title={record.short_name || '-'} size={SIZE.S20} color={GRAY.DARK_SHADE} />
              <Typography.Default
                title={textOf(record, 'name', language) ?? '-'}
                size={SIZE.S20}
                color={GRAY.DARK_SHADE}
              />
            </>
          )}
          <Typography.Default title={source.title} size={SIZE.S19} color={GRAY.DIM_GRAY} />
        </View>
        <View style={styles.dose}>
          <HandleIconVaccine color={source.color} />
          {!!dose && (
            <Typography.Default
              title={t('vaccines.doseDetails', { dose })}
              size={SIZE.S20}
              fontFamily={FAMILY.MEDIUM}
              color={BLUE.CERULEAN}
            />
          )}
        </View>
      </View>
    </DatedRow>
  );
};

export interface DoseOptions {
  listQuiz: RiskCondition[];
  /** Whether the person may change what he or she has written down. */
  canEdit: boolean;
  memberName?: string;
}

interface TimelineProps extends DoseOptions {
  years: HistoryYearGroup[];
}

export const Timeline = ({ years, listQuiz, canEdit, memberName }: TimelineProps) => {
  const { t, language } = useText();
  const { navigate } = useAppNavigation();
  const open = (data: VaccineRecord) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_HISTORY_DETAILS, {
      data,
      isEdit: canEdit && data.source === 'vitaro',
      listQuiz,
      memberName,
    });
  // All of it is older: the other view still shows it.
  if (!years.length) return <Cards.NotFound textLine1="common.notFoundData" textLine2="vaccines.information24hr" />;
  return (
    <View style={styles.years}>
      <View style={styles.legend}>
        {SOURCES.map(({ color, title }) => (
          <View key={color} style={styles.source}>
            <HandleIconVaccine color={color} />
            <Typography.Default title={title} size={SIZE.S20} />
          </View>
        ))}
      </View>
      {years.map(({ year, lists }) => (
        <View key={`${year}`} style={styles.year}>
          <Typography.Heading
            title={t('common.years', { years: yearText(lists[0].used_date, language) })}
            color={STYLES.BLACK}
          />
          {lists.map((record, at) => (
            <RenderItemHistory key={at} record={record} onPress={() => open(record)} />
          ))}
        </View>
      ))}
    </View>
  );
};
