import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { AnnualReport, Checkup, CheckupDetail, CheckupXray, LabGroups, XrayResult } from './types/health';

const checkup = (patientId: Id, checkupNo: Id) => path`/user-api/patients/${patientId}/checkups/${checkupNo}`;

export const MyHealthService = {
  PATIENTS_ME_CHECK_UPS: (query?: QueryValues) =>
    list(apiClient.get<Checkup[]>(`/user-api/users/me/checkups${parseQueryString(query)}`)),
  MEMBER_PATIENTS_CHECK_UPS: (patientId: Id, params?: QueryValues) =>
    list(apiClient.get<Checkup[]>(path`/user-api/patients/${patientId}/checkups`, params)),
  CHECKUPS: () => list(apiClient.get<Checkup[]>('/user-api/users/me/checkups')),

  CHECK_UP_REPORT_DOCTOR_VITAL_SIGNS: (patientId: Id, checkupNo: Id, params?: QueryValues) =>
    record(apiClient.get<CheckupDetail>(checkup(patientId, checkupNo), params)),
  CHECK_UP_REPORT_LABS: (patientId: Id, checkupNo: Id, params?: QueryValues) =>
    record(apiClient.get<LabGroups>(`${checkup(patientId, checkupNo)}/labs`, params)),
  CHECK_UP_REPORT_XRAY: (patientId: Id, checkupNo: Id, params?: QueryValues) =>
    list(apiClient.get<CheckupXray[]>(`${checkup(patientId, checkupNo)}/xrays`, params)),
  CHECK_UP_REPORT_CHECK_LIST: (patientId: Id, params?: QueryValues) =>
    apiClient.get(path`/user-api/patients/${patientId}/checklist`, params),
  CHECK_UP_REPORT: () => list(apiClient.get<AnnualReport[]>('/user-api/users/me/checkup_reports')),

  GET_XRAY_BY_PATIENT_ID: (patientId: Id, params?: QueryValues) =>
    list(apiClient.get<XrayResult[]>(path`/user-api/patients/${patientId}/xrays`, params)),
  /** The addresses of a study's images, in the order in which to show them. */
  GET_IMAGE_BY_ACCESSION_NO: (patientId: Id, accessionNo: Id, params?: QueryValues) =>
    list(apiClient.get<string[]>(path`/user-api/patients/${patientId}/xrays/${accessionNo}/images`, params)),
};
