import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { backButton } from '@/platform/backButton';

/** False for what something else lies over: the screens beneath a sheet, a sheet beneath a window. */
export const InFront = createContext(true);

/** What the system's back button does while this is in front. */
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

/** For what draws its own children, and is in front itself when they are. */
export const BackKey = ({ press }: { press: () => void }) => {
  useBackButton(press);
  return null;
};
