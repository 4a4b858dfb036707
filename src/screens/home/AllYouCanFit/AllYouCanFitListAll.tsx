import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { CategoryHeader } from './CategoryHeader';
import { useCategoryVideos } from './useCategoryVideos';
import { useLikeVideo } from './useLikeVideo';
import { VideoRow } from './VideoRow';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  list: { paddingHorizontal: 20, paddingTop: 8 },
  empty: { paddingTop: 48 },
  more: { paddingVertical: 20 },
});

/** Every video of one category. */
const AllYouCanFitListAll = () => {
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const { titleHeader = '', idCategory = '' } = useParams<'AllYouCanFitListAll'>();
  const { items, hasFailed, isLoadingMore, loadMore, reload } = useCategoryVideos(idCategory);
  // Loading the list anew would take the person back to its start.
  const [marks, setMarks] = useState<Record<string, string | null>>({});
  const patchLikeVideo = useLikeVideo(({ id }, like_at) => setMarks((before) => ({ ...before, [id]: like_at })));
  return (
    <View style={styles.ground}>
      <CategoryHeader name={titleHeader} />
      <FlatList
        data={items?.map((video) => (video.id in marks ? { ...video, me: { like_at: marks[video.id] } } : video))}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <VideoRow
            video={item}
            onOpen={() =>
              navigate(ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT.LIST_VIDEO, {
                name: titleHeader,
                idCategory,
                idClick: item.id,
              })
            }
            onLike={() => patchLikeVideo(item)}
          />
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            {hasFailed ? <LoadFailed onRetry={reload} /> : !!items && <Cards.NotFound />}
          </View>
        }
        ListFooterComponent={
          isLoadingMore ? (
            <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} style={styles.more} />
          ) : undefined
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      />
    </View>
  );
};

export default AllYouCanFitListAll;
