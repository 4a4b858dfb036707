import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import type { RouteName } from '@/constants/routeNames';
import { InFront } from '@/hooks/useBackButton';
import { type AlertButton, showAlert } from '@/platform/alert';
import { backButton } from '@/platform/backButton';
import { useAppNavigation } from '@/utils/navigation';

export interface AndroidBackControlProps {
  /** A change of this value takes the other inputs of that moment. They are always current anyway. */
  refresh?: unknown;
  route?: RouteName;
  do_nothing?: boolean;
  exit?: boolean;
  action?: () => void;
  alert?: boolean;
  alertTitle?: string;
  alertAction?: () => void;
  clickCount?: number;
}

const FORGET_PRESSES_MS = 1000;

/** Presses count together on whatever screen they fall. */
let presses = 0;

/** Further presses must not lay a second question over the first. */
let asking = false;

const ask = (title: string, no: string, yes: string, action?: () => void): void => {
  if (asking) return;
  asking = true;
  const answer = (run?: () => void) => () => {
    asking = false;
    run?.();
  };
  const buttons: AlertButton[] = [
    { text: no, style: 'cancel', onPress: answer() },
    { text: yes, onPress: answer(action) },
  ];
  showAlert(title, '', buttons, answer());
};

/** Decides what the system's back button does while the screen that places this has the focus. */
export const AndroidBackControl = (props: AndroidBackControlProps) => {
  const navigation = useAppNavigation();
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  const press = useCallback(() => {
    const { route, do_nothing, exit, action, alert, alertTitle = '', alertAction, clickCount = 2 } = latest.current;
    if (route) navigation.replace(route);
    else if (exit) {
      presses += 1;
      if (presses >= clickCount) ask('ออกจากแอปพลิเคชัน', 'ยกเลิก', 'ตกลง', backButton.leaveApp);
      setTimeout(() => {
        presses = 0;
      }, FORGET_PRESSES_MS);
    } else if (alert) ask(alertTitle, 'ไม่ใช่', 'ใช่', alertAction);
    else if (action) action();
    else if (!do_nothing) navigation.goBack();
    return true;
  }, [navigation]);

  const isInFront = useContext(InFront);
  useFocusEffect(useCallback(() => (isInFront ? backButton.listen(press) : undefined), [isInFront, press]));

  return null;
};
