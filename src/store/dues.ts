import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CheckOut } from '@/screens/payment/PaymentCheckOut/checkOut';
import type { Claim, Outcome } from '@/screens/payment/PaymentResult/outcome';
import type { Id } from '@/services/types/core';
import type { PackageOrder } from '@/services/types/package';
import type { Invoice } from '@/services/types/payment';
import type { PaymentSteps } from './payment';
import type { Root } from './root';

/** The order of a package. It is one payment, paid on the provider's page. */
export interface KnownOrder {
  id: PackageOrder['id'];
  patientId: Id;
  /** The provider's page has opened, and nobody knows whether it has come. */
  isSilent?: boolean;
  /** Somebody has been on that page, and may have paid there. */
  isBegun?: boolean;
  /** As the hospital has it since. */
  record?: PackageOrder;
}

/** By what a person tells one bill from another. The bill itself stays with the flow that pays it. */
export interface Due extends Pick<Invoice, 'id' | 'account' | 'total_net_amt'> {
  /** The family member whose bill it is. */
  member_id?: Id;
}

/** A bill, or what stands in its place for an order. */
export interface KnownBill {
  due: Due;
  order?: KnownOrder;
  /** From the list of methods to an outcome, with all payments that may still bring money. */
  course: CheckOut;
  /** How many checkouts of it are open. */
  checkouts: number;
  /** How those stand that lie beneath the one in front, the lowest first. */
  beneath: CheckOut[];
  /** The result's own screen, which reads the bill until the hospital has entered the money. */
  result?: { claim: Claim; isOpen: boolean; isReading: boolean; reads: number; invoice?: Invoice };
  /** What the person knows of its end. */
  told?: Outcome;
  /** What was to be asked or awaited in an earlier one is out of date. */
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

export const billNamed = (root: RootState, id?: Invoice['id']): KnownBill | undefined =>
  duesState(root).bills.find(({ due }) => due.id === id);

/** A link of the bank names no bill: it is about the last one for which somebody has begun a payment. */
export const dueAtBank = (root: RootState): Due | undefined => {
  const isBegun = ({ course, order, told }: KnownBill) => (order ? order.isBegun : course.payments.length || told);
  const last = duesState(root).bills.findLast(isBegun);
  // The screen of an order tells of that itself.
  return last?.order ? undefined : last?.due;
};

export const dueOf = ({ step_1, member_id }: PaymentSteps): Due | undefined =>
  step_1 ? { id: step_1.id, account: step_1.account, total_net_amt: step_1.total_net_amt, member_id } : undefined;

export default dues.reducer;
