import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Appointment } from '@/services/types/appointment';
import type { Root } from './root';

const initialState = { myAppointment: false as Appointment[] | false, isForce: false };

/** What the lists of appointments must know, in whichever flow one has changed. */
const appointmentNews = createSlice({
  name: 'appointmentNews',
  initialState,
  reducers: {
    setMyAppointment: (state, { payload }: PayloadAction<Appointment[] | false>) => {
      state.myAppointment = payload;
    },
    setIsForceAppointment: (state, { payload }: PayloadAction<boolean>) => {
      state.isForce = payload;
    },
    resetAppointmentNews: () => initialState,
  },
});

export const { setMyAppointment, setIsForceAppointment, resetAppointmentNews } = appointmentNews.actions;

type RootState = Root<'appointmentNews', ReturnType<typeof appointmentNews.reducer>>;

export const getForceAppointment = (root: RootState) => root.rootReducer.appointmentNews.isForce;

export default appointmentNews.reducer;
