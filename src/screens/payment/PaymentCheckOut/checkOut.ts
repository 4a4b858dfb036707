import { methodOf } from '@/constants/paymentMethods';
import type { Payment, PaymentOption } from '@/services/types/payment';
import type { Claim } from '../PaymentResult/outcome';
import type { PaymentResult } from './result';

export interface CheckOut {
  /**
   * choosing: the list of methods.
   * entering: the card form or the bank's card page. Nothing has been charged.
   * paying: the code to scan, or the page on which the person confirms.
   * waiting: nothing is left to do for the person. The bank has the card, or its last page has come.
   */
  step: 'choosing' | 'entering' | 'paying' | 'waiting';
  option?: PaymentOption;
  /** The web page in sight. */
  page?: string;
  /** The payment in sight. */
  payment?: Payment;
  /** Set once. The screen then makes room for the result. */
  outcome?: Claim;
}

export type CheckOutEvent =
  | { type: 'choose'; option: PaymentOption }
  | { type: 'enter'; page?: string }
  | { type: 'begin'; payment: Payment }
  /** The page in sight is the last one. */
  | { type: 'end' }
  | { type: 'learn'; id: Payment['id']; result: PaymentResult }
  | { type: 'finish'; outcome: Claim }
  | { type: 'back' };

export const START: CheckOut = { step: 'choosing' };

export const PAID: Claim = { is_success: 'true', isConfirmed: true };
export const FAILED: Claim = { is_success: 'false', isConfirmed: true };
/** The money may have gone. Only the bill itself can tell. */
export const UNKNOWN: Claim = { is_success: '' };

/** What the hospital says of a payment is believed. */
export const claimOf = (result: PaymentResult): Claim =>
  result === 'paid' ? PAID : { ...FAILED, is_expired: result === 'expired' };

const begin = (state: CheckOut, payment: Payment): CheckOut => {
  const way = methodOf(state.option?.key)?.way;
  const begun: CheckOut = { ...state, step: 'paying', page: payment.redirect_url || undefined, payment };
  if (begun.page || (way !== 'card form' && way !== 'card page')) return begun;
  if (payment.invoice?.status?.key === 'paid') return { ...begun, outcome: PAID };
  // The form can wait for the outcome; the bank's page would take the card once more.
  return way === 'card form' ? { ...begun, step: 'waiting' } : { ...begun, outcome: UNKNOWN };
};

const learn = (state: CheckOut, id: Payment['id'], result: PaymentResult): CheckOut => {
  if (result === 'paid') return { ...state, outcome: claimOf(result) };
  // What the person has turned away from may fail unnoticed.
  if (id !== state.payment?.id) return state;
  // These are confirmed on a page that tells its own end. Before that, the payment may not be valid yet.
  const way = methodOf(state.option?.key)?.way;
  if (state.step !== 'waiting' && (way === 'page' || way === 'card page')) return state;
  return { ...state, outcome: claimOf(result) };
};

const back = (state: CheckOut): CheckOut => {
  // Among the ways to pay, the person might pay once more.
  if (state.step === 'waiting') return { ...state, outcome: UNKNOWN };
  const isAtIssuer = state.step === 'paying' && methodOf(state.option?.key)?.way === 'card form';
  return { ...state, step: isAtIssuer ? 'entering' : 'choosing', page: undefined, payment: undefined };
};

/** The way of one bill from the list of methods to an outcome. */
export const checkOut = (state: CheckOut, event: CheckOutEvent): CheckOut => {
  if (state.outcome) return state;
  switch (event.type) {
    case 'choose':
      return { ...state, option: event.option };
    case 'enter':
      return { ...state, step: 'entering', page: event.page, payment: undefined };
    case 'begin':
      return begin(state, event.payment);
    case 'end':
      return state.page && state.step !== 'waiting' ? { ...state, step: 'waiting' } : state;
    case 'learn':
      return learn(state, event.id, event.result);
    case 'finish':
      return { ...state, outcome: event.outcome };
    case 'back':
      return back(state);
  }
};
