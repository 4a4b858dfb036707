import { useEffect } from 'react';
import { useAppDispatch } from '@/store';
import { holdFlows } from '@/store/loaders/flow';
import { front } from '@/utils/front';
import { isInterruption } from '@/utils/sparingCall';

interface Held {
  interruption: string;
  interrupted?: string;
  bringBack: () => void;
}

/** What the person was doing when a message led away is found as it was: it begins anew above, and ends there. */
export const FlowControl = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let held: Held[] = [];
    return front.watch(() => {
      const places = front.root()?.routes ?? [];
      const isOpen = (key?: string) => places.some((place) => place.key === key);
      // The first of them knows what stood there before all others.
      for (const { interruption, interrupted, bringBack } of [...held].reverse()) {
        if (!isOpen(interruption) && isOpen(interrupted)) bringBack();
      }
      held = held.filter(({ interruption }) => isOpen(interruption));
      places.forEach((place, at) => {
        if (!isInterruption(place) || held.some(({ interruption }) => interruption === place.key)) return;
        held.push({
          interruption: place.key,
          interrupted: places[at - 1]?.key,
          bringBack: dispatch(holdFlows()),
        });
      });
    });
  }, [dispatch]);

  return null;
};
