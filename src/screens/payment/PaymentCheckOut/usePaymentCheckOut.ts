import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { methodOf } from '@/constants/paymentMethods';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import type { PageMessage } from '@/platform/webPage';
import { isRefusal } from '@/services/isRefusal';
import type { ApiResult } from '@/services/types/core';
import type { Invoice, PaymentOption } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { useAppNavigation } from '@/utils/navigation';
import { readMessage } from './bankBridge';
import { beginPayment, openCardPage, readCorrected } from './beginPayment';
import type { CheckOutEvent } from './checkOut';
import type { CardRecord } from './paymentBody';
import { useExpiredTokenChecker } from './useExpiredTokenChecker';
import { usePaymentOptions } from './usePaymentOptions';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

export const usePaymentCheckOut = () => {
  const steps = useAppSelector(paymentState);
  const { step_1, step_2, member_id } = steps;
  const id = step_1 ? step_1.id : undefined;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const list = usePaymentOptions(step_1 ? step_1.account_key : undefined);

  const { state, latest, send } = useExpiredTokenChecker(steps);
  const { step, option, page, payment, outcome } = state;
  const method = option?.key;
  const way = methodOf(method)?.way;

  const is_dozedave = step_2 ? step_2.dozEdave : undefined;
  // Whoever has opened something else meanwhile learns it on coming back.
  useFocusEffect(
    useCallback(() => {
      if (!outcome) return;
      navigation.replace(PAYMENT_HISTORY.RESULTS, {
        ...outcome,
        is_payment: true,
        payment_method: method,
        ...(outcome.is_success !== 'false' && { is_dozedave }),
      });
    }, [outcome, method, is_dozedave, navigation]),
  );

  const openHistory = () => {
    // Not above the page: a step back would lead there again. The list would show the person's own bills.
    if (member_id && id !== undefined) navigation.backTo(PAYMENT_HISTORY.DETAILS, { invoice_id: id, member_id });
    else navigation.backTo(PAYMENT_HISTORY.MAIN, { payEnd: true });
  };

  /** Resolves to whether the checkout has gone on. A failure is told. */
  const follow = async (begin: () => Promise<ApiResult<CheckOutEvent>>): Promise<boolean> => {
    // The screen may still take a press while it makes room for the result.
    if (latest().outcome) return true;
    const reply = await request(begin);
    if (!reply?.success) return false;
    send(reply.data);
    return true;
  };

  const handelCreatePayment = async (extra?: CardRecord): Promise<boolean> => {
    if (!method) return false;
    let corrected: Invoice | undefined;
    const isUnderWay = await follow(async () => {
      const reply = await beginPayment(steps, method, extra);
      if (isRefusal(reply)) corrected = await readCorrected(steps);
      return reply;
    });
    const bill = corrected;
    if (bill) {
      // Whoever has left for another one meanwhile must not pay this one in its place.
      whenInFront(() => {
        dispatch(setPayment({ ...steps, step_1: bill }));
        // The bank's page goes on naming the old total.
        if (way === 'card page') send({ type: 'back' });
        dispatch(tellFailure({ title: 'app.payment.corrected', description: 'app.payment.correctedDetail' }));
      });
    }
    return isUnderWay;
  };

  return {
    ...list,
    step,
    way,
    chosen: option,
    choose: (next: PaymentOption) => send({ type: 'choose', option: next }),
    total: step_1 ? step_1.total_net_amt : undefined,
    account: step_1 ? step_1.account : undefined,
    payment,
    page,
    handelCreatePayment,

    placeOrder: () => {
      if (way === 'card form') send({ type: 'enter' });
      else if (way === 'card page' && option) void follow(() => openCardPage(steps, option));
      else void handelCreatePayment();
    },

    back: () => {
      if (step === 'choosing') navigation.goBack();
      else if (step === 'paying' && way === 'card page') openHistory();
      else send({ type: 'back' });
    },

    hearPage: (message: PageMessage) => {
      const news = readMessage(message, option?.endpoint);
      if (news.kind === 'token' && latest().step === 'entering') void handelCreatePayment(news.token);
      if (news.kind !== 'error') return;
      dispatch(tellFailure({ isGoBack: () => !latest().outcome && openHistory() }));
    },

    /** The page in sight says that it is the last one. */
    handelState: () => send({ type: 'end' }),
  };
};
