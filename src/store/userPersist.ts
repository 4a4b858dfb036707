import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Patient } from '@/services/types/core';

const MOST_WRONG_PINS = 3;

export interface UserPersistState {
  /** The text of the record's flag. "false" is a recorded answer too; only absence means none. */
  userHapPin?: string;
  current_patient_id?: Patient['id'] | false;
  announcementTimeStamp?: string;
  /** Since the last right one, wherever they were entered and however often the app has started meanwhile. */
  wrongPins?: number;
}

const initialState: UserPersistState = {
  userHapPin: undefined,
  current_patient_id: false,
  announcementTimeStamp: '',
};

const userPersist = createSlice({
  name: 'userPersist',
  initialState,
  reducers: {
    setUserHasPin: (state, { payload }: PayloadAction<string | undefined>) => {
      state.userHapPin = payload;
    },
    setCurrentPatientId: (state, { payload }: PayloadAction<Patient['id']>) => {
      state.current_patient_id = payload;
    },
    setAnnouncementTimeStamp: (state, { payload }: PayloadAction<string>) => {
      state.announcementTimeStamp = payload;
    },
    setWrongPins: (state, { payload }: PayloadAction<number>) => {
      state.wrongPins = payload;
    },
    resetUserPersist: () => initialState,
  },
});

export const { setUserHasPin, setCurrentPatientId, setAnnouncementTimeStamp, setWrongPins, resetUserPersist } =
  userPersist.actions;

type RootState = { persisted: { userPersist: UserPersistState } };

export const getPersisrUser = (root: RootState): UserPersistState => root.persisted.userPersist;
export const getCurrentPatientId = getPersisrUser;
export const getUserHasPin = (root: RootState) => getPersisrUser(root).userHapPin;
export const getWrongPins = (root: RootState) => getPersisrUser(root).wrongPins ?? 0;
/** Nobody may try once more: the person signs in anew. */
export const isPinSpent = (root: RootState) => getWrongPins(root) >= MOST_WRONG_PINS;

export default userPersist.reducer;
