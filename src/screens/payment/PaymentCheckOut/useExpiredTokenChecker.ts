import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useAppSelector } from '@/store';
import { billNamed, dueOf } from '@/store/dues';
import type { PaymentSteps } from '@/store/payment';
import type { RootState } from '@/store/types';
import { tellPayment } from '../tellPayment';
import { type CheckOutEvent, START } from './checkOut';

/** How the payment of a bill stands on this screen. The app follows it, also after the screen has gone. */
export const useExpiredTokenChecker = (steps: PaymentSteps) => {
  const id = steps.step_1 ? steps.step_1.id : undefined;
  const screen = useRoute().key;
  const { getState } = useStore<RootState>();
  const stateIn = (root: RootState) => billNamed(root, id)?.screens[screen] ?? START;

  const open = useEffectEvent(() => {
    const due = dueOf(steps);
    if (due) tellPayment({ what: 'opened', due, screen });
  });
  useEffect(() => {
    if (id === undefined) return undefined;
    open();
    return () => tellPayment({ what: 'left', id, screen });
  }, [id, screen]);

  return {
    state: useAppSelector(stateIn),
    /** Two messages of a page may come before the next drawing. */
    latest: () => stateIn(getState()),
    send: (event: CheckOutEvent) => {
      if (id !== undefined) tellPayment({ what: 'moved', id, screen, event });
    },
  };
};
