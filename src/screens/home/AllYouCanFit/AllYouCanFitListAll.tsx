import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useCategoryVideos } from './useCategoryVideos';
import { useLikeVideo } from './useLikeVideo';
import { VideoRow } from './VideoRow';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  list: { paddingHorizontal: 20, paddingTop: 8 },
});

/** Every video of one category. */
const AllYouCanFitListAll = () => {
  const { navigate } = useAppNavigation();
  const { titleHeader = '', idCategory = '' } = useParams<'AllYouCanFitListAll'>();
  const list = useCategoryVideos(idCategory);
  // Loading the list anew would take the person back to its start.
  const [marks, setMarks] = useState<Record<string, string | null>>({});
  const patchLikeVideo = useLikeVideo(({ id }, like_at) => setMarks((before) => ({ ...before, [id]: like_at })));
  return (
    <View style={styles.ground}>
      <Header.Default isBack title={titleHeader} />
      <PagedFlatList
        list={{
          ...list,
          items: list.items?.map((video) =>
            video.id in marks ? { ...video, me: { like_at: marks[video.id] } } : video,
          ),
        }}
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
        contentContainerStyle={styles.list}
      />
    </View>
  );
};

export default AllYouCanFitListAll;
