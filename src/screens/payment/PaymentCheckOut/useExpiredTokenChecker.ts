import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppSelector } from '@/store';
import { billNamed, dueOf } from '@/store/dues';
import type { PaymentSteps } from '@/store/payment';
import type { RootState } from '@/store/types';
import { tellPayment } from '../tellPayment';
import { type CheckOutEvent, START } from './checkOut';

/** How the payment of a bill stands. The app follows it, also after this screen has gone. */
export const useExpiredTokenChecker = (steps: PaymentSteps) => {
  const id = steps.step_1 ? steps.step_1.id : undefined;
  const { getState } = useStore<RootState>();
  /** Above how many others of the same bill this one has opened. */
  const [level] = useState(() => billNamed(getState(), id)?.checkouts ?? 0);
  const course = useAppSelector((root) => {
    const bill = billNamed(root, id);
    return bill?.beneath[level] ?? bill?.course;
  });

  /** Two messages of a page may come before the next drawing. */
  const latest = useCallback(() => billNamed(getState(), id)?.course ?? START, [getState, id]);

  const open = useEffectEvent(() => {
    const bill = dueOf(steps);
    if (bill) tellPayment({ what: 'opened', bill });
  });
  // Before anybody sees where an earlier one stands.
  useLayoutEffect(() => {
    if (id === undefined) return undefined;
    open();
    return () => tellPayment({ what: 'left', id });
  }, [id]);

  return {
    state: course ?? START,
    latest,
    send: (event: CheckOutEvent) => id !== undefined && tellPayment({ what: 'moved', id, event }),
  };
};
