import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { front, useFront } from '@/utils/front';

/**
 * A window or sheet belongs to the screen that opened it: the one that it is placed in, or else the one that was in
 * front then. It shows only while that screen is in front, and is there again when the screen returns.
 */
export const useOpener = (isOpen: boolean) => {
  const own = useContext(NavigationRouteContext)?.key;
  const [opened, setOpened] = useState<{ isOpen: boolean; by?: string }>({ isOpen: false });
  if (opened.isOpen !== isOpen) setOpened({ isOpen, by: isOpen ? (own ?? front.screen()?.key) : undefined });

  const isInFront = useFront(() => front.shows(opened.by));
  const isLost = useFront(() => front.hasLost(opened.by));
  return { isInFront, isLost };
};
