import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { front, useFront } from '@/utils/front';

/**
 * A window or sheet belongs to the screen that opened it: the one that it is placed in, or else the one that was in
 * front then. It shows only while that screen is in front, and is there again when the screen returns.
 * `opening` may be another one each time it opens; while it is closed there is none. `leave` runs when the screen has
 * been left for good: whoever comes there anew finds nothing open.
 */
export const useOpener = (opening: { by?: string } | boolean | undefined, leave: () => void): boolean => {
  const own = useContext(NavigationRouteContext)?.key;
  const [{ last, by }, setOpened] = useState<{ last?: typeof opening; by?: string }>({});
  // While it closes, it still belongs there.
  if (last !== opening) {
    // Another screen may have come since somebody asked for it.
    const asked = typeof opening === 'object' ? opening.by : undefined;
    setOpened({ last: opening, by: opening ? (own ?? asked ?? front.screen()?.key) : by });
  }

  const latest = useRef({ isOpen: false, by, leave });
  useEffect(() => {
    latest.current = { isOpen: !!opening, by, leave };
  });

  const isLost = useFront(() => !!opening && front.hasLost(by));
  useEffect(() => {
    if (isLost) latest.current.leave();
  }, [isLost]);
  useEffect(
    () => () => {
      // What is placed in the screen goes with it, and hears of nothing afterwards.
      const { isOpen, by, leave } = latest.current;
      if (isOpen && front.hasLost(by)) leave();
    },
    [],
  );

  return useFront(() => front.shows(by));
};
