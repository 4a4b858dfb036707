import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { allPatients } from '@/services/ownPatients';
import type { ApiResult, Patient, Profile, User } from '@/services/types/core';
import type { DoctorProfile, DozEdave, QarLogin, QarProfile, SmartNavigation } from '@/services/types/home';
import type { Root } from './root';

type Teleconsultation = Record<string, unknown>;

const initialState = {
  /** Empty until the record has loaded. */
  user: {} as Partial<User>,
  isGuest: false,
  doctorProfile: false as DoctorProfile | false,
  dozEdave: 0 as DozEdave | 0,
  smartNavigation: [] as SmartNavigation[] | false,
  /** When the hospital last said what is open there, and whether somebody has asked since and got no answer. */
  smartNavigationNews: { at: 0, isMissing: false },
  ombrixUser: false as Teleconsultation | false,
  ombrixSiteConfig: false as Teleconsultation | false,
  /** The running visit, as its service has answered. The app itself goes by the slice `visit`. */
  ombrixVisit: false as Teleconsultation | false,
  ombrixSession: false as Teleconsultation | false,
  notificationCount: 0,
  qarUser: {
    contractCompany: true,
    qarAuthToken: '',
    qarUserUuid: '' as QarProfile | '',
    qarUserProfile: {} as Partial<QarProfile>,
    consentStatus: { user: true },
    qarGetMerge: [] as ApiResult<QarLogin[]> | [],
  },
  /** What the build says is not known yet when this code loads; it arrives with the server's configuration. */
  is_vitaroConfig: true,
};

export type UserState = typeof initialState;

const user = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<UserState['user']>) => {
      state.user = payload;
    },
    /** A record that a booking for somebody else has opened. It must not pass for the user's own. */
    addOther: ({ user }, { payload }: PayloadAction<Patient>) => {
      if (!allPatients(user).some(({ id }) => `${id}` === `${payload.id}`))
        user.others = [...(user.others ?? []), payload];
    },
    /** What the server has made of a change. It may accept one without a word: then the record stays as it was. */
    setProfile: (state, { payload }: PayloadAction<Profile | undefined>) => {
      if (payload) state.user.profile = payload;
    },
    /** Answered or put off. */
    endSurvey: ({ user }) => {
      delete user.survey;
    },
    setGuest: (state, { payload }: PayloadAction<boolean>) => {
      state.isGuest = payload;
    },
    setCurrentDoctorProfile: (state, { payload }: PayloadAction<UserState['doctorProfile']>) => {
      state.doctorProfile = payload;
    },
    setDozEdave: (state, { payload }: PayloadAction<UserState['dozEdave']>) => {
      state.dozEdave = payload;
    },
    setSmartNavigation: (state, { payload }: PayloadAction<UserState['smartNavigation']>) => {
      state.smartNavigation = payload;
    },
    setSmartNavigationNews: (state, { payload }: PayloadAction<UserState['smartNavigationNews']>) => {
      state.smartNavigationNews = payload;
    },
    setNotificationCount: (state, { payload }: PayloadAction<number>) => {
      state.notificationCount = payload;
    },
    setOmbrixUser: (state, { payload }: PayloadAction<UserState['ombrixUser']>) => {
      state.ombrixUser = payload;
    },
    setOmbrixSiteConfig: (state, { payload }: PayloadAction<UserState['ombrixSiteConfig']>) => {
      state.ombrixSiteConfig = payload;
    },
    setOmbrixVisit: (state, { payload }: PayloadAction<UserState['ombrixVisit']>) => {
      state.ombrixVisit = payload;
    },
    setOmbrixSession: (state, { payload }: PayloadAction<UserState['ombrixSession']>) => {
      state.ombrixSession = payload;
    },
    setQarUuid: (state, { payload }: PayloadAction<QarProfile | ''>) => {
      state.qarUser.qarUserUuid = payload;
    },
    setQarProfile: (state, { payload }: PayloadAction<Partial<QarProfile>>) => {
      state.qarUser.qarUserProfile = payload;
    },
    setQarUserConsentStatus: (state, { payload }: PayloadAction<boolean>) => {
      state.qarUser.consentStatus.user = payload;
    },
    setQarGetMerge: (state, { payload }: PayloadAction<ApiResult<QarLogin[]> | []>) => {
      state.qarUser.qarGetMerge = payload;
    },
    setIsVitaroConfig: (state, { payload }: PayloadAction<boolean>) => {
      state.is_vitaroConfig = payload;
    },
    resetUser: () => initialState,
  },
});

export const {
  setUser,
  addOther,
  setProfile,
  endSurvey,
  setGuest,
  setCurrentDoctorProfile,
  setDozEdave,
  setSmartNavigation,
  setSmartNavigationNews,
  setNotificationCount,
  setOmbrixUser,
  setOmbrixSiteConfig,
  setOmbrixVisit,
  setOmbrixSession,
  setQarUuid,
  setQarProfile,
  setQarUserConsentStatus,
  setQarGetMerge,
  setIsVitaroConfig,
  resetUser,
} = user.actions;

type RootState = Root<'user', ReturnType<typeof user.reducer>>;

export const userState = (root: RootState): UserState => root.rootReducer.user;

export default user.reducer;
