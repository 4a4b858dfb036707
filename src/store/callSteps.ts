import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HospitalAccount, Localised } from '@/services/types/core';
import type { RootState } from './types';

type Symptom = { id: string | number } & Localised<'name'>;

export interface CallSteps {
  hospital: HospitalAccount | false;
  clinic: string | number | false;
  symptom_1: Symptom | false;
  symptom_2: Symptom | false;
  treatmentType: string | false;
}

const initialState = {
  callSteps: { hospital: false, clinic: false, symptom_1: false, symptom_2: false, treatmentType: false } as CallSteps,
};

const callSteps = createSlice({
  name: 'callSteps',
  initialState,
  reducers: {
    setCallingStep: (state, { payload }: PayloadAction<CallSteps>) => {
      state.callSteps = payload;
    },
    resetCallingStep: () => initialState,
  },
});

export const { setCallingStep, resetCallingStep } = callSteps.actions;

export const callingState = (root: RootState) => root.rootReducer.callingStep.callSteps;

export default callSteps.reducer;
