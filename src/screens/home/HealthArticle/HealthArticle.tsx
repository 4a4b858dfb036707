import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { ArticlePlace, ArticleRow } from '../Home/ArticleRow';
import { SelectCurrentHospital } from '../Home/SelectCurrentHospital';
import { useHospitalSearch } from '../useHospitalSearch';
import { Highlights } from './Highlights';
import { useArticles } from './useHealthArticle';

const EDGE = 20;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  hospital: { flex: 8, alignItems: 'stretch', paddingTop: 10 },
  search: { paddingHorizontal: EDGE, paddingVertical: 16 },
  above: { gap: 20, paddingBottom: 8 },
  title: { paddingHorizontal: EDGE },
  empty: { paddingTop: 40 },
  more: { paddingVertical: 20 },
});

interface ArticlesProps {
  accountKey?: string;
  keyword: string;
  isTyping: boolean;
}

const Articles = ({ accountKey, keyword, isTyping }: ArticlesProps) => {
  const { bottom } = useSafeAreaInsets();
  const { highlights, items, isLoading, isLoadingMore, hasFailed, loadMore, retry } = useArticles(accountKey, keyword);
  const isSearching = isTyping || (isLoading && !!items);

  const whenEmpty = () => {
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    return items ? <Cards.NotFound /> : [1, 2, 3, 4].map((place) => <ArticlePlace key={place} />);
  };

  return (
    <FlatList
      data={hasFailed ? [] : items}
      keyExtractor={({ id }) => `${id}`}
      renderItem={({ item }) => <ArticleRow article={item} />}
      ListHeaderComponent={
        <View style={styles.above}>
          {/* During a search they would push what was found out of sight. */}
          {!isTyping && !keyword && !!highlights.length && <Highlights articles={highlights} />}
          <View style={styles.title}>
            <Typography.LineText title="home.healthArticles" size={STYLES.SIZE.S26} fontFamily={STYLES.FAMILY.BOLD} />
          </View>
          {isSearching && <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />}
        </View>
      }
      ListEmptyComponent={<View style={(hasFailed || items) && styles.empty}>{!isSearching && whenEmpty()}</View>}
      ListFooterComponent={
        isLoadingMore ? <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} style={styles.more} /> : undefined
      }
      onEndReached={loadMore}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom: bottom + 24 }}
    />
  );
};

const HealthArticle = () => {
  const { accountKey, search, setSearch, keyword, isTyping } = useHospitalSearch();
  return (
    <View style={styles.ground}>
      <Header.Default isBack isImage title={<SelectCurrentHospital />} titleContainerStyle={styles.hospital} />
      <View style={styles.search}>
        <Inputs.InputText
          value={search}
          onChangeText={setSearch}
          placeholder="healthArticles.findHealthArticles"
          icon={<Icons.SearchInput />}
          enableClose={!!search}
          onClose={() => setSearch('')}
          returnKeyType="search"
          autoCorrect={false}
        />
      </View>
      <Articles key={accountKey ?? ''} accountKey={accountKey} keyword={keyword} isTyping={isTyping} />
    </View>
  );
};

export default HealthArticle;
