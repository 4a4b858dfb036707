import { useEffect, useState } from 'react';
import { useParams } from '@/utils/navigation';
import { getIdYoutube } from '@/utils/format';
import { useCategoryVideos } from './useCategoryVideos';

export const useAllYouCanFitListVideo = () => {
  const { name = '', idCategory, idClick } = useParams<'AllYouCanFitListVideo'>();
  const list = useCategoryVideos(idCategory);
  const { items, loadMore } = list;
  const [chosen, selectIdPlayVideo] = useState(idClick);
  const selected = items?.find(({ id }) => id === chosen);

  // The video may stand on a later page than the first.
  const isMissing = !!items && !selected && !list.hasFailed && !list.isLoadingMore;
  useEffect(() => {
    if (isMissing) loadMore();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isMissing, items]);

  return { list, name, selected, videoId: getIdYoutube(selected?.link_uri), selectIdPlayVideo };
};
