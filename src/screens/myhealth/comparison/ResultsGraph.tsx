import { StyleSheet, View } from 'react-native';
import { RangeLine } from '@/components/Accordion/RangeLine';
import { Verdict } from '@/components/Accordion/Verdict';
import { Cards } from '@/components/Cards';
import { Graph } from '@/components/Graph';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { PRESSURE } from '@/screens/shared/records/vitalSigns';
import { dateText, shortDateText } from '@/utils/date';
import { useParams } from '@/utils/navigation';
import { comparableOf, formatGraphFunction, type HistoryEntry, historyOf } from './history';
import { commonRange } from './ranges';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, RED, SIZE } = STYLES;
const DOT = 14;

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24, rowGap: 4 },
  series: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  range: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14, backgroundColor: GREEN.GLACIER_BAY },
  texts: { flex: 1 },
  card: { padding: 14, gap: 4 },
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});

const Series = ({ color, title }: { color: string; title: string }) => (
  <View style={styles.series}>
    <Icons.Round roundWidth={DOT} roundHeight={DOT} roundRadius={DOT} bgRoundColor={color} borderRoundColor={color} />
    <Typography.Default title={title} size={SIZE.S20} customStyle={{ flexShrink: 1 }} />
  </View>
);

const NormalRange = ({ name, range }: { name: string; range: string }) => {
  const { t } = useText();
  return (
    <Cards.Default isDisableShadow customStyle={styles.range}>
      <Icons.Stethoscope width={40} height={40} />
      <View style={styles.texts}>
        <Typography.Default title={`${t('myhealth.labCompare.normalRange')} ${name} :`} size={SIZE.S20} />
        <Typography.Default title={range} size={SIZE.S23} fontFamily={FAMILY.BOLD} />
      </View>
    </Cards.Default>
  );
};

const Entry = ({ name, entry, hasRange }: { name: string; entry: HistoryEntry; hasRange: boolean }) => {
  const { t, language } = useText();
  return (
    <Cards.Default customStyle={styles.card}>
      <View style={styles.result}>
        <Typography.Default title={name} size={SIZE.S20} color={GRAY.DIM_GRAY} customStyle={{ flexShrink: 1 }} />
        <Typography.Default
          title={entry.text}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={entry.verdict === false ? RED.ORANGE : STYLES.BLACK}
        />
      </View>
      <View style={styles.result}>
        <Typography.Default
          title={`${t('myhealth.labCompare.resultsDate')}${shortDateText(entry.date, language)}`}
          size={SIZE.S19}
          color={GRAY.DIM_GRAY}
        />
        <Verdict pass={entry.verdict} />
      </View>
      {hasRange && !!entry.range && <RangeLine range={entry.range} />}
    </Cards.Default>
  );
};

/** How one vital sign or lab value has changed over time. */
const ResultsGraph = () => {
  const params = useParams<'ResultsGraph'>();
  const { t, language } = useText();
  const history = historyOf(params);
  const name = (params.isVital ? params.title : params.underGraph) ?? '';
  const isPressure = params.key === PRESSURE;
  const range = commonRange(history.map((entry) => entry.range));
  const drawn = comparableOf(history);
  const label = (date?: string | null) => shortDateText(date, language);

  return (
    <Page
      isBorder
      title="myhealth.compareLabResult"
      detail={[params.memberName, `${t('myhealth.labCompare.latestResult')} ${dateText(history[0]?.date, language)}`]
        .filter(Boolean)
        .join('\n')}
      gap={20}
    >
      <Typography.Default
        title={name}
        size={SIZE.S26}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        textAlign="center"
      />
      <Graph.Default
        mainData={formatGraphFunction(drawn, label)}
        compareData={isPressure && formatGraphFunction(drawn, label, 1)}
      />
      <View style={styles.legend}>
        <Series color={ORANGE.YELLOW} title={isPressure ? 'myhealth.labCompare.Systolic' : name} />
        {isPressure && <Series color={GREEN.PERSIAN} title="myhealth.labCompare.Diastolic" />}
      </View>
      {drawn.length < history.length && (
        <Typography.Default title="app.lab.notDrawn" size={SIZE.S20} color={GRAY.DIM_GRAY} textAlign="center" />
      )}
      {!!range && <NormalRange name={name} range={range} />}
      <Typography.LineText
        title={t('myhealth.labCompare.graph.history', { labHeader: name })}
        size={SIZE.S24}
        fontFamily={FAMILY.BOLD}
      />
      {history.map((entry, at) => (
        <Entry key={at} name={name} entry={entry} hasRange={!range} />
      ))}
      {!history.length && <Cards.NotFound textLine1="common.notFoundData" />}
    </Page>
  );
};

export default ResultsGraph;
