import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Root } from './root';

const initialState = {
  /** Begun inside the app, by somebody who is identified, … */
  isSyncHospital: false,
  /** … or who has yet to say who he or she is. */
  isSyncID: false,
  /** Begun by a booking, which goes on with the record. */
  is_validate_appointment: false,
};

/** What the link to a hospital's record is for. The screens are those of the sign-in. */
const hospitalLink = createSlice({
  name: 'hospitalLink',
  initialState,
  reducers: {
    setSyncID: (state, { payload }: PayloadAction<boolean>) => {
      state.isSyncID = payload;
    },
    setSyncHospital: (state, { payload }: PayloadAction<boolean>) => {
      state.isSyncHospital = payload;
    },
    setValidateAppointment: (state, { payload }: PayloadAction<boolean>) => {
      state.is_validate_appointment = payload;
    },
    endHospitalLink: () => initialState,
  },
});

export const { setSyncID, setSyncHospital, setValidateAppointment, endHospitalLink } = hospitalLink.actions;

type RootState = Root<'hospitalLink', ReturnType<typeof hospitalLink.reducer>>;

export const linkState = (root: RootState) => root.rootReducer.hospitalLink;

export default hospitalLink.reducer;
