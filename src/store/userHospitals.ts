import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HospitalAccount } from '@/services/types/core';
import type { Root } from './root';

const initialState = {
  hospitalList: [] as HospitalAccount[],
  currentHospital: '' as HospitalAccount | '',
};

const userHospitals = createSlice({
  name: 'userHospitals',
  initialState,
  reducers: {
    setHospitalList: (state, { payload }: PayloadAction<HospitalAccount[]>) => {
      state.hospitalList = payload;
    },
    setCurrentHospital: (state, { payload }: PayloadAction<HospitalAccount | ''>) => {
      state.currentHospital = payload;
    },
    resetCurrentHospital: () => initialState,
  },
});

export const { setHospitalList, setCurrentHospital, resetCurrentHospital } = userHospitals.actions;

type RootState = Root<'userHospitals', ReturnType<typeof userHospitals.reducer>>;

export const selectCurrentHospital = (root: RootState) => root.rootReducer.userHospitals.currentHospital;
export const allHospital = (root: RootState) => root.rootReducer.userHospitals.hospitalList;

export default userHospitals.reducer;
