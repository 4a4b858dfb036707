import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Page } from '@/screens/shared/Page';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useCategoryVideos } from './useCategoryVideos';
import { useLikeVideo } from './useLikeVideo';
import { VideoRow } from './VideoRow';

/** Every video of one category. */
const AllYouCanFitListAll = () => {
  const { navigate } = useAppNavigation();
  const { titleHeader = '', idCategory = '' } = useParams<'AllYouCanFitListAll'>();
  const list = useCategoryVideos(idCategory);
  // Loading the list anew would take the person back to its start.
  const [marks, setMarks] = useState<Record<string, string | null>>({});
  const patchLikeVideo = useLikeVideo(({ id }, like_at) => setMarks((before) => ({ ...before, [id]: like_at })));
  return (
    <Page isList title={titleHeader}>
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
      />
    </Page>
  );
};

export default AllYouCanFitListAll;
