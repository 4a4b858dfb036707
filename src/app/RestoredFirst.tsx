import { type ReactNode, useEffect, useState } from 'react';
import { persistor } from '@/store';

const isRestored = () => persistor.getState().bootstrapped;

/** Draws nothing until what the phone has stored is back. Where it is so at once, nothing is drawn twice. */
export const RestoredFirst = ({ children }: { children: ReactNode }) => {
  const [mayDraw, setMayDraw] = useState(isRestored);
  useEffect(() => {
    const look = () => setMayDraw(isRestored());
    // It may have come since the drawing.
    look();
    return persistor.subscribe(look);
  }, []);
  return mayDraw ? children : null;
};
