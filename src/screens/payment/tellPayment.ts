import { AppState } from 'react-native';
import { currentLanguage, translate } from '@/lang';
import { packageService } from '@/services/packageService';
import { paymentService } from '@/services/paymentService';
import { ofSession, presentSession } from '@/services/session';
import { store } from '@/store';
import { duesState, setDues } from '@/store/dues';
import { logFailure } from '@/store/loaders/logFailure';
import { modalResult, setModalResult } from '@/store/modal';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { isAtCall } from '@/utils/sparingCall';
import { textOf } from '@/utils/textOf';
import { followPayment, type PaymentNews, type PaymentTask } from './followPayment';
import { money } from './invoice';
import { forgetOrder } from './packages/placeOrder';
import { hasFailed, isPaid } from './packages/shop';
import { begunPayments } from './PaymentCheckOut/begunPayments';
import { resultOf } from './PaymentCheckOut/result';
import { hasMoney, PAYMENT_TEXTS } from './PaymentResult/outcome';

type Tell = (news: PaymentNews) => void;
type Task<To extends PaymentTask['to']> = Extract<PaymentTask, { to: To }>;

/** What comes after a sign-out means nothing to the next person. */
const whileSignedIn = <Given>(run: (given: Given) => void) => {
  const session = presentSession();
  return (given: Given): void => {
    if (session === presentSession()) run(given);
  };
};

const askFor = async (task: Task<'ask'>, tell: Tell) => {
  if (task.order) {
    const { id: payment, patientId } = task.order;
    const reply = await packageService.GET_ORDER_BY_ID(patientId, payment);
    if (!reply.success) return logFailure('The order that is being paid', reply);
    const record = reply.data;
    const result = isPaid(record) ? 'paid' : hasFailed(record) ? 'error' : undefined;
    return tell({ what: 'answered', ...task, payment, result, record });
  }
  return task.payments.forEach(async ({ id: payment }) => {
    const reply = await paymentService.GET_PAYMENT_STATUS_BY_ID(payment);
    if (!reply?.success || !reply.data) return logFailure('The payment status', reply);
    const result = resultOf(reply.data);
    if (result) tell({ what: 'answered', ...task, payment, result });
  });
};

const readBill = async (task: Task<'read'>, tell: Tell) => {
  const { id, member_id } = task;
  const reply = await paymentService.GET_INVOICE_BY_ID(id, member_id ? { member_id } : undefined);
  if (!reply?.success) logFailure('The paid invoice', reply);
  tell({ what: 'read', ...task, invoice: reply?.success ? reply.data : undefined });
};

const ORDERED = ['app.done.ordered', 'app.done.orderedDetail'];

const tellPerson = ({ bill, outcome, order }: Task<'tell'>) => {
  const isOrdered = !!order && outcome === 'unknown';
  const [title, text] = isOrdered ? ORDERED : PAYMENT_TEXTS[outcome === 'cancelled' ? 'failed' : outcome];
  const type = isOrdered || hasMoney(outcome) ? 'success' : 'fail';
  // The same cart is now another purchase.
  if (order && hasMoney(outcome)) forgetOrder(order.id);
  const name = [textOf(bill.account, 'name', currentLanguage()), money(bill.total_net_amt)].filter(Boolean).join(' ');
  const open = modalResult(store.getState());
  // Whoever has paid two bills at once reads of both.
  const rest = open.isOpen && open.title === title ? open.des : translate(text);
  store.dispatch(setModalResult({ isOpen: true, type, title, des: `${name}\n${rest}` }));
  Event.emit('GET_SMARTNAVIGATE');
  void begunPayments.forget(bill.id);
};

const perform = (task: PaymentTask): unknown => {
  const tell = whileSignedIn(tellPayment);
  const tellNow = whileSignedIn(tellPerson);
  switch (task.to) {
    case 'ask':
      return askFor(task, tell);
    case 'read':
      return readBill(task, tell);
    case 'wait':
      return setTimeout(tell, task.ms, task.then);
    case 'forget':
      return begunPayments.forget(task.id);
    case 'tell':
      // Nobody is disturbed at the doctor's.
      return front.once(
        () => !isAtCall(),
        () => tellNow(task),
      );
  }
};

/** Whoever has paid a saved code in the banking app comes back to see that. */
const hearReturn = ofSession(() => {
  const tell = whileSignedIn(tellPayment);
  return AppState.addEventListener('change', (state) => {
    if (state === 'active') tell({ what: 'returned' });
  });
});

/**
 * Tells the course of payments what has happened, and does what it asks for: whatever screen is in front, as long as the
 * same person is signed in.
 */
export const tellPayment = (news: PaymentNews): void => {
  hearReturn();
  const { now, todo } = followPayment(duesState(store.getState()), news);
  store.dispatch(setDues(now));
  todo.forEach(perform);
};
