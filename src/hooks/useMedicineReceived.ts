import { useRef, useState } from 'react';
import { paymentService } from '@/services/paymentService';
import type { Id } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { logFailure } from '@/store/loaders/logFailure';
import { setModalResult } from '@/store/modal';
import { useRequest } from './useRequest';
import { type Outcome, useWhenInFront } from './useWhenInFront';

/** Tells the hospital that the person has the medicine of an invoice. */
export const useMedicineReceived = (invoiceId?: Id | null) => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const tell = (outcome: Outcome) =>
    whenInFront(() => void dispatch(setModalResult({ isOpen: true, ...outcome })), outcome);

  const confirm = async () => {
    if (!invoiceId || isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    const reply = await request(() => paymentService.UPDATE_INVOICE_BY_ID(invoiceId, { is_receive_medicine: true }), {
      silent: true,
      unsure: 'app.unsure.saved',
    });
    if (reply?.success) {
      tell({ type: 'success', title: 'smartNavigation.drug.success' });
      await dispatch(getSmartNavigations());
    } else if (reply) {
      tell({ type: 'fail', title: 'smartNavigation.drug.fail' });
      logFailure('The medicine confirmation', reply);
    }
    isRunning.current = false;
    setBusy(false);
  };

  return { isBusy, confirm };
};
