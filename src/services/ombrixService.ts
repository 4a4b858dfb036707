import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import type { UploadProgress } from './apiClient';
import { path } from './path';
import { logIn, platformClient } from './platformClient';
import { tokens } from './tokens';
import type { Appointment } from './types/appointment';
import type { Id } from './types/core';
import type {
  ClinicSession,
  NewVisitBody,
  PlatformClinic,
  PlatformDoctor,
  PlatformHospitals,
  PlatformSymptom,
  SiteConfig,
  UploadedPhoto,
  Visit,
  VisitRoom,
} from './types/teleconsultation';

const { get, post, postForm } = platformClient;

/** The token out of a portal link opens the platform for every later call too. */
const adopt = async (token?: string): Promise<void> => {
  if (token) await tokens.setQAR_Ombrix_Token(token);
};

/** The teleconsultation platform. */
export const ombrixService = {
  GET_CLINIC_BY_ACCOUNT_GROUP: (accountGroupKey = 'sbg') =>
    list(get<PlatformClinic[]>(path`/patient-api/account_groups/${accountGroupKey}/clinics`)),
  GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY: (accountGroupKey: string, query?: QueryValues) =>
    list(get<PlatformDoctor[]>(path`/patient-api/account_groups/${accountGroupKey}/doctors` + parseQueryString(query))),
  GET_DOCTORS_LIST: (clinicId: Id, params?: QueryValues) =>
    list(get<PlatformDoctor[]>(path`/patient-api/clinics/${clinicId}/doctors`, params)),
  GET_ACCOUNT_GROUP_HOSPITAL: (accountGroupKey: string, query?: { latitude: number; longitude: number }) =>
    record(get<PlatformHospitals>(path`/patient-api/account_groups/${accountGroupKey}` + parseQueryString(query))),

  /** Answers the platform's token beside the data; whoever calls keeps it. */
  POST_ACCOUNT_LOGIN: logIn,
  GET_ACCOUNT_SITE_SETTING: (accountId: Id) => record(get<SiteConfig>(path`/patient-api/accounts/${accountId}/config`)),

  POST_CLINICS_SESSION: (clinicId: Id, body: { password_hash: string }) =>
    record(post<ClinicSession>(path`/patient-api/clinics/${clinicId}/sessions`, body)),
  POST_NEW_VISIT: (clinicId: Id, body: NewVisitBody) =>
    record(post<Visit>(path`/patient-api/clinics/${clinicId}/visits`, body)),
  GET_VISIT_DETAIL: (visitId: Id) => record(get<Visit>(path`/patient-api/visits/${visitId}`)),
  GET_VISIT_CURRENT_ROOM: (visitId: Id) =>
    record(get<VisitRoom>(path`/patient-api/visits/${visitId}/visitrooms/current`)),

  GET_SYMPTOM_LIST: () => list(get<PlatformSymptom[]>('/patient-api/symptoms')),
  GET_CLINICS_LIST_BY_SYMPTOM_ID: (symptomId: Id) =>
    list(get<PlatformClinic[]>(path`/patient-api/symptoms/${symptomId}/clinics`)),
  /** One part for each picture: "photo_files[0]", "photo_files[1]" and so on. */
  POST_TEMP_PHOTOS: (form: FormData, onUploadProgress?: UploadProgress) =>
    list(postForm<UploadedPhoto[]>('/patient-api/photos', form, onUploadProgress)),

  GET_CLINICS_LIST_BY_ACCOUNT_KEY: async (
    accountKey: Id,
    query?: QueryValues,
    _authKey?: string,
    authToken?: string,
  ) => {
    await adopt(authToken);
    return list(get<PlatformClinic[]>(path`/patient-api/accounts/${accountKey}/clinics` + parseQueryString(query)));
  },
  GET_MY_UPCOMMING_APPOINTMENT: async (_authKey?: string, authToken?: string) => {
    await adopt(authToken);
    return list(get<Appointment[]>('/patient-api/patients/me/appointments'));
  },
};
