import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { front } from '@/utils/front';

/**
 * For what belongs to this screen alone, such as a message about its work or a change for the next screen: as its moves
 * do, it waits until the screen is in front, or for ever if that has been left for good.
 */
export const useWhenInFront = (): ((run: () => void) => void) => {
  const own = useContext(NavigationRouteContext)?.key;
  return useCallback((run) => front.when(own, run), [own]);
};
