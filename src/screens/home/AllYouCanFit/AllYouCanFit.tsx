import { SectionList, StyleSheet, View } from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Press } from '@/components/base/Press';
import { Steady } from '@/components/base/Steady';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useContentStyle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { SearchField } from '@/screens/shared/SearchField';
import type { FitVideoCategory } from '@/services/types/home';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { useAllYouCanFit } from './useAllYouCanFit';
import { VideoRow } from './VideoRow';

const { BLUE, FAMILY, SIZE } = STYLES;
const { LIST_ALL, LIST_VIDEO } = ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT;
/** The category itself lists the first few. */
const FEW = 2;

const styles = StyleSheet.create({
  above: { paddingBottom: 16, overflow: 'hidden' },
  search: { paddingHorizontal: EDGE, paddingTop: 20 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, marginTop: 8 },
  name: { flex: 1 },
  more: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  empty: { paddingTop: 48 },
});

const Category = ({
  id,
  name,
  videos_count = 0,
}: {
  id: FitVideoCategory['id'];
  name: string;
  videos_count?: number;
}) => {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.category}>
      <View style={styles.name}>
        <Typography.LineText title={name} numberOfLines={1} size={SIZE.S24} fontFamily={FAMILY.BOLD} />
      </View>
      {videos_count > FEW && (
        <Press
          role="link"
          onPress={() => navigate(LIST_ALL, { titleHeader: name, idCategory: id })}
          style={styles.more}
        >
          <Typography.Default
            title="common.button.seeMore"
            size={SIZE.S20}
            color={BLUE.CERULEAN}
            customStyle={styles.underlined}
          />
        </Press>
      )}
    </View>
  );
};

/** Exercise videos by their categories. */
const AllYouCanFit = () => {
  const content = useContentStyle();
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const { search, setSearch, isTyping, categories, hasFailed, reload, patchLikeVideo } = useAllYouCanFit();
  const sections = (categories ?? []).map((category) => ({
    ...category,
    name: textOf(category, 'name', language) || '-',
    data: category.videos ?? [],
  }));
  return (
    <Page
      isList
      header={
        <ImageBackground
          source={require('@/assets/images/mock/bgPhoneHeader.png')}
          resizeMode="cover"
          style={styles.above}
        >
          <Header.Default isBack transparent title="All YOU CAN FITS" />
          <View style={styles.search}>
            <SearchField
              value={search}
              onChangeText={setSearch}
              placeholder="common.searchVideo"
              isSearching={isTyping}
            />
          </View>
        </ImageBackground>
      }
    >
      <SectionList
        sections={sections}
        renderSectionHeader={({ section }) => <Category {...section} />}
        renderItem={({ item, section }) => (
          <Steady>
            <VideoRow
              video={item}
              onOpen={() => navigate(LIST_VIDEO, { name: section.name, idCategory: section.id, idClick: item.id })}
              onLike={() => patchLikeVideo(item)}
            />
          </Steady>
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            {hasFailed ? <LoadFailed onRetry={reload} /> : !!categories && <Cards.NotFound />}
          </View>
        }
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ ...content, paddingTop: 8 }}
      />
    </Page>
  );
};

export default AllYouCanFit;
