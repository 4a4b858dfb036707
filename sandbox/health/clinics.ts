import type { Clinic, DateTable, Doctor, SymptomGroup, TimeTable } from '@/services/types/appointment';
import type { HospitalContact } from '@/services/types/home';
import { clinics as all, doctors } from '../data/clinics';
import { hospitals } from '../data/hospitals';
import { found, holds, ok, paged, Refusal, type Routes } from '../routes';
import { mark } from './content';

const timeTable = () => ok<TimeTable>({ times_list: [] });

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
      all.filter(
        ({ account, name_th, name_en, is_company_checkup }) =>
          account.key === params.accountKey &&
          holds(query.keyword, name_th, name_en) &&
          (query.is_company_checkup !== 'true' || is_company_checkup),
      ),
      { per_page: '50', ...query },
    ),
  'GET /user-api/clinics/{clinicId}': ({ params }) => ok<Clinic>(clinicOf(params.clinicId)),
  'GET /user-api/clinics/{clinicId}/doctors': ({ params, query }) =>
    paged<Doctor>(
      clinicOf(params.clinicId).doctors.filter(({ name_th, name_en }) => holds(query.keyword, name_th, name_en)),
      query,
    ),
  'GET /user-api/symptom_groups': ({ query }) => paged<SymptomGroup>([], query),
  'GET /user-api/symptoms/{symptomId}/clinics': ({ query }) => paged<Clinic>([], query),

  'GET /user-api/doctors/{doctorId}': ({ params }) => ok<Doctor>(doctorOf(params.doctorId)),
  'PATCH /user-api/doctors/{doctorId}/users/me': ({ world, person, params, body }) => {
    const doctor = doctorOf(params.doctorId);
    return ok<Doctor>({ ...doctor, me: { like_at: mark(world, person, 'doctor', doctor.id, body.like_at) } });
  },
  'GET /user-api/accounts/{accountKey}/recommend_doctor': ({ params }) =>
    ok<Doctor[]>(
      all
        .filter(({ account }) => account.key === params.accountKey)
        .slice(0, 3)
        .map((clinic) => clinic.doctors[0]),
    ),
  'GET /user-api/patients/{patientId}/doctors/top/3': () => ok<Doctor[]>([]),
  'GET /user-api/patients/{patientId}/clinics/top/3': () => ok<Clinic[]>([]),

  'GET /user-api/doctors/{doctorId}/datetables': () => ok<DateTable>({ date_list: [] }),
  'GET /user-api/clinics/{clinicId}/doctor/datetables': () => ok<DateTable>({ date_list: [] }),
  'GET /user-api/doctors/{doctorId}/timetables/{date}': timeTable,
  'GET /user-api/clinics/{clinicId}/doctor/timetables/{date}': timeTable,
  'GET /user-api/accounts/{accountKey}/doctor/timetables/{date}': timeTable,
  'GET /user-api/accounts/{accountKey}/sso_doctor/timetables/{date}': timeTable,

  'GET /user-api/accounts/{accountKey}/contact': ({ params }) => {
    const account = found(
      hospitals.find(({ key }) => key === params.accountKey),
      'ACCOUNT_NOT_FOUND',
    );
    return ok<HospitalContact>({ account, contact_number: '02-000-0000' });
  },

  'GET /user-api/patients/{patientId}/ombrix': () => {
    throw new Refusal(404, 'OMBRIX_NOT_AVAILABLE');
  },
};
