import { useLike } from '@/hooks/useLike';
import { allYouCanFitService } from '@/services/allYouCanFitService';
import type { FitVideo } from '@/services/types/home';
import { dayjs } from '@/utils/date';

/** Likes a video, or takes the mark back. */
export const useLikeVideo = (follow: (video: FitVideo, likeAt: string | null) => unknown) => {
  const like = useLike();
  return (video: FitVideo) =>
    like(
      video,
      () => dayjs().format('YYYY-MM-DD HH:mm:ss'),
      (mark) => allYouCanFitService.LIKE_FIT_VIDEO(video.id, mark),
      (likeAt) => follow(video, likeAt),
    );
};
