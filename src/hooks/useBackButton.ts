import { createContext, useContext, useEffect, useRef } from 'react';
import { backButton } from '@/platform/backButton';

/** False for what stands in a window whose screen is not in front. */
export const InFront = createContext(true);

/** What the system's back button does while this is in sight. */
export const useBackButton = (press: () => void): void => {
  const isInFront = useContext(InFront);
  const latest = useRef(press);
  useEffect(() => {
    latest.current = press;
  });
  useEffect(() => {
    if (!isInFront) return undefined;
    return backButton.listen(() => {
      latest.current();
      return true;
    });
  }, [isInFront]);
};
