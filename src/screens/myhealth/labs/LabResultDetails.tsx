import { StyleSheet, View } from 'react-native';
import { resultText, verdictOf } from '@/components/Accordion/labValue';
import { RangeLine } from '@/components/Accordion/RangeLine';
import { Verdict } from '@/components/Accordion/Verdict';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { PatientCard } from '@/screens/shared/records';
import type { LabRequest } from '@/services/types/health';
import { useLabResultDetails } from './useLabResultDetails';

const { FAMILY, RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  value: { flexShrink: 1 },
});

type Result = NonNullable<NonNullable<LabRequest['lab_results']>[number]['results']>;

/** The result and its unit never part. */
const valueOf = ({ result_value, result_unit_name }: Result): string => {
  const value = resultText(result_value);
  return value !== '-' && result_unit_name ? `${value}\u00a0${result_unit_name}` : value;
};

const LabValueCard = ({ result }: { result: Result }) => {
  const verdict = verdictOf(result.result_value, result.result_pass);
  return (
    <Cards.Default customStyle={styles.card}>
      <Typography.Default title={result.lab_name || '-'} size={SIZE.S22} fontFamily={FAMILY.MEDIUM} />
      <View style={styles.result}>
        <Typography.Default
          title={valueOf(result)}
          size={SIZE.S28}
          fontFamily={FAMILY.BOLD}
          color={verdict === false ? RED.ORANGE : STYLES.BLACK}
          customStyle={styles.value}
        />
        <Verdict pass={verdict} />
      </View>
      <RangeLine range={result.normal_result_value} />
    </Cards.Default>
  );
};

/** The values of one lab request. */
const LabResultDetails = () => {
  const { clinic, member, data, hasFailed, isLoading, reload } = useLabResultDetails();
  const results = (data?.lab_results ?? []).flatMap((entry) => entry.results ?? []);
  return (
    <Page title="myhealth.labResultLong" detail={clinic}>
      <PatientCard member={member} vn={data?.vn} date={data?.visit_date} />
      {!!clinic && <Typography.LineText title={clinic} size={SIZE.S25} fontFamily={FAMILY.BOLD} />}
      {results.map((result, at) => (
        <LabValueCard key={at} result={result} />
      ))}
      {hasFailed && <LoadFailed onRetry={reload} />}
      {!hasFailed && !isLoading && !results.length && <Cards.NotFound />}
    </Page>
  );
};

export default LabResultDetails;
