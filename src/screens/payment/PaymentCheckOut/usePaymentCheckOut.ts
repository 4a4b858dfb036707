import { useEffect, useMemo, useRef, useState } from 'react';
import type { PaymentParams } from '@/screens/payment/params';
import { ROUTER_PATH } from '@/constants/routerPath';
import type { PageMessage } from '@/platform/webPage';
import { paymentService } from '@/services/paymentService';
import type { ApiResult } from '@/services/types/core';
import type { Payment, PaymentOption } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { paymentState } from '@/store/payment';
import { useAppNavigation } from '@/utils/navigation';
import { setTrackingEventGA } from '@/utils/tracking';
import { useRequest } from '@/hooks/useRequest';
import { isCard } from '../invoice';
import { isRefusal } from '../refusals';
import { cardPageAddress, endsPayment, readMessage } from './bankBridge';
import { type CardRecord, paymentBody } from './paymentBody';
import { isPaidAt, resultOf, useExpiredTokenChecker } from './useExpiredTokenChecker';
import { usePaymentOptions } from './usePaymentOptions';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

/** After the last page the payment's own record is asked first; it tells more than the invoice. */
const LAST_PAGE_MS = 5000;

/** Paid on a page that tells its own end. Before that, the record of the payment may not be valid yet. */
const PAGE_METHODS = ['alipay', 'credit_card_embedded'];

interface Begun {
  record: Payment;
  method: string;
}

export const usePaymentCheckOut = () => {
  const steps = useAppSelector(paymentState);
  const { step_1, step_2, member_id } = steps;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { options, hasFailed, reload } = usePaymentOptions(step_1 ? step_1.account_key : undefined);

  /** The list of methods, the method's own view, the page of the card's issuer, the bank's page for a card token. */
  const [step, setStep] = useState<1 | 2 | 3 | 4>(1);
  const [chosen, setChosen] = useState<PaymentOption>();
  /** The latest comes last. Earlier ones may still be paid, with a saved code for example. */
  const [payments, setPayments] = useState<Begun[]>([]);
  const payment = payments.at(-1);
  /** The person has turned away from the latest payment. */
  const [isLeft, setLeft] = useState(false);
  const [isOnLastPage, setOnLastPage] = useState(false);
  const [pageAddress, setPageAddress] = useState('');

  const isOver = useRef(false);
  const lastPage = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lastPage.current), []);

  const method = chosen?.key;
  const is_dozedave = step_2 ? step_2.dozEdave : undefined;

  const finish = (outcome: Pick<PaymentParams['PaymentResults'], 'is_success' | 'is_expired' | 'isConfirmed'>) => {
    if (isOver.current) return;
    isOver.current = true;
    navigation.replace(PAYMENT_HISTORY.RESULTS, {
      ...outcome,
      is_payment: true,
      payment_method: method,
      ...(outcome.is_success !== 'false' && { is_dozedave }),
    });
  };

  const mayFail = !!payment && !isLeft && (isOnLastPage || !PAGE_METHODS.includes(payment.method));
  const others = useMemo(
    () => (mayFail ? payments.slice(0, -1) : payments).map(({ record }) => record.id),
    [payments, mayFail],
  );
  const result = useExpiredTokenChecker(mayFail ? payment.record.id : undefined, step, others);
  useEffect(() => {
    if (!result) return;
    if (isPaidAt(result)) finish({ is_success: 'true', isConfirmed: true });
    else finish({ is_success: 'false', is_expired: result === 'expired' });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a result comes once, and counts for that moment
  }, [result]);

  const tellFailure = (isGoBack?: () => void) =>
    dispatch(
      setModalErrorText({
        isOpen: true,
        title: 'common.error.exception',
        description: 'common.error.tryAgain',
        isGoBack,
      }),
    );

  const openHistory = () => {
    // The list would show the person's own bills.
    if (member_id && step_1) navigation.navigate(PAYMENT_HISTORY.DETAILS, { invoice_id: step_1.id, member_id });
    else navigation.navigate(PAYMENT_HISTORY.MAIN, { payEnd: true });
  };

  /** Looks first whether the invoice can still be paid, and resolves to whether `then` has succeeded. */
  const whenPayable = async <Data>(then: (id: Payment['id']) => Promise<ApiResult<Data>>) => {
    if (!step_1) return undefined;
    const { id } = step_1;
    let hasBegun = false;
    const reply = await request(
      async () => {
        const check = await paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(id);
        if (!check?.success) return check;
        hasBegun = true;
        return then(id);
      },
      { silent: true },
    );
    if (!reply || reply.success) return reply as ApiResult<Data> | undefined;
    if (!hasBegun && isRefusal(reply)) finish({ is_success: 'false' });
    // Without a clear answer the card may have been charged: only the invoice can tell.
    else if (hasBegun && isCard(method) && !isRefusal(reply)) finish({ is_success: '' });
    else tellFailure();
    return reply as ApiResult<Data>;
  };

  const follow = (latest: Begun) => {
    setPayments((before) => [...before.filter(({ record }) => record.id !== latest.record.id), latest]);
    setLeft(false);
  };

  /** Resolves to whether there is now a payment. */
  const handelCreatePayment = async (extra?: CardRecord): Promise<boolean> => {
    if (!method) return false;
    const reply = await whenPayable(async (id) => {
      const created = await paymentService.CREATE_PAYMENT_BY_INVOICE_ID(id, paymentBody(method, steps, extra));
      void setTrackingEventGA('payment_created', { status: created?.success ? 'success' : 'failed' });
      return created;
    });
    if (!reply?.success) return false;

    const record = reply.data;
    follow({ record, method });
    if (method === 'credit_card') {
      // Without a page of the issuer the form waits for the outcome.
      if (record.redirect_url) setStep(3);
    } else if (method !== 'credit_card_embedded') {
      setStep(2);
    } else if (record.redirect_url) {
      setPageAddress(record.redirect_url);
      setStep(4);
    } else {
      const isPaid = record.invoice?.status?.key === 'paid';
      finish(isPaid ? { is_success: 'true', isConfirmed: true } : { is_success: '' });
    }
    return true;
  };

  const openCardPage = async () => {
    const reply = await whenPayable(async () => ({ success: true, data: undefined }));
    if (!reply?.success || !chosen || !step_1) return;
    if (!chosen.endpoint) {
      finish({ is_success: 'false' });
      return;
    }
    setPageAddress(cardPageAddress(chosen, step_1.total_net_amt));
    setStep(2);
  };

  /** A code that can still be paid. Beside a second one, the bill could be paid twice. */
  const code = payments.find((one) => one.method === method && one.record.qr_image_base64 && !resultOf(one.record));

  /** The bank is charging the card, without a page on which the person could still stop it. */
  const isCharging = step === 2 && method === 'credit_card' && !!payment && !isLeft;

  return {
    step,
    options,
    hasFailed,
    reload,
    chosen,
    choose: setChosen,
    total: step_1 ? step_1.total_net_amt : undefined,
    account: step_1 ? step_1.account : undefined,
    record: payment?.record,
    pageAddress,
    handelCreatePayment,

    placeOrder: () => {
      if (method === 'credit_card') setStep(2);
      else if (method === 'credit_card_embedded') void openCardPage();
      else if (code) {
        follow(code);
        setStep(2);
      } else void handelCreatePayment();
    },

    back: () => {
      if (step === 1) return navigation.goBack();
      // Back among the ways to pay, the person might pay once more.
      if (isOnLastPage || isCharging) return finish({ is_success: '' });
      if (step === 4) return openHistory();
      setLeft(true);
      setStep(step === 3 ? 2 : 1);
    },

    hearPage: (message: PageMessage) => {
      const news = readMessage(message, chosen?.endpoint);
      if (news.kind === 'error') tellFailure(() => !isOver.current && openHistory());
      if (news.kind === 'token' && step === 2) void handelCreatePayment(news.token);
    },

    followPage: (address: string) => {
      if (!endsPayment(address)) return;
      setOnLastPage(true);
      clearTimeout(lastPage.current);
      lastPage.current = setTimeout(() => finish({ is_success: '' }), LAST_PAGE_MS);
    },
  };
};
