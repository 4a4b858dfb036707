import { isOfOthers } from '@/services/ownPatients';
import type { Checkup } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';

/** Picks the user's own: the hospitals list those of friends too, for whom the user has booked. */
export const useOwnCheckups = () => {
  const { user } = useAppSelector(userState);
  return (checkups: Checkup[] = []) => checkups.filter(({ patient }) => !isOfOthers(user, patient?.id));
};
