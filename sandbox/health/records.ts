/*
 * Answers the health record routes with empty results and keeps nothing: no handler reads the
 * call, so a posted vaccine is accepted and then forgotten. The vaccine paths are also keys in
 * vaccines.ts, so where both tables are spread into one object, the later one wins.
 */
import type {
  Allergies,
  BoughtVaccine,
  ChildVaccines,
  MedicineVisit,
  VaccineGroup,
  VaccineRecord,
  VaccineSuggestions,
} from '@/services/types/health';
import { ok, Refusal, type Routes } from '../routes';

/**
 * Suits each history id, because the lists here are empty and hold nothing to change or delete.
 */
const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const records: Routes = {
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
