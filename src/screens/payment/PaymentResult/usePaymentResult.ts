import { useEffect, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { paymentService } from '@/services/paymentService';
import type { Invoice } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { logFailure } from '@/store/loaders/logFailure';
import { paymentState } from '@/store/payment';
import { allHospital } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isSettled, outcomeOf } from './outcome';
import { paidBills } from './paidBills';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

/** The hospital needs a moment to enter a payment and to write its receipt. */
const EVERY_MS = 3000;
const MOST_READS = 4;

export const usePaymentResult = () => {
  const params = useParams<'PaymentResults'>();
  const { is_success, is_payment, is_expired, isConfirmed } = params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hospitals = useAppSelector(allHospital);
  const steps = useAppSelector(paymentState);
  // Leaving empties the store before the screen has gone.
  const [{ step_1, member_id }] = useState(steps);
  const id = step_1 ? step_1.id : undefined;

  const [invoice, setInvoice] = useState<Invoice>();
  const [isChecking, setChecking] = useState(is_payment === true && id !== undefined);

  useEffect(() => {
    void dispatch(getSmartNavigations());
  }, [dispatch]);

  useEffect(() => {
    if (!is_payment || id === undefined) return undefined;
    let isOver = false;
    let reads = 0;
    const getInvoiceById = async () => {
      const reply = await paymentService.GET_INVOICE_BY_ID(id, member_id ? { member_id } : undefined);
      if (isOver) return;
      reads += 1;
      const found = reply?.success ? reply.data : undefined;
      if (found) setInvoice(found);
      else logFailure('The paid invoice', reply);
      const outcome = outcomeOf({ is_success, is_expired, isConfirmed }, found);
      // Money sent in the last seconds is still on its way; and a failure is not told before the invoice has been seen.
      const mayChange = !isSettled(outcome) || outcome === 'expired' || (!found && outcome === 'failed');
      if (!mayChange || reads >= MOST_READS) setChecking(false);
      else timer = setTimeout(getInvoiceById, EVERY_MS);
    };
    let timer = setTimeout(getInvoiceById, EVERY_MS);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [is_payment, id, member_id, is_success, is_expired, isConfirmed]);

  const outcome = outcomeOf(params, invoice);
  const isPaid = outcome === 'paid' || outcome === 'without receipt';
  useEffect(() => {
    if (id !== undefined && isPaid) paidBills().add(id);
  }, [id, isPaid]);

  const patient = hospitals.find(({ key }) => step_1 && key === step_1.account?.key)?.patient;

  const leaveHome = () => {
    navigation.reset(ROUTER_PATH.TAB_STACK);
    // Its cards date from before the payment.
    void dispatch(getSmartNavigations());
    Event.emit('RESET_PAYMENT_HISTORY');
  };

  return {
    params,
    invoice,
    outcome,
    isChecking,
    isEtax: !!(patient?.is_e_tax ?? patient?.has_etax),

    onConfirm: () => {
      if (id === undefined || isChecking || (is_payment && !isSettled(outcome))) return leaveHome();
      navigation.reset(PAYMENT_HISTORY.DETAILS, {
        isSummary: true,
        invoice_id: id,
        ...(member_id && { member_id }),
      });
      Event.emit('RESET_PAYMENT_HISTORY');
    },

    openHistory: () => {
      leaveHome();
      // The list would show the person's own bills.
      if (member_id) navigation.navigate(PAYMENT_HISTORY.DETAILS, { invoice_id: id, member_id });
      else navigation.navigate(PAYMENT_HISTORY.MAIN);
    },
  };
};
