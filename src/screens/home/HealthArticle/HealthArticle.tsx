import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { useHospitalSearch } from '@/screens/shared/hospitals/useHospitalSearch';
import { Page } from '@/screens/shared/Page';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { SearchField } from '@/screens/shared/SearchField';
import { ArticlePlace, ArticleRow } from '../Home/ArticleRow';
import { Highlights, HighlightsPlace } from './Highlights';
import { useArticles } from './useHealthArticle';

const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingVertical: 16 },
  list: { padding: 0 },
  above: { gap: 20, paddingBottom: 8 },
  title: { paddingHorizontal: EDGE },
});

const Articles = ({ accountKey, search, setSearch, keyword, isTyping }: ReturnType<typeof useHospitalSearch>) => {
  const { highlights, ...list } = useArticles(accountKey, keyword);
  const isLoading = isTyping || list.isLoading;
  // During a search they would push what was found out of sight.
  const first = !isTyping && !keyword;
  return (
    <>
      <View style={styles.search}>
        <SearchField
          value={search}
          onChangeText={setSearch}
          placeholder="healthArticles.findHealthArticles"
          isSearching={isTyping || (list.isLoading && !!list.items)}
        />
      </View>
      <PagedFlatList
        list={{ ...list, isLoading }}
        renderItem={({ item }) => <ArticleRow article={item} />}
        ListHeaderComponent={
          <View style={styles.above}>
            {first && !highlights && <HighlightsPlace />}
            {first && !!highlights?.length && <Highlights articles={highlights} />}
            <View style={styles.title}>
              <Typography.LineText title="home.healthArticles" size={STYLES.SIZE.S26} fontFamily={STYLES.FAMILY.BOLD} />
            </View>
          </View>
        }
        waiting={
          <View>
            {[1, 2, 3, 4].map((place) => (
              <ArticlePlace key={place} />
            ))}
          </View>
        }
        contentContainerStyle={styles.list}
        onEndReachedThreshold={1}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </>
  );
};

const HealthArticle = () => {
  const search = useHospitalSearch();
  return (
    <Page isList header={<HospitalHeader />}>
      <Articles key={search.accountKey ?? ''} {...search} />
    </Page>
  );
};

export default HealthArticle;
