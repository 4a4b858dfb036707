import type { Clinic, DateTable, Doctor, SymptomGroup, TimeTable } from '@/services/types/appointment';
import type { HospitalContact } from '@/services/types/home';
import { accountByKey } from '../accounts';
import { CLINIC, clinics as all, clinicsOf, doctors } from '../data/clinics';
import { contactOf } from '../data/contacts';
import { hospitals } from '../data/hospitals';
import { clinicsFor, symptomGroups } from '../data/symptoms';
import {
  clinicsWeek,
  dateTableOf,
  doctorsWeek,
  socialSecurityWeek,
  timeTableOf,
  type Schedule,
} from '../data/timetables';
import { found, holds, ok, paged, type Routes } from '../routes';
import type { HospitalRecord } from '../world';
import { mark, withMark } from './content';
import { ownRecord } from './patients';

const dateTable = (week: Schedule, begin?: string) => ok<DateTable>(dateTableOf(week, begin));
const timeTable = (week: Schedule, date: string) => ok<TimeTable>(timeTableOf(week, date));

/** Where a patient has been most often in the past year: clinics of the record's hospital, the first most often. */
const USUAL_CLINICS: Record<HospitalRecord['id'], number[]> = {
  9001: [CLINIC.heart, CLINIC.internal, CLINIC.dental],
  9002: [CLINIC.skin],
  9011: [CLINIC.rehabilitation, CLINIC.digestion, CLINIC.eye],
  9031: [CLINIC.women, CLINIC.children],
};

const clinicOf = (id: string) =>
  found(
    all.find((clinic) => String(clinic.id) === id),
    'CLINIC_NOT_FOUND',
  );
const doctorOf = (id: string) =>
  found(
    doctors.find((doctor) => String(doctor.id) === id),
    'DOCTOR_NOT_FOUND',
  );

export const clinics: Routes = {
  'GET /user-api/accounts/{accountKey}/clinics': ({ params, query }) =>
    paged<Clinic>(
      clinicsOf(accountByKey(params.accountKey).key).filter(
        ({ name_th, name_en, is_company_checkup }) =>
          holds(query.keyword, name_th, name_en) && (query.is_company_checkup !== 'true' || is_company_checkup),
      ),
      { per_page: '50', ...query },
    ),
  'GET /user-api/clinics/{clinicId}': ({ params }) => ok<Clinic>(clinicOf(params.clinicId)),
  'GET /user-api/clinics/{clinicId}/doctors': (call) =>
    paged<Doctor>(
      clinicOf(call.params.clinicId)
        .doctors.filter(({ name_th, name_en }) => holds(call.query.keyword, name_th, name_en))
        .map((doctor) => withMark(call, 'doctor', doctor)),
      call.query,
    ),
  'GET /user-api/symptom_groups': ({ query }) =>
    paged<SymptomGroup>(
      symptomGroups.filter(({ name_th, name_en }) => holds(query.keyword, name_th, name_en)),
      query,
    ),
  'GET /user-api/symptoms/{symptomId}/clinics': ({ params, query }) => {
    const places = found(clinicsFor(params.symptomId), 'SYMPTOM_NOT_FOUND');
    const here = query.account_keys?.split(',') ?? hospitals.map(({ key }) => key);
    return paged<Clinic>(
      here
        .flatMap((key) => places.map((place) => clinicsOf(key)[place]))
        .filter((clinic) => clinic && holds(query.keyword, clinic.name_th, clinic.name_en)),
      query,
    );
  },

  'GET /user-api/doctors/{doctorId}': (call) => ok<Doctor>(withMark(call, 'doctor', doctorOf(call.params.doctorId))),
  'PATCH /user-api/doctors/{doctorId}/users/me': ({ world, person, params, body }) => {
    const doctor = doctorOf(params.doctorId);
    return ok<Doctor>({ ...doctor, me: { like_at: mark(world, person, 'doctor', doctor.id, body.like_at) } });
  },
  'GET /user-api/accounts/{accountKey}/recommend_doctor': ({ params }) =>
    ok<Doctor[]>(
      clinicsOf(accountByKey(params.accountKey).key)
        .slice(0, 3)
        .map((clinic) => clinic.doctors[0]),
    ),
  'GET /user-api/patients/{patientId}/doctors/top/3': (call) => {
    const record = ownRecord(call.world, call.person, call.params.patientId);
    const usual = (USUAL_CLINICS[record.id] ?? []).map((place) => clinicsOf(record.hospital)[place].doctors);
    return ok<Doctor[]>(usual.map((staff) => withMark(call, 'doctor', staff.at(-1)!)));
  },
  'GET /user-api/patients/{patientId}/clinics/top/3': ({ world, person, params }) => {
    const record = ownRecord(world, person, params.patientId);
    return ok<Clinic[]>((USUAL_CLINICS[record.id] ?? []).map((place) => clinicsOf(record.hospital)[place]));
  },

  'GET /user-api/doctors/{doctorId}/datetables': ({ params, query }) =>
    dateTable(doctorsWeek(Number(doctorOf(params.doctorId).id)), query.begin_date),
  'GET /user-api/clinics/{clinicId}/doctor/datetables': ({ params, query }) =>
    dateTable(clinicsWeek(clinicOf(params.clinicId).id), query.begin_date),
  'GET /user-api/doctors/{doctorId}/timetables/{date}': ({ params }) =>
    timeTable(doctorsWeek(Number(doctorOf(params.doctorId).id)), params.date),
  'GET /user-api/clinics/{clinicId}/doctor/timetables/{date}': ({ params }) =>
    timeTable(clinicsWeek(clinicOf(params.clinicId).id), params.date),
  'GET /user-api/accounts/{accountKey}/doctor/timetables/{date}': ({ params }) =>
    timeTable(clinicsWeek(accountByKey(params.accountKey).id), params.date),
  'GET /user-api/accounts/{accountKey}/sso_doctor/timetables/{date}': ({ params }) =>
    timeTable(socialSecurityWeek(accountByKey(params.accountKey).id), params.date),

  'GET /user-api/accounts/{accountKey}/contact': ({ params }) =>
    ok<HospitalContact>(contactOf(accountByKey(params.accountKey).key)),

  'GET /user-api/patients/{patientId}/ombrix': ({ world, person, params }) =>
    ok<{ uri: string }>({ uri: `sandbox://pages/ombrix?patient=${ownRecord(world, person, params.patientId).id}` }),
};
