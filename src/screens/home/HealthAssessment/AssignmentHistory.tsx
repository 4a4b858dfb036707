import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ContentList } from '@/screens/shared/Content';
import type { AssessmentResult } from '@/services/types/assessment';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { EmptyList } from './EmptyList';
import type { Shown } from './useHealthAssessment';

const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  list: { gap: 16 },
});

const Summary = ({ result }: { result: AssessmentResult }) => {
  const { language } = useText();
  return (
    <View>
      <Typography.Default title="healthAssessment.resultsEvaluation" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default
        title={result.type === 'survey' ? textOf(result, 'description', language) : textOf(result, 'summary', language)}
        size={SIZE.S20}
        color={GRAY.DARK_SHADE}
        numberOfLines={2}
      />
    </View>
  );
};

const ResultRow = ({ result, onPress }: { result: AssessmentResult; onPress: () => void }) => {
  const { language } = useText();
  return (
    <Cards.DashLine
      date={result.created_at}
      customTitle={textOf(result, 'name', language) || '-'}
      status="APPROVED"
      disabledImage
      customContent={<Summary result={result} />}
      onPress={onPress}
    />
  );
};

interface AssignmentHistoryProps {
  list: Shown<AssessmentResult>;
  onRetry: () => unknown;
}

/** What the person has answered at the current hospital. */
export const AssignmentHistory = ({ list, onRetry }: AssignmentHistoryProps) => {
  const { navigate } = useAppNavigation();
  return (
    <ContentList
      data={list.items}
      renderItem={({ item }) => (
        <ResultRow
          result={item}
          onPress={() => navigate(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.RESULT_ASSESSMENT, { itemHistory: item.id })}
        />
      )}
      ListEmptyComponent={<EmptyList list={list} onRetry={onRetry} />}
      contentContainerStyle={styles.list}
    />
  );
};
