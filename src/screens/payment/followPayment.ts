import type { PackageOrder } from '@/services/types/package';
import type { Invoice, Payment } from '@/services/types/payment';
import type { Begun, Due, DuesState, End, KnownBill } from '@/store/dues';
import { type CheckOut, checkOut, type CheckOutEvent, claimOf, PAID, START, UNKNOWN } from './PaymentCheckOut/checkOut';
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

/** What is to be done about it. */
export type PaymentTask =
  | { to: 'ask'; due: Due; payment: Payment['id'] }
  | { to: 'read'; due: Due }
  | { to: 'wait'; ms: number; then: PaymentNews }
  | { to: 'tell'; due: Due; outcome: Outcome; invoice?: Invoice };

const EVERY_MS = 3000;
const ORDER_EVERY_MS = 4500;
/** The hospital needs a moment to enter a payment and to write its receipt. */
const MOST_READS = 4;

/** What may be missing, and how long it is waited for. */
const LIMITS_MS = {
  /** A page that never finishes loading, or that a browser lets no script into, says nothing. */
  page: 12_000,
  /** After the last page the payment's own record is asked first; it tells more than the invoice. */
  record: 5000,
  /** A bank that charges a card without a page takes seconds. */
  charge: 60_000,
  /** So long somebody may still pay a saved code that stands on no screen any more. */
  money: 15 * 60_000,
};

/** Somebody has claimed how it has ended. The bill is read before anybody is told; an order is its own record. */
const endOf = ({ due }: KnownBill, claim: Claim): End => ({ claim, reads: 0, isReading: !due.order });

const keptEnd = (bill: KnownBill): End | undefined => {
  const { end } = bill;
  if (end?.isTold) return { ...end, invoice: undefined };
  return end?.claim.isConfirmed ? endOf(bill, end.claim) : undefined;
};

/** What the phone remembers, in case the app ends. */
export const keptOf = ({ bills }: DuesState): KeptBill[] =>
  bills
    .map((bill) => {
      const { due, payments, paid, at, cart } = bill;
      // The hospital's name is enough: its record of the patient belongs nowhere else.
      const account = due.account && { ...due.account, patient: undefined };
      return { due: { ...due, account }, payments, paid, at, cart, end: keptEnd(bill) };
    })
    .filter(({ payments, paid, cart, end }) => payments.length || paid.length || cart || (end && !end.isTold));

/** The screens on which it is still being paid. */
const openOf = ({ screens }: KnownBill) => Object.values(screens).filter(({ outcome }) => !outcome);

const knowsOfMoney = ({ end }: KnownBill): boolean => !!end && hasMoney(outcomeOf(end.claim, end.invoice));

/** The payments to ask about. The list of methods is no time for that, nor is a page that has not come. */
const askedOf = (bill: KnownBill) => {
  const open = openOf(bill);
  const isPaused = !!open.length && open.every(({ step }) => step === 'choosing');
  return isPaused || knowsOfMoney(bill) ? [] : bill.payments.map(({ id }) => id).filter((id) => id !== undefined);
};

/** Whoever has such a screen open reads it there. */
const isToTell = ({ end, screens }: KnownBill): boolean =>
  !!end && !end.isReading && !end.isTold && !Object.keys(screens).length;

const missingOf = (bill: KnownBill): keyof typeof LIMITS_MS | undefined => {
  const open = openOf(bill);
  const waiting = open.filter(({ step }) => step === 'waiting');
  if (bill.due.order && open.some(({ step }) => step === 'choosing')) return 'page';
  if (waiting.length) return waiting.some(({ page }) => page) ? 'record' : 'charge';
  // Whoever is still paying has all the time.
  if (open.length || !bill.payments.length || knowsOfMoney(bill)) return undefined;
  return !bill.end && bill.payments.some(({ isCharged }) => isCharged) ? 'charge' : 'money';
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

  /** Whoever sees it on no screen hears of it wherever he or she is: if not now, at the next look. */
  const tell = (bill: KnownBill) => {
    if (!bill.end || !isToTell(bill)) return;
    const { claim, invoice } = bill.end;
    todo.push({ to: 'tell', due: bill.due, outcome: outcomeOf(claim, invoice), invoice });
  };
  const look = (bill: KnownBill) => {
    const { due } = bill;
    for (const payment of askedOf(bill)) todo.push({ to: 'ask', due, payment });
    if (bill.end?.isReading && bill.end.reads < MOST_READS) {
      bill.end = { ...bill.end, reads: bill.end.reads + 1 };
      todo.push({ to: 'read', due });
    }
    tell(bill);
  };
  const lookLater = (bill: KnownBill) => {
    const { due, round } = bill;
    if (!askedOf(bill).length && !bill.end?.isReading && !isToTell(bill)) return;
    todo.push({ to: 'wait', ms: due.order ? ORDER_EVERY_MS : EVERY_MS, then: { what: 'due', id: due.id, round } });
  };

  const beginRound = (bill: KnownBill) => (bill.round = now.rounds += 1);
  /** Begins to wait for what is missing now. */
  const goOn = (bill: KnownBill) => {
    const round = beginRound(bill);
    lookLater(bill);
    const missing = missingOf(bill);
    if (missing) todo.push({ to: 'wait', ms: LIMITS_MS[missing], then: { what: 'late', id: bill.due.id, round } });
  };

  /** Each screen decides what it means there. */
  const move = (bill: KnownBill, screen: string, event: CheckOutEvent) => {
    const shown = bill.screens[screen];
    const state = shown && checkOut(shown, event);
    if (state === shown) return;
    const { outcome, payment, step } = state;
    bill.screens = { ...bill.screens, [screen]: state };
    // That nobody knows yet is told once.
    if (outcome && (outcome.isConfirmed || !bill.end?.isTold)) bill.end = endOf(bill, outcome);
    if (step !== 'waiting') return;
    bill.payments = bill.payments.map((one) => (one.id === payment?.id ? { ...one, isCharged: true } : one));
  };
  const moveAll = (bill: KnownBill, event: CheckOutEvent, step?: CheckOut['step']) => {
    for (const [screen, shown] of Object.entries(bill.screens)) {
      if (!step || shown.step === step) move(bill, screen, event);
    }
  };

  const learn = (bill: KnownBill, id: Payment['id'], result: PaymentResult) => {
    const payment = bill.payments.find((one) => one.id === id);
    if (!payment || knowsOfMoney(bill)) return;
    moveAll(bill, { type: 'learn', id, result });
    const hasFailed = result !== 'paid';
    // It may not be valid before the person has confirmed it.
    if (hasFailed && openOf(bill).some((one) => one.payment?.id === id)) return;
    // That a code has run out is no news to somebody who has turned away from it.
    if (!hasFailed || payment.isCharged) bill.end = endOf(bill, claimOf(result));
    if (hasFailed) bill.payments = bill.payments.filter((one) => one.id !== id);
    tell(bill);
    goOn(bill);
  };

  const stopWaiting = (bill: KnownBill) => {
    const { order } = bill.due;
    const missing = missingOf(bill);
    // The person may be paying there all the same.
    if (order && missing === 'page') moveAll(bill, { type: 'begin', payment: order }, 'choosing');
    else if (missing === 'record' || missing === 'charge') {
      moveAll(bill, { type: 'finish', outcome: UNKNOWN }, 'waiting');
      bill.end ??= endOf(bill, UNKNOWN);
      tell(bill);
    }
    // Whoever is at the doctor for long is still to be told. Else it goes on only when the person returns.
    else if (!isToTell(bill)) return void beginRound(bill);
    goOn(bill);
  };

  if (news.what === 'returned') {
    for (const kept of news.kept ?? []) Object.assign(know(kept.due), kept);
    for (const bill of now.bills) {
      look(bill);
      goOn(bill);
    }
    return { now, todo };
  }

  const bill = 'due' in news ? know(news.due) : find(news.id);
  if (!bill || ('round' in news && news.round !== bill.round)) return { now, todo };
  const { end, payments, screens } = bill;

  switch (news.what) {
    case 'opened':
      // Of earlier payments only money that the person has not heard of counts.
      if (end?.isTold || !knowsOfMoney(bill)) bill.end = undefined;
      bill.screens = { ...screens, [news.screen]: START };
      goOn(bill);
      break;
    case 'moved':
      move(bill, news.screen, news.event);
      // A page may say the same twice.
      if (bill.screens !== screens) goOn(bill);
      break;
    case 'begun':
      // That an earlier one has failed is no news any more.
      if (!knowsOfMoney(bill)) bill.end = undefined;
      // In place of the one without an answer.
      bill.payments = [...payments.filter(({ id }) => id !== undefined && id !== news.payment.id), news.payment];
      bill.at = news.at;
      if (bill.due.order) bill.cart = news.payment.request ?? bill.cart;
      now.bills = [...now.bills.filter((one) => one !== bill), bill];
      goOn(bill);
      break;
    case 'refused':
      bill.payments = payments.filter(({ id }) => id !== news.payment);
      break;
    case 'showing':
      // What the back end has said counts more than a link. Nobody is told twice, or what a link alone says.
      if (!end || end.isTold) bill.end = { ...endOf(bill, news.claim), isTold: end?.isTold || !payments.length };
      // Like a checkout that has ended: nothing more is paid there.
      bill.screens = { ...screens, [news.screen]: { ...START, outcome: news.claim } };
      goOn(bill);
      break;
    case 'seen':
      if (!end || end.isReading) break;
      // Beneath the result, a code may still ask for the money.
      if (knowsOfMoney(bill)) moveAll(bill, { type: 'finish', outcome: PAID });
      bill.end = { ...end, isTold: true };
      // A charge without an answer has been told: the next try is for the person to decide.
      bill.payments = bill.payments.filter(({ id }) => id !== undefined);
      if (!knowsOfMoney(bill)) break;
      if (!bill.due.order) bill.paid = [...bill.paid, ...bill.payments];
      bill.payments = [];
      bill.cart = undefined;
      break;
    case 'left':
      bill.screens = Object.fromEntries(Object.entries(screens).filter(([screen]) => screen !== news.screen));
      goOn(bill);
      break;
    case 'due':
      look(bill);
      lookLater(bill);
      break;
    case 'late':
      stopWaiting(bill);
      break;
    case 'answered':
      if (news.record) bill.record = news.record;
      if (news.result) learn(bill, news.payment, news.result);
      break;
    case 'read':
      if (!end?.isReading) break;
      bill.end = {
        ...end,
        isReading: end.reads < MOST_READS && !isFinal(outcomeOf(end.claim, news.invoice), news.invoice),
        invoice: news.invoice ?? end.invoice,
      };
      // Money that somebody waits for is news, whoever has asked.
      if (payments.length && knowsOfMoney(bill)) bill.end.isTold = false;
      tell(bill);
  }
  return { now, todo };
};
