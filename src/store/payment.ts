import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '@/services/types/core';
import type { Invoice } from '@/services/types/payment';
import type { Root } from './root';

/** The invoice that is being paid, or whose receipt is asked for, and what the person has chosen on the way. */
export interface PaymentSteps {
  step_1: Invoice | false;
  step_2: { dozEdave?: boolean; language?: string; remarks?: string } | false;
  step_3?: false;
  /** The family member whose invoice it is. */
  member_id?: Id;
}

const initialState = { paymentSteps: { step_1: false, step_2: false, step_3: false } as PaymentSteps };

const payment = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setPayment: (state, { payload }: PayloadAction<PaymentSteps>) => {
      state.paymentSteps = payload;
    },
    resetPayment: () => initialState,
  },
});

export const { setPayment, resetPayment } = payment.actions;

type RootState = Root<'payment', ReturnType<typeof payment.reducer>>;

export const paymentState = (root: RootState) => root.rootReducer.payment.paymentSteps;

export default payment.reducer;
