import { useCallback, useEffect, useState } from 'react';
import { useLike } from '@/hooks/useLike';
import { articleService } from '@/services/articleService';
import type { Article } from '@/services/types/home';
import { logFailure } from '@/store/loaders/logFailure';
import { dayjs } from '@/utils/date';
import { useParams } from '@/utils/navigation';

export const useHealthArticleDetails = () => {
  const { id = '' } = useParams<'HealthArticleDetails'>();
  const like = useLike();
  const [article, setArticle] = useState<Article>();
  const [hasFailed, setFailed] = useState(false);

  const getArticleDetails = useCallback(
    () =>
      articleService.GET_ARTICLE_BY_ID(id).then((reply) => {
        if (reply.success) setArticle(reply.data);
        else logFailure('getArticleDetails', reply);
        setFailed(!reply.success);
      }),
    [id],
  );

  useEffect(() => {
    void getArticleDetails();
  }, [getArticleDetails]);

  return {
    article,
    hasFailed,
    retry: () => {
      setFailed(false);
      void getArticleDetails();
    },
    handlePressFavorite: () =>
      article &&
      like(
        article,
        () => dayjs().format('YYYY-MM-DD'),
        (body) => articleService.LIKE_ARTICALE_BY_ID(id, body),
        getArticleDetails,
      ),
  };
};
