import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { permissions } from '@/platform/permissions';
import { useAppNavigation } from '@/utils/navigation';
import { useVisitScreen } from './useVisitScreen';

const mayRecord = async (): Promise<boolean> => {
  const answers = await Promise.all([permissions.check('camera'), permissions.check('microphone')]);
  return answers.every((answer) => answer === 'granted');
};

export const useWaiting = () => {
  const navigation = useAppNavigation();
  /** Nothing until the person has answered. */
  const [isAllowed, setAllowed] = useState<boolean>();
  useVisitScreen();

  useEffect(() => {
    let isOpen = true;
    const tell = (allowed: boolean) => isOpen && setAllowed(allowed);
    const ask = async () => tell((await mayRecord()) || (await permissions.requestRecording()));
    ask().catch(() => tell(false));

    // The person may have found the switch in the system settings.
    const returning = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await mayRecord())) tell(true);
    });
    return () => {
      isOpen = false;
      returning.remove();
    };
  }, []);

  return {
    isAllowed,
    /** Beneath another screen the camera is off: a phone may have but one, and the doctor needs it. */
    isInFront: useIsFocused(),
    start: () => navigation.navigate('QarTeleSeachClinic'),
  };
};
