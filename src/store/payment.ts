import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HospitalAccount } from '@/services/types/core';
import type { RootState } from './types';

export interface PaymentSteps {
  step_1:
    | {
        id: string | number;
        account?: HospitalAccount;
        account_key?: string;
        total_net_amt?: number;
        [field: string]: unknown;
      }
    | false;
  step_2: { dozEdave?: unknown; language?: string; remarks?: string } | false;
  member_id?: string | number;
}

const initialState = { paymentSteps: { step_1: false, step_2: false } as PaymentSteps };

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

export const paymentState = (root: RootState) => root.rootReducer.payment.paymentSteps;

export default payment.reducer;
