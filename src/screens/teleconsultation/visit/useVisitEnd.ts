import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';

const VISIT_SCREENS = ['WaitingCall', 'QarTeleSeachClinic', 'ConfereceCall'];

/** How many screens at the top of the stack belong to the visit. */
export const visitScreensOnTop = (routes: { name: string }[]): number => {
  const below = [...routes].reverse().findIndex(({ name }) => !VISIT_SCREENS.includes(name));
  return below < 0 ? routes.length : below;
};

/** When the clinic ends the visit, all its screens close: nobody is left waiting for a doctor who has finished. */
export const useVisitEnd = (onEnd?: () => void): void => {
  const toolkit = useNavigation();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    const leave = () => {
      navigation.pop(visitScreensOnTop(toolkit.getState()?.routes ?? []));
      onEnd?.();
    };
    Event.on('CLOSE_CONFERENCES', leave);
    return () => Event.off('CLOSE_CONFERENCES', leave);
  }, [isFocused, toolkit, navigation, onEnd]);
};
