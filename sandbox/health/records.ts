import type {
  Allergies,
  AnnualReport,
  BoughtVaccine,
  Checkup,
  CheckupXray,
  ChildVaccines,
  ImageRequest,
  LabComparison,
  LabGroups,
  LabVisit,
  MedicineVisit,
  VaccineGroup,
  VaccineRecord,
  VaccineSuggestions,
  XrayResult,
} from '@/services/types/health';
import { ok, Refusal, type Routes } from '../routes';

const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const records: Routes = {
  'GET /user-api/users/me/checkups': () => ok<Checkup[]>([]),
  'GET /user-api/users/me/checkup_reports': () => ok<AnnualReport[]>([]),
  'GET /user-api/patients/{patientId}/checkups': () => ok<Checkup[]>([]),
  'GET /user-api/patients/{patientId}/checkups/{checkupNo}': missing,
  'GET /user-api/patients/{patientId}/checkups/{checkupNo}/labs': () => ok<LabGroups>({}),
  'GET /user-api/patients/{patientId}/checkups/{checkupNo}/xrays': () => ok<CheckupXray[]>([]),
  'GET /user-api/patients/{patientId}/checklist': () => ok([]),

  'GET /user-api/patients/{patientId}/labs': () => ok<LabVisit[]>([]),
  'GET /user-api/patients/{patientId}/labs/{requestKey}': missing,
  'GET /user-api/patients/{patientId}/labs_compared': () => ok<LabComparison>({}),

  'GET /user-api/patients/{patientId}/xrays': () => ok<XrayResult[]>([]),
  'GET /user-api/patients/{patientId}/xrays/{accessionNo}/images': () => ok<string[]>([]),

  'POST /user-api/patients/{patientId}/image_request': missing,
  'GET /user-api/patients/{patientId}/image_requests/current': () => ok<ImageRequest | null>(null),

  'GET /user-api/patients/{patientId}/allergies': () => ok<Allergies>({}),
  'GET /user-api/patients/{patientId}/medicine_visits': () => ok<MedicineVisit[]>([]),

  'GET /user-api/patients/{patientId}/used_vaccines': () => ok<VaccineRecord[]>([]),
  'GET /user-api/patients/{patientId}/bought_vaccines': () => ok<BoughtVaccine[]>([]),
  'GET /user-api/patients/{patientId}/suggestion_vaccines': () => ok<VaccineSuggestions>({ suggestions: [] }),
  'GET /user-api/patients/{patientId}/vaccine_groups': () => ok<VaccineGroup[]>([]),
  'GET /user-api/patients/{patientId}/ped_vaccines_detail': () => ok<ChildVaccines>({}),
  'POST /user-api/patients/{patientId}/history_vaccines': () => ok({}),
  'PATCH /user-api/patients/{patientId}/history_vaccines/{historyId}': missing,
  'DELETE /user-api/patients/{patientId}/history_vaccines/{historyId}': missing,
};
