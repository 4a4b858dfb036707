import { isWindowOpen } from '@/components/modals/covers';
import { currentLanguage, translate } from '@/lang';
import { storage } from '@/platform/storage';
import { isRefusal } from '@/services/isRefusal';
import { packageService } from '@/services/packageService';
import { paymentService } from '@/services/paymentService';
import { ofSession, presentSession } from '@/services/session';
import { store } from '@/store';
import { type Begun, type Due, type DuesState, duesState, setDues } from '@/store/dues';
import { logFailure } from '@/store/loaders/logFailure';
import { tellNews } from '@/store/modal';
import { Event } from '@/utils/Event';
import { isAtCall, isLocked } from '@/utils/sparingCall';
import { textOf } from '@/utils/textOf';
import { followPayment, keptOf, type KeptBill, type PaymentNews, type PaymentTask } from './followPayment';
import { money, patientName, visitName } from './invoice';
import { hasFailed, isPaid } from './packages/shop';
import { resultOf } from './PaymentCheckOut/result';
import { hasMoney, PAYMENT_TEXTS } from './PaymentResult/outcome';

type Task<To extends PaymentTask['to']> = Extract<PaymentTask, { to: To }>;

const ENTRY = 'begun_payments';
const storedOf = (dues: DuesState): string => JSON.stringify(keptOf(dues));
const DAY_MS = 86_400_000;
const GONE = 404;

/** What comes after a sign-out means nothing to the next person. */
const unlessSignedOut = <Given>(run: (given: Given) => void) => {
  const session = presentSession();
  return (given: Given): void => {
    if (session === presentSession()) run(given);
  };
};

const askFor = async ({ due, payment }: Task<'ask'>, tell: (news: PaymentNews) => void) => {
  const { id, order } = due;
  const reply = order
    ? await packageService.GET_ORDER_BY_ID(order.patientId, order.id)
    : await paymentService.GET_PAYMENT_STATUS_BY_ID(payment);
  // A hospital may keep no record of what has been cancelled.
  if (!reply.success && reply.status === GONE && isRefusal(reply))
    return tell({ what: 'answered', id, payment, result: 'error' });
  if (!reply.success) return logFailure('The payment status', reply);
  if (!order) return tell({ what: 'answered', id, payment, result: resultOf(reply.data) });
  const record = reply.data;
  const result = isPaid(record) ? 'paid' : hasFailed(record) ? 'error' : undefined;
  tell({ what: 'answered', id, payment, result, record });
};

const readBill = async ({ due: { id, member_id } }: Task<'read'>, tell: (news: PaymentNews) => void) => {
  const reply = await paymentService.GET_INVOICE_BY_ID(id, member_id ? { member_id } : undefined);
  if (!reply.success) logFailure('The paid invoice', reply);
  tell({ what: 'read', id, invoice: reply.success ? reply.data : undefined });
};

const ORDERED = ['app.done.ordered', 'app.done.orderedDetail'];

const tellPerson = ({ due, outcome, invoice }: Task<'tell'>) => {
  const isOrdered = !!due.order && outcome === 'unknown';
  const [title, text] = isOrdered ? ORDERED : PAYMENT_TEXTS[outcome === 'cancelled' ? 'failed' : outcome];
  const type = isOrdered || hasMoney(outcome) ? 'success' : 'fail';
  const language = currentLanguage();
  const name = [textOf(due.account, 'name', language), money(due.total_net_amt)].filter(Boolean).join(' ');
  // Two bills of a family may come from one hospital, to the same amount.
  const visit = invoice && [patientName(invoice, language), visitName(invoice)].filter(Boolean).join(' – ');
  store.dispatch(tellNews({ type, title, des: [name, visit, translate(text)].filter(Boolean).join('\n') }));
  Event.emit('GET_SMARTNAVIGATE');
  // An open bill that asks for this money is out of date.
  Event.emit('HOSPITAL_NEWS');
};

const perform = (task: PaymentTask): unknown => {
  const tell = unlessSignedOut(tellPayment);
  switch (task.to) {
    case 'ask':
      return askFor(task, tell);
    case 'read':
      return readBill(task, tell);
    case 'wait':
      return setTimeout(tell, task.ms, task.then);
    case 'tell':
      // Nobody is disturbed at the doctor's, or told before the PIN, or beneath the news of the day.
      if (isAtCall() || isLocked() || isWindowOpen()) return undefined;
      tellPerson(task);
      return tell({ what: 'seen', id: task.due.id });
  }
};

/**
 * Goes on with what this phone had begun before the app ended, which the system may do while the person is in the
 * banking app: whoever returns is told what has become of it, and pays nothing a second time.
 */
export const resumePayments = ofSession(async () => {
  const tell = unlessSignedOut((kept: KeptBill[]) => tellPayment({ what: 'returned', kept }));
  try {
    const kept: KeptBill[] = JSON.parse((await storage.getItem(ENTRY)) ?? '[]');
    tell(kept.filter(({ at = 0 }) => Date.now() - at < DAY_MS));
  } catch {
    // Then the hospital alone knows.
  }
});

const keep = async () => {
  await resumePayments();
  // A full phone must not keep anybody from paying.
  await storage.setItem(ENTRY, storedOf(duesState(store.getState()))).catch(() => undefined);
};

let kept = Promise.resolve();

/**
 * Tells the course of payments what has happened, and does what it asks for: whatever screen is in front, as long as the
 * same person is signed in.
 */
export const tellPayment = (news: PaymentNews): void => {
  const before = duesState(store.getState());
  const { now, todo } = followPayment(before, news);
  store.dispatch(setDues(now));
  todo.forEach(perform);
  if (storedOf(before) !== storedOf(now)) kept = keep();
};

/** Tells of a payment that is being made. Resolves once the phone remembers it, whatever happens to the app. */
export const beginKept = (due: Due, payment: Begun): Promise<void> => {
  tellPayment({ what: 'begun', due, payment, at: Date.now() });
  return kept;
};
