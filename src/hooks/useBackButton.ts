import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { backButton } from '@/platform/backButton';

/** False for what stands in a window whose screen is not in front. */
export const InFront = createContext(true);

/** What the system's back button does while this is in sight. */
export const useBackButton = (press: () => void): void => {
  const isInFront = useContext(InFront);
  const latest = useEffectEvent(press);
  useEffect(() => {
    if (!isInFront) return undefined;
    return backButton.listen(() => {
      latest();
      return true;
    });
  }, [isInFront]);
};
