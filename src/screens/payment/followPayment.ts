import type { PackageOrder } from '@/services/types/package';
import type { Invoice, Payment } from '@/services/types/payment';
import type { Begun, Due, DuesState, End, KnownBill } from '@/store/dues';
import { type CheckOut, checkOut, type CheckOutEvent, claimOf, START, UNKNOWN } from './PaymentCheckOut/checkOut';
import type { PaymentResult } from './PaymentCheckOut/result';
import { type Claim, hasMoney, isFinal, type Outcome, outcomeOf } from './PaymentResult/outcome';

type Id = Due['id'];

/** What outlives the app. */
export type KeptBill = Pick<KnownBill, 'due' | 'payments' | 'paid' | 'at' | 'cart' | 'end'>;

/** What may happen to a bill or an order that is being paid. */
export type PaymentNews =
  /** The screen on which it is paid has opened, … */
  | { what: 'opened'; due: Due; screen: string }
  /** … the person or a page leads it on there, … */
  | { what: 'moved'; id: Id; screen: string; event: CheckOutEvent }
  /** … the hospital is asked for a payment, and has made it, … */
  | { what: 'begun'; due: Due; payment: Begun; at: number }
  /** … or makes none, or knows of none any more. */
  | { what: 'refused'; id: Id; payment?: Payment['id'] }
  /** A screen that shows how it has ended has opened, with what somebody claims, … */
  | { what: 'showing'; due: Due; screen: string; claim: Claim }
  /** … and the person has read it there, or has been told. */
  | { what: 'seen'; id: Id }
  /** One of these screens has gone. */
  | { what: 'left'; id: Id; screen: string }
  /** It is time to look, … */
  | { what: 'due'; id: Id; round: number }
  /** … or to stop waiting. */
  | { what: 'late'; id: Id; round: number }
  /** How one payment stands: without a result it is open. */
  | { what: 'answered'; id: Id; payment: Payment['id']; result?: PaymentResult; record?: PackageOrder }
  /** The bill as the hospital has it. Without one, nobody knows. */
  | { what: 'read'; id: Id; invoice?: Invoice }
  /** The person is back in the app, or has opened it anew. */
  | { what: 'returned'; kept?: KeptBill[] };

const keptEnd = ({ due, end }: KnownBill): End | undefined => {
  if (!end || end.isTold) return end && { ...end, invoice: undefined };
  // Nobody has heard of it yet. The bill is read anew before that.
  return end.claim.isConfirmed ? { claim: end.claim, reads: 0, isReading: !due.order } : undefined;
};

/** What the phone remembers, in case the app ends. */
export const keptOf = ({ bills }: DuesState): KeptBill[] =>
  bills
    .map((bill) => ({ ...bill, end: keptEnd(bill) }))
    .filter(({ payments, paid, cart, end }) => payments.length || paid.length || cart || (end && !end.isTold))
    .map(({ due, payments, paid, at, cart, end }) => ({
      // The hospital's name is enough: its record of the patient belongs nowhere else.
      due: { ...due, account: due.account && { ...due.account, patient: undefined } },
      payments,
      paid,
      at,
      cart,
      end,
    }));

/** What is to be done about it. */
export type PaymentTask =
  | { to: 'ask'; due: Due; payment: Payment['id'] }
  | { to: 'read'; due: Due }
  | { to: 'wait'; ms: number; then: PaymentNews }
  | { to: 'tell'; due: Due; outcome: Outcome; invoice?: Invoice };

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

/** The screens on which it is still being paid. */
const openOf = ({ screens }: KnownBill) => Object.values(screens).filter(({ outcome }) => !outcome);

const screensAt = ({ screens }: KnownBill, step: CheckOut['step']) =>
  Object.keys(screens).filter((screen) => screens[screen].step === step);

const knowsOfMoney = ({ end }: KnownBill): boolean => !!end && hasMoney(outcomeOf(end.claim, end.invoice));

const isAsking = (bill: KnownBill): boolean => {
  const open = openOf(bill);
  // The list of methods is no time to ask, nor is a page that has not come.
  const isPaused = !!open.length && open.every(({ step }) => step === 'choosing');
  return !isPaused && !knowsOfMoney(bill) && bill.payments.some(({ id }) => id !== undefined);
};

/** Whoever has such a screen open reads it there. */
const isToTell = ({ end, screens }: KnownBill): boolean =>
  !!end && !end.isReading && !end.isTold && !Object.keys(screens).length;

const limitOf = (bill: KnownBill): number | undefined => {
  const open = openOf(bill);
  if (bill.due.order && open.some(({ step }) => step === 'choosing')) return SILENT_PAGE_MS;
  const waiting = open.filter(({ step }) => step === 'waiting');
  if (waiting.length) return waiting.some(({ page }) => page) ? LAST_PAGE_MS : CHARGE_MS;
  if (open.length || !bill.payments.length || knowsOfMoney(bill)) return undefined;
  return !bill.end && bill.payments.some(({ isCharged }) => isCharged) ? CHARGE_MS : LEFT_MS;
};

/** The course of payments: from what is known and what has happened to what is known now, and what to do. */
export const followPayment = (before: DuesState, news: PaymentNews): { now: DuesState; todo: PaymentTask[] } => {
  const now: DuesState = { ...before, bills: before.bills.map((bill) => ({ ...bill })) };
  const todo: PaymentTask[] = [];

  const find = (id: Id) => now.bills.find(({ due }) => due.id === id);
  const know = (due: Due): KnownBill => {
    const known = find(due.id);
    if (known) return Object.assign(known, { due: { ...known.due, ...due } });
    const bill = { due, payments: [], paid: [], screens: {}, round: 0 };
    now.bills.push(bill);
    return bill;
  };

  const end = (bill: KnownBill, claim: Claim, isTold = false) => {
    // An order is its own record.
    bill.end = { claim, reads: 0, isReading: !bill.due.order, isTold };
  };
  const told = (bill: KnownBill) => {
    if (!bill.end || bill.end.isReading) return;
    bill.end = { ...bill.end, isTold: true };
    // A charge without an answer has been told: the next try is for the person to decide.
    bill.payments = bill.payments.filter(({ id }) => id !== undefined);
    if (!knowsOfMoney(bill)) return;
    if (!bill.due.order) bill.paid = [...bill.paid, ...bill.payments];
    bill.payments = [];
    bill.cart = undefined;
  };

  /** Whoever sees it on no screen hears of it wherever he or she is: if not now, at the next look. */
  const tell = (bill: KnownBill) => {
    if (!bill.end || !isToTell(bill)) return;
    const { claim, invoice } = bill.end;
    todo.push({ to: 'tell', due: bill.due, outcome: outcomeOf(claim, invoice), invoice });
  };

  const look = (bill: KnownBill) => {
    const { due, payments } = bill;
    if (isAsking(bill)) {
      payments.forEach(({ id: payment }) => payment !== undefined && todo.push({ to: 'ask', due, payment }));
    }
    if (bill.end?.isReading && bill.end.reads < MOST_READS) {
      bill.end = { ...bill.end, reads: bill.end.reads + 1 };
      todo.push({ to: 'read', due });
    }
    tell(bill);
  };
  const lookLater = (bill: KnownBill) => {
    const { due, round } = bill;
    if (!isAsking(bill) && !bill.end?.isReading && !isToTell(bill)) return;
    todo.push({ to: 'wait', ms: due.order ? ORDER_EVERY_MS : EVERY_MS, then: { what: 'due', id: due.id, round } });
  };
  /** Begins to wait for what is missing now. */
  const goOn = (bill: KnownBill) => {
    const round = (bill.round = now.rounds += 1);
    lookLater(bill);
    const ms = limitOf(bill);
    if (ms) todo.push({ to: 'wait', ms, then: { what: 'late', id: bill.due.id, round } });
  };

  /** Each screen decides what it means there. Answers whether that was anything. */
  const move = (bill: KnownBill, event: CheckOutEvent, screens = Object.keys(bill.screens)): boolean => {
    const before = bill.screens;
    for (const screen of screens) {
      const state = before[screen] && checkOut(before[screen], event);
      if (state === before[screen]) continue;
      bill.screens = { ...bill.screens, [screen]: state };
      // That nobody knows yet is told once.
      if (state.outcome && !(bill.end?.isTold && !state.outcome.isConfirmed)) end(bill, state.outcome);
      if (state.step !== 'waiting') continue;
      const { id } = state.payment ?? {};
      bill.payments = bill.payments.map((one) => (one.id === id ? { ...one, isCharged: true } : one));
    }
    return bill.screens !== before;
  };

  const learn = (bill: KnownBill, id: Payment['id'], result: PaymentResult) => {
    const payment = bill.payments.find((one) => one.id === id);
    if (!payment || knowsOfMoney(bill)) return;
    move(bill, { type: 'learn', id, result });
    const claim = claimOf(result);
    // It may not be valid before the person has confirmed it.
    if (claim.is_success === 'false' && openOf(bill).some((one) => one.payment?.id === id)) return;
    // That a code has run out is no news to somebody who has turned away from it.
    if (claim.is_success === 'true' || payment.isCharged) end(bill, claim);
    if (claim.is_success === 'false') bill.payments = bill.payments.filter((one) => one !== payment);
    tell(bill);
    goOn(bill);
  };

  const bill = 'id' in news ? find(news.id) : 'due' in news ? know(news.due) : undefined;
  const isPresent = !('round' in news) || news.round === bill?.round;
  if (news.what === 'returned') {
    for (const kept of news.kept ?? []) Object.assign(know(kept.due), kept);
    for (const one of now.bills) {
      look(one);
      goOn(one);
    }
  }
  if (!bill || !isPresent) return { now, todo };

  switch (news.what) {
    case 'opened':
      if (bill.end?.isTold || !knowsOfMoney(bill)) bill.end = undefined;
      bill.screens = { ...bill.screens, [news.screen]: START };
      goOn(bill);
      break;
    case 'moved':
      if (move(bill, news.event, [news.screen])) goOn(bill);
      break;
    case 'begun':
      // In place of the one without an answer.
      bill.payments = [...bill.payments.filter(({ id }) => id !== undefined && id !== news.payment.id), news.payment];
      bill.at = news.at;
      if (bill.due.order) bill.cart = news.payment.request ?? bill.cart;
      now.bills = [...now.bills.filter((one) => one !== bill), bill];
      goOn(bill);
      break;
    case 'refused':
      bill.payments = bill.payments.filter(({ id }) => id !== news.payment);
      break;
    case 'showing':
      // What the back end has said counts more than a link, and a link alone is nothing to wait for.
      if (!bill.end || bill.end.isTold) end(bill, news.claim, !!bill.end || !bill.payments.length);
      bill.screens = { ...bill.screens, [news.screen]: { ...START, outcome: news.claim } };
      goOn(bill);
      break;
    case 'seen':
      told(bill);
      break;
    case 'left': {
      const { [news.screen]: _gone, ...others } = bill.screens;
      bill.screens = others;
      goOn(bill);
      break;
    }
    case 'due':
      look(bill);
      lookLater(bill);
      break;
    case 'late': {
      const { order } = bill.due;
      const isCharged = bill.payments.some((one) => one.isCharged);
      if (order && move(bill, { type: 'begin', payment: order }, screensAt(bill, 'choosing'))) goOn(bill);
      else if (move(bill, { type: 'finish', outcome: UNKNOWN }, screensAt(bill, 'waiting'))) goOn(bill);
      else if (isCharged && !bill.end) {
        end(bill, UNKNOWN);
        tell(bill);
        goOn(bill);
      }
      // Whoever is at the doctor for long has not been told yet.
      else if (isToTell(bill)) goOn(bill);
      // From now on only when the person returns.
      else bill.round = now.rounds += 1;
      break;
    }
    case 'answered':
      if (news.record) bill.record = news.record;
      if (news.result) learn(bill, news.payment, news.result);
      break;
    case 'read': {
      if (!bill.end?.isReading) break;
      const { claim, reads, invoice, isTold } = bill.end;
      const isReading = reads < MOST_READS && !isFinal(outcomeOf(claim, news.invoice), news.invoice);
      bill.end = { ...bill.end, isReading, invoice: news.invoice ?? invoice };
      // Money that somebody waits for is news, whoever has asked.
      bill.end.isTold = isTold && !(bill.payments.length && knowsOfMoney(bill));
      tell(bill);
    }
  }
  return { now, todo };
};
