import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { front } from '@/utils/front';

/**
 * For what belongs to this screen alone, such as a message about its work: it runs while the screen is in front, at
 * once or when it returns, and never if the screen has been left for good.
 */
export const useWhenInFront = (): ((run: () => void) => void) => {
  const own = useContext(NavigationRouteContext)?.key;
  return useCallback((run) => front.when(own, run), [own]);
};
