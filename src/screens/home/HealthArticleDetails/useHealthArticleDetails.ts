import { useLike } from '@/hooks/useLike';
import { useLoad } from '@/hooks/useLoad';
import { articleService } from '@/services/articleService';
import { dayjs } from '@/utils/date';
import { useParams } from '@/utils/navigation';

export const useHealthArticleDetails = () => {
  const { id = '' } = useParams<'HealthArticleDetails'>();
  const like = useLike();
  const { data: article, hasFailed, reload, refresh } = useLoad(articleService.GET_ARTICLE_BY_ID, [id]);

  return {
    article,
    hasFailed,
    reload,
    handlePressFavorite: () =>
      article &&
      like(
        article,
        () => dayjs().format('YYYY-MM-DD'),
        (body) => articleService.LIKE_ARTICALE_BY_ID(id, body),
        refresh,
      ),
  };
};
