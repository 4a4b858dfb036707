import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepAwake } from '@/platform/keepAwake';
import { keepScreens } from '@/utils/closeScreens';
import { Event } from '@/utils/Event';

const VISIT_SCREENS = ['WaitingCall', 'QarTeleSeachClinic', 'ConfereceCall'];

/** What stays of a stack when the visit is over. */
export const withoutVisit = <Route extends { name: string }>(routes: Route[]): Route[] =>
  routes.filter(({ name }) => !VISIT_SCREENS.includes(name));

/**
 * A phone that sleeps would miss the doctor's call. When the clinic ends the visit, all its screens close, also beneath
 * another one: nobody comes back to a meeting that the doctor has left.
 */
export const useVisitScreen = (onEnd?: () => void): void => {
  const toolkit = useNavigation();
  useEffect(() => keepAwake(), []);

  useEffect(() => {
    const leave = () => {
      // The first of the screens closes them all.
      keepScreens(toolkit, withoutVisit);
      onEnd?.();
    };
    Event.on('CLOSE_CONFERENCES', leave);
    return () => Event.off('CLOSE_CONFERENCES', leave);
  }, [toolkit, onEnd]);
};
