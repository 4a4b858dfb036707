import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { front, useFront } from '@/utils/front';

/**
 * A window or sheet belongs to the screen that opened it: the one that it is placed in, or else the one that was in
 * front then. It shows only while that screen is in front, and is there again when the screen returns.
 * `opening` may be another one each time it opens; while it is closed there is none.
 */
export const useOpener = (opening: object | boolean | undefined) => {
  const own = useContext(NavigationRouteContext)?.key;
  const [{ last, by }, setOpened] = useState<{ last?: typeof opening; by?: string }>({});
  // While it closes, it still belongs there.
  if (last !== opening) setOpened({ last: opening, by: opening ? (own ?? front.screen()?.key) : by });

  const isInFront = useFront(() => front.shows(by));
  const isLost = useFront(() => !!opening && front.hasLost(by));
  return { isInFront, isLost };
};
