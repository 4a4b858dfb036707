import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Assessment } from '@/services/types/assessment';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { width: 1, alignSelf: 'stretch', backgroundColor: GRAY.GRAYE5 },
});

interface FactsProps {
  type: Assessment['type'];
  count: string;
}

/** What kind of questionnaire it is, and how long. */
export const Facts = ({ type, count }: FactsProps) => {
  const { t } = useText();
  const kind = t(type === 'evaluation' ? 'healthAssessment.evaluationForm' : 'healthAssessment.surveyForm');
  return (
    <View style={styles.facts}>
      <Typography.Default size={SIZE.S20} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE}>
        {kind.replace('\n', '')}
      </Typography.Default>
      <View style={styles.line} />
      <View style={styles.count}>
        <Typography.Default title="healthAssessment.no" size={SIZE.S20} color={GRAY.DARK_SHADE} />
        <Typography.Default title={count} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GREEN.PERSIAN} />
      </View>
    </View>
  );
};
