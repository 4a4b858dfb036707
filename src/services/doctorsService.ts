/*
 * Reads doctors, their date and time tables and suggested doctors or clinics, and stores the
 * user's like on a doctor. Single answers pass through record and arrays through list. The like is
 * the one write here; it goes through doOnce and is checked by reading the doctor again with
 * GET_DOCTOR_BY_ID.
 */
import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isLiked } from './doOnce';
import { path } from './path';
import type { Clinic, DateTable, Doctor, TimeTable } from './types/appointment';
import type { Id } from './types/core';

export const doctorsService = {
  GET_DOCTOR_BY_ID: (doctorId: Id) => record(apiClient.get<Doctor>(path`/user-api/doctors/${doctorId}`)),
  // The key holds whether the doctor is liked, not when. Liking doctor 7 at two different times
  // gives the same key, ["doctor",7,true], so a retry after a lost answer is recognised; removing
  // the like gives false and is a separate deed. The look compares in the same way and ignores the
  // exact time.
  UPDATE_MY_DOCTOR_BY_ID: (doctorId: Id, { like_at }: { like_at: string | null }) =>
    doOnce<Doctor | undefined>({
      of: ['doctor', doctorId, !!like_at],
      // The body still carries the exact like_at, or null to take the like away.
      send: () => apiClient.patch<Doctor>(path`/user-api/doctors/${doctorId}/users/me`, { like_at }),
      look: isLiked(() => doctorsService.GET_DOCTOR_BY_ID(doctorId), like_at),
    }),

  GET_DOCTOR_DATETABLE_BY_DOCTOR_ID: (doctorId: Id, query?: { begin_date?: string }) =>
    record(apiClient.get<DateTable>(path`/user-api/doctors/${doctorId}/datetables` + parseQueryString(query))),
  GET_DOCTOR_NOT_SPECIFIED_DATETABLE_BY_CLINIC_ID: (clinicId: Id, query?: QueryValues) =>
    record(apiClient.get<DateTable>(path`/user-api/clinics/${clinicId}/doctor/datetables` + parseQueryString(query))),

  GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID: (doctorId: Id, date: string) =>
    record(apiClient.get<TimeTable>(path`/user-api/doctors/${doctorId}/timetables/${date}`)),
  // The date is a path segment, while force goes into the query.
  GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY: (accountKey: string, date: string, force?: boolean) =>
    record(
      apiClient.get<TimeTable>(
        path`/user-api/accounts/${accountKey}/sso_doctor/timetables/${date}` + parseQueryString({ force }),
      ),
    ),
  GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_ACCOUNT_KEY: (accountKey: string, date: string, force?: boolean) =>
    record(
      apiClient.get<TimeTable>(
        path`/user-api/accounts/${accountKey}/doctor/timetables/${date}` + parseQueryString({ force }),
      ),
    ),
  GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID: (clinicId: Id, date: string, force?: boolean) =>
    record(
      apiClient.get<TimeTable>(
        path`/user-api/clinics/${clinicId}/doctor/timetables/${date}` + parseQueryString({ force }),
      ),
    ),

  GET_RECOMMEND_DOCTOR_BY_ACCOUNT_KEY: (accountKey: string) =>
    list(apiClient.get<Doctor[]>(path`/user-api/accounts/${accountKey}/recommend_doctor`)),
  // The count of 3, the offset and force are fixed in the URL, so callers cannot page or ask for
  // more.
  GET_PATIENT_DOCTOR_TOP_RANK: (patientId: Id) =>
    list(apiClient.get<Doctor[]>(path`/user-api/patients/${patientId}/doctors/top/3?offset=0&force=true`)),
  GET_PATIENT_CLINIC_TOP_RANK: (patientId: Id) =>
    list(apiClient.get<Clinic[]>(path`/user-api/patients/${patientId}/clinics/top/3?offset=0&force=true`)),
};
