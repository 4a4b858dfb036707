import type { PackageOrder } from '@/services/types/package';
import type { Invoice, Payment } from '@/services/types/payment';
import type { Due, DuesState, KnownBill, KnownOrder } from '@/store/dues';
import { checkOut, type CheckOutEvent, PAID, START, UNKNOWN } from './PaymentCheckOut/checkOut';
import type { PaymentResult } from './PaymentCheckOut/result';
import { type Claim, hasMoney, isFinal, type Outcome, outcomeOf } from './PaymentResult/outcome';

type Id = Due['id'];

/** What may happen to a bill or an order that is being paid. */
export type PaymentNews =
  /** Its checkout has opened, or the screen of an order, … */
  | { what: 'opened'; bill: Due; order?: KnownOrder }
  /** … the person, a page or the server leads it on, … */
  | { what: 'moved'; id: Id; event: CheckOutEvent }
  /** … the provider's page of an order says something, … */
  | { what: 'spoke'; id: Id }
  /** … and it has gone. */
  | { what: 'left'; id: Id }
  /** The result's own screen has opened, with what somebody claims, … */
  | { what: 'showing'; bill: Due; claim: Claim; order?: KnownOrder }
  /** … and it has gone. */
  | { what: 'closed'; id: Id }
  /** It is time to ask, … */
  | { what: 'due'; id: Id; round: number }
  /** … or to stop waiting. */
  | { what: 'late'; id: Id; round: number }
  /** What has become of one payment, or of an order: that may be nothing yet. */
  | { what: 'answered'; id: Id; round: number; payment: Payment['id']; result?: PaymentResult; record?: PackageOrder }
  /** The bill as the hospital has it. Without one, nobody knows. */
  | { what: 'read'; id: Id; round: number; invoice?: Invoice }
  /** The person is back in the app. */
  | { what: 'returned' };

/** What is to be done about it. */
export type PaymentTask =
  | { to: 'ask'; id: Id; round: number; payments: Payment[]; order?: KnownOrder }
  | { to: 'read'; id: Id; round: number; member_id?: Due['member_id'] }
  | { to: 'wait'; ms: number; then: PaymentNews }
  /** An answer that is missing has been told: the next try is for the person to decide. */
  | { to: 'forget'; id: Id }
  | { to: 'tell'; bill: Due; outcome: Outcome; order?: KnownOrder };

const EVERY_MS = 3000;
const ORDER_EVERY_MS = 4500;
/** A page that never finishes loading, or that a browser lets no script into, says nothing. */
const SILENT_PAGE_MS = 12_000;
/** The hospital needs a moment to enter a payment and to write its receipt. */
const MOST_READS = 4;
/** After the last page the payment's own record is asked first; it tells more than the invoice. */
const LAST_PAGE_MS = 5000;
/** A bank that charges a card without a page takes seconds. */
const CHARGE_MS = 60_000;
/** So long somebody may still pay a saved code that stands on no screen any more. */
const LEFT_MS = 15 * 60_000;

const isAsking = ({ course, checkouts, order }: KnownBill): boolean =>
  // The list of methods is no time to ask, nor is a page that has not come.
  !course.outcome && !!course.payments.length && !(checkouts && (course.step === 'choosing' || order?.isSilent));

const limitOf = ({ course, checkouts, order }: KnownBill): number | undefined => {
  if (course.outcome || !(checkouts || course.payments.length)) return undefined;
  if (checkouts && order?.isSilent) return SILENT_PAGE_MS;
  if (course.step === 'waiting') return checkouts && course.page ? LAST_PAGE_MS : CHARGE_MS;
  return checkouts ? undefined : LEFT_MS;
};

/** The course of payments: from what is known and what has happened to what is known now, and what to do. */
export const followPayment = (before: DuesState, news: PaymentNews): { now: DuesState; todo: PaymentTask[] } => {
  const now: DuesState = { ...before, bills: before.bills.map((bill) => ({ ...bill })) };
  const todo: PaymentTask[] = [];

  const find = (id: Id) => now.bills.find(({ due }) => due.id === id);
  const open = (due: Due): KnownBill => {
    const known = find(due.id) ?? { course: START, checkouts: 0, beneath: [], round: 0 };
    // The latest comes last: a link of the bank names no bill.
    const bill = Object.assign(known, { due });
    now.bills = [...now.bills.filter((one) => one !== bill), bill];
    return bill;
  };

  /** Whoever sees it on no screen is told, once; the last word is that the money has come. */
  const tell = (bill: KnownBill, outcome: Outcome) => {
    const isNews = hasMoney(outcome)
      ? !hasMoney(bill.told)
      : !bill.told || (bill.told === 'unknown' && outcome !== 'unknown');
    if (!isNews) return;
    bill.told = outcome;
    todo.push({ to: 'tell', bill: bill.due, outcome, order: bill.order });
  };

  const ask = (bill: KnownBill) => {
    const { due, round, course, order } = bill;
    const { id, member_id } = due;
    if (bill.result?.isReading) todo.push({ to: 'read', id, round, member_id });
    else if (isAsking(bill)) todo.push({ to: 'ask', id, round, payments: course.payments, order });
  };
  const askLater = ({ due, round, order }: KnownBill) =>
    void todo.push({ to: 'wait', ms: order ? ORDER_EVERY_MS : EVERY_MS, then: { what: 'due', id: due.id, round } });

  /** Begins to wait for what is missing now. */
  const goOn = (bill: KnownBill) => {
    const round = (bill.round = now.rounds += 1);
    // That a code has run out is no news to somebody who has turned away from it.
    if (!bill.checkouts && bill.course.step !== 'waiting') bill.course = checkOut(bill.course, { type: 'back' });
    if (bill.result?.isReading) return askLater(bill);
    const { outcome, payment, payments } = bill.course;
    if (outcome && !bill.checkouts) {
      tell(bill, outcomeOf(outcome));
      // Whoever begins again begins anew. As long as the bill is open, another code of it can be paid.
      const others = hasMoney(bill.told)
        ? []
        : payments.filter(({ id }) => id !== payment?.id || bill.told === 'unknown');
      bill.course = { ...START, payments: others };
    }
    if (isAsking(bill)) askLater(bill);
    const ms = limitOf(bill);
    if (ms) todo.push({ to: 'wait', ms, then: { what: 'late', id: bill.due.id, round } });
  };

  const move = (bill: KnownBill, event: CheckOutEvent) => {
    const { course } = bill;
    bill.course = checkOut(course, event);
    const { step, page, payments, outcome } = bill.course;
    const isSame = step === course.step && page === course.page && payments === course.payments;
    if (!isSame || outcome !== course.outcome) goOn(bill);
  };

  const learn = (bill: KnownBill, result: NonNullable<KnownBill['result']>, invoice?: Invoice) => {
    const outcome = outcomeOf(result.claim, invoice);
    const reads = result.reads + 1;
    const isReading = reads < MOST_READS && !isFinal(outcome, invoice);
    bill.result = { ...result, reads, isReading, invoice: invoice ?? result.invoice };
    if (!bill.result.isReading && result.isOpen) bill.told = outcome;
    else if (!bill.result.isReading) {
      bill.result = undefined;
      tell(bill, outcome);
    }
    goOn(bill);
  };

  const hear = (bill: KnownBill) => {
    if (!bill.order?.isSilent) return;
    bill.order = { ...bill.order, isSilent: false };
    goOn(bill);
  };
  const openOrder = (bill: KnownBill, order: KnownOrder) => {
    bill.order = { ...order, isBegun: order.isSilent || bill.order?.isBegun };
    bill.course = checkOut(START, { type: 'begin', payment: { id: order.id } });
    // The order's own screen says that it is not paid yet.
    if (!order.isSilent) bill.told = 'unknown';
  };

  /** A message may lead to a bill whose checkout is open already. */
  const openAbove = (bill: KnownBill) => {
    if (bill.checkouts) bill.beneath = [...bill.beneath, { ...bill.course, outcome: undefined }];
    // A code of an earlier one can still be paid.
    bill.course = { ...START, payments: bill.course.payments };
  };
  const goBeneath = (bill: KnownBill) => {
    const { step, outcome, payments } = bill.course;
    const before = bill.beneath.at(-1);
    bill.beneath = bill.beneath.slice(0, -1);
    // Whoever has paid above must not do so again.
    const mayBePaid = outcome ? outcome.is_success !== 'false' : step === 'waiting';
    if (before && !mayBePaid) bill.course = { ...before, payments };
  };

  const bill = 'id' in news ? find(news.id) : 'bill' in news ? open(news.bill) : undefined;
  const isPresent = !('round' in news) || news.round === bill?.round;
  if (news.what === 'returned') now.bills.forEach(ask);
  if (!bill || !isPresent) return { now, todo };

  switch (news.what) {
    case 'opened':
      if (!news.order) openAbove(bill);
      Object.assign(bill, { checkouts: bill.checkouts + 1, result: undefined, told: undefined });
      if (news.order) openOrder(bill, news.order);
      goOn(bill);
      break;
    case 'moved':
      move(bill, news.event);
      break;
    case 'spoke':
      hear(bill);
      break;
    case 'left':
      bill.checkouts -= 1;
      goBeneath(bill);
      // Nobody pays an order that was only looked at.
      if (bill.order && !bill.order.isBegun) bill.course = START;
      goOn(bill);
      break;
    case 'showing':
      if (news.order) {
        bill.told = outcomeOf(news.claim);
        if (hasMoney(bill.told)) move(bill, { type: 'finish', outcome: PAID });
        break;
      }
      // What the back end has said counts more than a link.
      bill.result = { claim: bill.course.outcome ?? news.claim, isOpen: true, isReading: true, reads: 0 };
      if (bill.course.outcome) todo.push({ to: 'forget', id: bill.due.id });
      goOn(bill);
      break;
    case 'closed':
      if (!bill.result) break;
      // Who doesn't wait for the end of a payment is told later; a link alone is none.
      if (bill.result.isReading && bill.course.outcome) bill.result = { ...bill.result, isOpen: false };
      else bill.result = undefined;
      goOn(bill);
      break;
    case 'due':
      ask(bill);
      if (!bill.result?.isReading) askLater(bill);
      break;
    case 'late':
      if (bill.checkouts && bill.order) hear(bill);
      else if (bill.course.step === 'waiting') move(bill, { type: 'finish', outcome: UNKNOWN });
      else {
        // From now on only when the person returns: the phone may have slept all the time.
        bill.round = now.rounds += 1;
        ask(bill);
      }
      break;
    case 'answered':
      if (bill.order) bill.order = { ...bill.order, record: news.record };
      if (news.result) move(bill, { type: 'learn', id: news.payment, result: news.result });
      // Who has not seen it stand is told so: it can still be paid.
      if (bill.order && !bill.checkouts) tell(bill, 'unknown');
      break;
    case 'read':
      if (bill.result) learn(bill, bill.result, news.invoice);
  }
  return { now, todo };
};
