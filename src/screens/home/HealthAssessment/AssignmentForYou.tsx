import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE } from '@/constants/styles';
import { useText } from '@/lang';
import { ContentList } from '@/screens/shared/Content';
import { SearchField } from '@/screens/shared/SearchField';
import type { Assessment } from '@/services/types/assessment';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { EmptyList } from './EmptyList';
import type { Shown } from './useHealthAssessment';

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { paddingHorizontal: EDGE, paddingTop: EDGE, paddingBottom: 4 },
  list: { paddingTop: 16, gap: 20 },
});

interface AssignmentForYouProps {
  list: Shown<Assessment>;
  search: string;
  onSearch: (text: string) => void;
  isSearching: boolean;
  onRetry: () => unknown;
}

/** What the current hospital offers. */
export const AssignmentForYou = ({ list, search, onSearch, isSearching, onRetry }: AssignmentForYouProps) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchField
          value={search}
          onChangeText={onSearch}
          placeholder="common.searchAssessment"
          isSearching={isSearching}
        />
      </View>
      <ContentList
        data={list.items}
        renderItem={({ item }) => (
          <Cards.Assessment
            title={textOf(item, 'name', language)}
            type={item.type}
            questionsCount={item.questions_count}
            imageUri={item.image_uri}
            onPress={() => navigate(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.DETAILS_ASSESSMENT, { itemId: item.id })}
          />
        )}
        ListEmptyComponent={<EmptyList list={list} onRetry={onRetry} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
};
