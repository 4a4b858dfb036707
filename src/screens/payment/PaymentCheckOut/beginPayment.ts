import { isRefusal } from '@/services/isRefusal';
import { paymentService } from '@/services/paymentService';
import type { ApiResult } from '@/services/types/core';
import type { Invoice, PaymentOption } from '@/services/types/payment';
import { store } from '@/store';
import { billNamed, type Due, dueOf } from '@/store/dues';
import type { PaymentSteps } from '@/store/payment';
import { amountOf } from '@/utils/format';
import { setTrackingEventGA } from '@/utils/tracking';
import { isCard } from '../invoice';
import type { Claim } from '../PaymentResult/outcome';
import { beginKept, resumePayments, tellPayment } from '../tellPayment';
import { cardPageAddress } from './bankBridge';
import { type CheckOutEvent, FAILED, PAID, UNKNOWN } from './checkOut';
import { type CardRecord, paymentBody } from './paymentBody';
import { resultOf } from './result';

type Answer = ApiResult<CheckOutEvent>;

const go = (event: CheckOutEvent): Answer => ({ success: true, data: event });
const finish = (outcome: Claim): Answer => go({ type: 'finish', outcome });

interface Earlier {
  /** Stands for a new payment. */
  answer?: Answer;
  /** Another one may still be paid. */
  isOpen?: boolean;
}

/** What has become of earlier payments of the bill. */
const lookBack = async (id: Invoice['id'], request: string): Promise<Earlier> => {
  await resumePayments();
  const { payments = [], paid = [] } = billNamed(store.getState(), id) ?? {};
  const begun = [...payments, ...paid];
  if (begun.some((one) => one.id === undefined)) return { answer: finish(UNKNOWN) };

  const replies = await Promise.all(begun.map((one) => paymentService.GET_PAYMENT_STATUS_BY_ID(one.id ?? '')));
  const earlier: Earlier = {};
  for (const [index, { id: payment = '', isCharged, request: former }] of begun.entries()) {
    const reply = replies[index];
    // Without an answer nobody knows whether there is still something to pay.
    if (!reply.success && !isRefusal(reply)) return { answer: reply };
    const result = reply.success ? resultOf(reply.data) : undefined;
    if (result === 'paid') return { answer: finish(PAID) };
    // The hospital has taken the money back. Nobody would hear of an old code that is paid now.
    if (index >= payments.length) continue;
    if (!reply.success) tellPayment({ what: 'refused', id, payment });
    else if (result) tellPayment({ what: 'answered', id, payment, result });
    else {
      earlier.isOpen = true;
      if (isCharged) earlier.answer = finish(UNKNOWN);
      // Beside a second code, the bill could be paid twice.
      else if (former === request && reply.data.qr_image_base64) {
        earlier.answer ??= go({ type: 'begin', payment: reply.data });
      }
    }
  }
  return earlier;
};

/** Looks first whether the bill still waits for its money. */
const whenPayable = async (
  steps: PaymentSteps,
  request: string,
  then: (due: Due) => Promise<Answer>,
): Promise<Answer> => {
  const due = dueOf(steps);
  if (!due) return { success: false };
  const check = await paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(due.id);
  if (!check?.success && !isRefusal(check)) return check;
  const { answer, isOpen } = await lookBack(due.id, request);
  if (check.success) return answer ?? then(due);
  // The hospital may take no money because it has it already, before the bill says so.
  const isToPay = !answer || (answer.success && answer.data.type === 'begin');
  return isToPay ? finish(isOpen ? UNKNOWN : FAILED) : answer;
};

/** Opens the page on which the bank takes the card. */
export const openCardPage = (steps: PaymentSteps, option: PaymentOption): Promise<Answer> =>
  whenPayable(steps, '', async () => {
    if (!option.endpoint) return finish(FAILED);
    const total = steps.step_1 ? steps.step_1.total_net_amt : undefined;
    return go({ type: 'enter', page: cardPageAddress(option, total) });
  });

/** Answers with what the checkout has to do next. A failure has cost nothing: the person can try again. */
export const beginPayment = (steps: PaymentSteps, method: string, extra?: CardRecord): Promise<Answer> => {
  const request = JSON.stringify(paymentBody(method, steps));
  return whenPayable(steps, request, async (due) => {
    if (isCard(method)) await beginKept(due, { request, isCharged: true });
    const reply = await paymentService.CREATE_PAYMENT_BY_INVOICE_ID(due.id, paymentBody(method, steps, extra));
    void setTrackingEventGA('payment_created', { status: reply?.success ? 'success' : 'failed' });

    const payment = reply?.success ? reply.data : undefined;
    if (!payment || (payment.id === undefined && !payment.redirect_url)) {
      if (isRefusal(reply)) tellPayment({ what: 'refused', id: due.id });
      // Without a clear answer the card may have been charged.
      else if (isCard(method)) return finish(UNKNOWN);
      return { ...reply, success: false } as Answer;
    }
    await beginKept(due, { id: payment.id, request, isCharged: isCard(method) && !payment.redirect_url });
    return go({ type: 'begin', payment });
  });
};

/** The bill as it stands, where the hospital has corrected its total since: a refusal may have come of that. */
export const readCorrected = async ({ step_1, member_id }: PaymentSteps): Promise<Invoice | undefined> => {
  if (!step_1) return undefined;
  const reply = await paymentService.GET_INVOICE_BY_ID(step_1.id, member_id ? { member_id } : undefined);
  const isCorrected = reply.success && amountOf(reply.data.total_net_amt) !== amountOf(step_1.total_net_amt);
  return isCorrected ? reply.data : undefined;
};
