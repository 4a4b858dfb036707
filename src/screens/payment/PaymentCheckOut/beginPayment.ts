import { isRefusal } from '@/services/isRefusal';
import { paymentService } from '@/services/paymentService';
import type { ApiResult } from '@/services/types/core';
import type { Invoice, Payment, PaymentOption } from '@/services/types/payment';
import type { PaymentSteps } from '@/store/payment';
import { setTrackingEventGA } from '@/utils/tracking';
import { isCard } from '../invoice';
import type { Claim } from '../PaymentResult/outcome';
import { cardPageAddress } from './bankBridge';
import { begunPayments } from './begunPayments';
import { type CheckOutEvent, FAILED, PAID, UNKNOWN } from './checkOut';
import { type CardRecord, paymentBody } from './paymentBody';
import { isPaidAt, resultOf } from './result';

type Answer = ApiResult<CheckOutEvent>;

const go = (event: CheckOutEvent): Answer => ({ success: true, data: event });
const finish = (outcome: Claim): Answer => go({ type: 'finish', outcome });

interface Earlier {
  /** Stands for a new payment. */
  answer?: Answer;
  /** May still be paid. */
  open: Payment[];
}

/** What has become of earlier payments of the bill. */
const lookBack = async (id: Invoice['id'], request: string): Promise<Earlier> => {
  const open: Payment[] = [];
  const begun = await begunPayments.of(id);
  if (begun.some(({ payment }) => payment === undefined)) return { answer: finish(UNKNOWN), open };

  const found = await Promise.all(
    begun.map(async ({ payment = '', ...rest }) => ({
      ...rest,
      payment,
      reply: await paymentService.GET_PAYMENT_STATUS_BY_ID(payment),
    })),
  );
  let answer: Answer | undefined;
  for (const { reply, payment, ...one } of found) {
    // Without an answer nobody knows whether there is still something to pay.
    if (!reply.success && !isRefusal(reply)) return { answer: reply, open };
    const record = reply.success ? reply.data : undefined;
    const result = record && resultOf(record);
    if (result && isPaidAt(result)) return { answer: finish(PAID), open };
    if (!record || result) await begunPayments.forget(id, payment);
    else {
      open.push(record);
      if (one.isCharged) answer = finish(UNKNOWN);
      // Beside a second code, the bill could be paid twice.
      else if (one.request === request && record.qr_image_base64) answer ??= go({ type: 'begin', payment: record });
    }
  }
  return { answer, open };
};

/** Looks first whether the bill still waits for its money. */
const whenPayable = async (
  { step_1 }: PaymentSteps,
  request: string,
  then: (id: Invoice['id'], earlier: Payment[]) => Promise<Answer>,
): Promise<Answer> => {
  if (!step_1) return { success: false };
  const check = await paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(step_1.id);
  if (!check?.success && !isRefusal(check)) return check;
  const { answer, open } = await lookBack(step_1.id, request);
  if (check.success) return answer ?? then(step_1.id, open);
  // The hospital may take no money because it has it already, before the bill says so.
  const isToPay = !answer || (answer.success && answer.data.type === 'begin');
  return isToPay ? finish(open.length ? UNKNOWN : FAILED) : answer;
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
  return whenPayable(steps, request, async (id, earlier) => {
    if (isCard(method)) await begunPayments.keep(id, { request, isCharged: true });
    const reply = await paymentService.CREATE_PAYMENT_BY_INVOICE_ID(id, paymentBody(method, steps, extra));
    void setTrackingEventGA('payment_created', { status: reply?.success ? 'success' : 'failed' });

    const payment = reply?.success ? reply.data : undefined;
    if (!payment || (payment.id === undefined && !payment.redirect_url)) {
      if (isRefusal(reply)) await begunPayments.forget(id);
      // Without a clear answer the card may have been charged.
      else if (isCard(method)) return finish(UNKNOWN);
      return { ...reply, success: false } as Answer;
    }
    const isCharged = isCard(method) && !payment.redirect_url;
    await begunPayments.keep(id, { payment: payment.id, request, isCharged });
    return go({ type: 'begin', payment, earlier });
  });
};
