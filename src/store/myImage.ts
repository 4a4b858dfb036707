import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '@/services/types/core';
import type { Root } from './root';

/** The request flow and the results flow keep different things in the same steps. */
export interface MyImageSteps {
  step_1?: unknown;
  step_2?: unknown;
  step_3?: unknown;
  memberId?: Id;
}

export interface ImageRequestRecord {
  id?: Id;
  type?: string;
  item_code?: string | null;
  created_at?: string | null;
  allocate_at?: string | null;
  pickup_at?: string | null;
  success_at?: string | null;
  fail_at?: string | null;
  cancelled_at?: string | null;
  cancel_reason?: string | null;
}

const initialState = {
  steps: { step_1: '', step_2: '', step_3: '' } as MyImageSteps,
  currentTracking: false as ImageRequestRecord | false,
};

const myImage = createSlice({
  name: 'myImage',
  initialState,
  reducers: {
    setMyImageStep: (state, { payload }: PayloadAction<MyImageSteps>) => {
      state.steps = payload;
    },
    setMyImageTracking: (state, { payload }: PayloadAction<ImageRequestRecord | false>) => {
      state.currentTracking = payload;
    },
    resetImageStep: () => initialState,
  },
});

export const { setMyImageStep, setMyImageTracking, resetImageStep } = myImage.actions;

type RootState = Root<'myImage', ReturnType<typeof myImage.reducer>>;

export const getMyImageStep = (root: RootState) => root.rootReducer.myImage.steps;
export const getMyImageTracking = (root: RootState) => root.rootReducer.myImage.currentTracking;

export default myImage.reducer;
