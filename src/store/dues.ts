import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CheckOut } from '@/screens/payment/PaymentCheckOut/checkOut';
import type { Claim } from '@/screens/payment/PaymentResult/outcome';
import type { Id } from '@/services/types/core';
import type { PackageOrder } from '@/services/types/package';
import type { Invoice, Payment } from '@/services/types/payment';
import type { PaymentSteps } from './payment';
import type { Root } from './root';

/** By what a person tells one bill from another. The bill itself stays with the flow that pays it. */
export interface Due extends Pick<Invoice, 'id' | 'account' | 'total_net_amt'> {
  /** The family member whose bill it is. */
  member_id?: Id;
  /** An order of a package stands in place of a bill. It is one payment, made on the provider's page. */
  order?: { id: PackageOrder['id']; patientId: Id };
}

/** May still bring money: a saved code can be paid long after the person has turned away from it. */
export interface Begun {
  /** Absent while no answer has come. */
  id?: Payment['id'];
  /** What was asked for, without the card. */
  request?: string;
  /** The person has done his or her part, and waits for word. */
  isCharged?: boolean;
}

/** How it has ended, as somebody claims. The hospital's own record of the bill has the last word. */
export interface End {
  claim: Claim;
  /** How often the bill has been read since, and whether that goes on. */
  reads: number;
  isReading: boolean;
  invoice?: Invoice;
  /** The person knows, or there is nothing to tell: a link alone has claimed it. */
  isTold?: boolean;
}

export interface KnownBill {
  due: Due;
  payments: Begun[];
  /** One of these has brought the money, as the person knows: the hospital's books may go on asking for it. */
  paid: Begun[];
  /** When the last one was begun. The bill for which that was the latest stands last. */
  at?: number;
  /** The open screens on which it is paid, and those that show how it has ended. */
  screens: Record<string, CheckOut>;
  end?: End;
  /** What has become this order. Until it is paid, the same cart makes no second one. */
  cart?: string;
  /** The order as the hospital has it since. */
  record?: PackageOrder;
  /** What was to be done in an earlier one is out of date. */
  round: number;
}

export const NO_DUES = { bills: [] as KnownBill[], rounds: 0 };

export type DuesState = typeof NO_DUES;

/** What is known of money that is on its way. Only its own course changes it, whole. */
const dues = createSlice({
  name: 'dues',
  initialState: NO_DUES,
  reducers: {
    setDues: (_, { payload }: PayloadAction<DuesState>) => payload,
  },
});

export const { setDues } = dues.actions;

type RootState = Root<'dues', DuesState>;

export const duesState = (root: RootState): DuesState => root.rootReducer.dues;

export const billNamed = (root: RootState, id?: Due['id']): KnownBill | undefined =>
  duesState(root).bills.find(({ due }) => due.id === id);

/** For so long nobody knows how a charge without an answer has ended. After that, the hospital's record counts. */
const LOST_MS = 15 * 60_000;

/** The person has sent money that the hospital's books may not show yet. A code that nobody has paid is none. */
export const isBeingPaid = (root: RootState, id?: Due['id']): boolean => {
  const { end, payments, paid, at = 0 } = billNamed(root, id) ?? {};
  // A bill says the same as the last word on it: that may be that nobody knows.
  if (end?.claim.is_success === 'false') return false;
  if (end && (end.claim.is_success || Date.now() - at < LOST_MS)) return true;
  return !!payments?.some(({ isCharged }) => isCharged) || !!paid?.length;
};

/** A link of the bank names no bill: it is about the last one for which somebody has begun a payment. */
export const dueAtBank = (root: RootState): Due | undefined => {
  const last = duesState(root).bills.findLast(({ at }) => at);
  // The screen of an order tells of that itself.
  return last?.due.order ? undefined : last?.due;
};

/** Whether this screen is the one on which that bill is paid, or shows how it has ended. */
export const isAtBank = (root: RootState, screen = ''): boolean =>
  !!billNamed(root, dueAtBank(root)?.id)?.screens[screen];

/** What the cart has become already. */
export const orderOfCart = (root: RootState, cart: string): PackageOrder['id'] | undefined =>
  duesState(root).bills.findLast((bill) => bill.cart === cart)?.due.order?.id;

export const dueOf = ({ step_1, member_id }: PaymentSteps): Due | undefined =>
  step_1 ? { id: step_1.id, account: step_1.account, total_net_amt: step_1.total_net_amt, member_id } : undefined;

export default dues.reducer;
