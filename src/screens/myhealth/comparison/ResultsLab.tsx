import { StyleSheet, View } from 'react-native';
import { resultText, verdictOf } from '@/components/Accordion/labValue';
import { Verdict } from '@/components/Accordion/Verdict';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { ComparisonTable } from '@/components/Table/ComparisonTable';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import type { LabValue } from '@/services/types/health';
import { shortDateText } from '@/utils/date';
import { commonRange } from './ranges';
import { useResultsLab } from './useResultsLab';

const { FAMILY, GRAY, RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  legend: { alignItems: 'flex-end', paddingHorizontal: EDGE, paddingVertical: 8 },
  outside: { paddingHorizontal: 10, borderRadius: 14, backgroundColor: RED.ROSE_WHITE },
});

const isOutside = (value?: LabValue) => verdictOf(value?.result_value, value?.pass_result) === false;

/** With its own range where the results of a row were judged by several. */
const Result = ({ value, hasRange }: { value?: LabValue; hasRange: boolean }) => {
  const isRed = isOutside(value);
  return (
    <>
      <View style={isRed && styles.outside}>
        <Typography.Default
          title={resultText(value?.result_value)}
          size={SIZE.S21}
          fontFamily={isRed ? FAMILY.BOLD : FAMILY.REGULAR}
          color={isRed ? RED.ORANGE : STYLES.BLACK}
          textAlign="center"
        />
      </View>
      {hasRange && !!value?.normal_result_value && (
        <Typography.Default
          title={value.normal_result_value}
          size={SIZE.S17}
          color={GRAY.DIM_GRAY}
          textAlign="center"
        />
      )}
    </>
  );
};

/** The values of one lab group, side by side. */
const ResultsLab = () => {
  const { memberName, title, dates, rows, turn, leave } = useResultsLab();
  const { t, language } = useText();
  const hasOutside = rows.some(({ cells }) => cells.some(isOutside));
  return (
    <Page
      isList
      isBorder
      onPress={leave}
      title="myhealth.compareLabResult"
      detail={memberName}
      rightIcon={
        turn && (
          <Press onPress={turn} reach={10} aria-label={t('app.control.turnScreen')}>
            <Icons.RotateScreen width={28} height={28} />
          </Press>
        )
      }
      top={
        hasOutside && (
          <View style={styles.legend}>
            <Verdict pass={false} />
          </View>
        )
      }
    >
      <ComparisonTable
        corner={title}
        columns={dates.map((date) => shortDateText(date, language))}
        rows={rows.map(({ name, onGraph, cells }) => {
          const range = commonRange(cells.flatMap((value) => (value ? [value.normal_result_value] : [])));
          return {
            name,
            note: range,
            onGraph,
            cells: cells.map((value) => ({
              text: resultText(value?.result_value),
              about: [isOutside(value) && t('app.lab.outside'), !range && value?.normal_result_value]
                .filter(Boolean)
                .join(', '),
              content: <Result value={value} hasRange={!range} />,
            })),
          };
        })}
      />
    </Page>
  );
};

export default ResultsLab;
