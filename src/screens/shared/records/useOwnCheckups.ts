import { isOfOthers } from '@/services/ownPatients';
import type { Checkup } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';

/**
 * Picks the user's own: the hospitals list those of friends too, for whom the user has booked. They call the first of
 * all the current one: where that is a friend's, the user's first takes its place.
 */
export const useOwnCheckups = () => {
  const { user } = useAppSelector(userState);
  return (checkups: Checkup[] = []) =>
    checkups
      .filter(({ patient }) => !isOfOthers(user, patient?.id))
      .map((one, at) => (at ? one : { ...one, is_current: one.is_current || checkups[0].is_current }));
};
