import { useLike } from '@/hooks/useLike';
import { useLoad } from '@/hooks/useLoad';
import { unlessGone } from '@/services/answers';
import { articleService } from '@/services/articleService';
import type { Id } from '@/services/types/core';
import { dayjs } from '@/utils/date';
import { useParams } from '@/utils/navigation';

const getArticle = (id: Id) => unlessGone(articleService.GET_ARTICLE_BY_ID(id));

export const useHealthArticleDetails = () => {
  const { id = '' } = useParams<'HealthArticleDetails'>();
  const like = useLike();
  const { data: article, hasFailed, reload, refresh } = useLoad(getArticle, [id], { mayBeNone: true });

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
