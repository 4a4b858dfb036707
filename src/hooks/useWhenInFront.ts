import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { presentSession } from '@/services/session';
import { useAppDispatch } from '@/store';
import { type ResultModal, tellNews } from '@/store/modal';
import { front } from '@/utils/front';
import { isAtCall } from '@/utils/sparingCall';

/** How something ended that the person has asked for. */
export type Outcome = Omit<ResultModal, 'isOpen'>;

/**
 * For what belongs to this screen alone, such as a message about its work or a change for the next screen: as its moves
 * do, it waits until the screen is in front. If that has been left for good, it never runs, and the outcome is told over
 * whatever the person looks at instead, unless that is a doctor.
 */
export const useWhenInFront = (): ((run: () => void, outcome?: Outcome | (() => Outcome | undefined)) => void) => {
  const own = useContext(NavigationRouteContext)?.key;
  const dispatch = useAppDispatch();
  return useCallback(
    (run, outcome) => {
      const session = presentSession();
      const tell = () => {
        const told = typeof outcome === 'function' ? outcome() : outcome;
        if (told && session === presentSession()) dispatch(tellNews(told));
      };
      front.when(own, run, () => front.once(() => !isAtCall(), tell));
    },
    [own, dispatch],
  );
};
