import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch, useAppSelector } from '@/store';
import { billNamed, dueAtBank, dueOf } from '@/store/dues';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { paymentState } from '@/store/payment';
import type { RootState } from '@/store/types';
import { allHospital } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { tellPayment } from '../tellPayment';
import { isSettled, outcomeOf } from './outcome';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

export const usePaymentResult = () => {
  const params = useParams<'PaymentResults'>();
  const { is_success, is_payment, is_expired, isConfirmed } = params;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hospitals = useAppSelector(allHospital);
  const { getState } = useStore<RootState>();
  // Leaving empties the store before the screen has gone. A link of the bank opens it apart from the bill.
  const [bill] = useState(() => dueOf(paymentState(getState())) ?? (is_payment ? dueAtBank(getState()) : undefined));
  const { id, member_id } = bill ?? {};
  const end = useAppSelector((root) => billNamed(root, id)?.end);
  const screen = useRoute().key;

  useEffect(() => {
    void dispatch(getSmartNavigations());
  }, [dispatch]);

  // Before anybody sees how an earlier payment has ended.
  useLayoutEffect(() => {
    if (!is_payment || !bill) return undefined;
    tellPayment({ what: 'showing', due: bill, screen, claim: { is_success, is_expired, isConfirmed } });
    return () => tellPayment({ what: 'left', id: bill.id, screen });
  }, [is_payment, bill, screen, is_success, is_expired, isConfirmed]);

  const isChecking = is_payment === true && !!bill && (end?.isReading ?? true);
  const outcome = outcomeOf(end?.claim ?? params, end?.invoice);

  const isSeen = useIsFocused() && !isChecking;
  useEffect(() => {
    if (isSeen && id !== undefined) tellPayment({ what: 'seen', id });
  }, [isSeen, id, end?.claim]);

  const patient = hospitals.find(({ key }) => bill && key === bill.account?.key)?.patient;

  const leaveHome = () => {
    // While the bill is still in front: what it has interrupted may be another one.
    Event.emit('RESET_PAYMENT_HISTORY');
    navigation.goHome();
    // The cards at home date from before the payment.
    void dispatch(getSmartNavigations());
  };

  return {
    params,
    bill,
    invoice: end?.invoice,
    outcome,
    isChecking,
    isEtax: !!(patient?.is_e_tax ?? patient?.has_etax),

    onConfirm: () => {
      leaveHome();
      if (id === undefined || isChecking || (is_payment && !isSettled(outcome))) return;
      navigation.interrupt(PAYMENT_HISTORY.DETAILS, {
        isSummary: true,
        invoice_id: id,
        ...(member_id && { member_id }),
      });
    },

    openHistory: () => {
      leaveHome();
      // The list would show the person's own bills.
      if (member_id) navigation.interrupt(PAYMENT_HISTORY.DETAILS, { invoice_id: id, member_id });
      else navigation.interrupt(PAYMENT_HISTORY.MAIN, {});
    },
  };
};
