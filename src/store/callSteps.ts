import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '@/services/types/core';
import type { PlatformHospital, PlatformSymptom } from '@/services/types/teleconsultation';
import type { Root } from './root';

export interface CallSteps {
  hospital: PlatformHospital | false;
  clinic: Id | false;
  symptom_1: PlatformSymptom | false;
  symptom_2: PlatformSymptom | false;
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

type RootState = Root<'callingStep', ReturnType<typeof callSteps.reducer>>;

export const callingState = (root: RootState) => root.rootReducer.callingStep.callSteps;

export default callSteps.reducer;
