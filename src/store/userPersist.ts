import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Patient } from '@/services/types/core';

export interface UserPersistState {
  /** The text of the record's flag. "false" is a recorded answer too; only absence means none. */
  userHapPin?: string;
  current_patient_id?: Patient['id'] | false;
  announcementTimeStamp?: string;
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
    resetUserPersist: () => initialState,
  },
});

export const { setUserHasPin, setCurrentPatientId, setAnnouncementTimeStamp, resetUserPersist } = userPersist.actions;

type RootState = { persisted: { userPersist: UserPersistState } };

export const getPersisrUser = (root: RootState): UserPersistState => root.persisted.userPersist;
export const getCurrentPatientId = getPersisrUser;
export const getUserHasPin = (root: RootState) => getPersisrUser(root).userHapPin;

export default userPersist.reducer;
