/*
 * Builds the medicine history of one patient from the fixed visits in MEDICINE_VISITS and answers
 * the route that lists it. Dates count back from today, and a visit with a stay becomes an
 * inpatient one with a discharge date and a doctor of its own. The route finds the record first,
 * then passes the visits through since and the query filters.
 */
import type { MedicineVisit } from '@/services/types/health';
import { CLINIC, clinicsOf } from '../data/clinics';
import { MEDICINE_VISITS, medicineOf } from '../data/medicines';
import { ok, type Routes } from '../routes';
import { at, day } from '../time';
import type { HospitalRecord } from '../world';
import { readableRecord, since } from './readable';

const doctorOf = (record: HospitalRecord, clinic: number) => {
  const [{ name_th, name_en }] = clinicsOf(record.hospital)[clinic].doctors;
  return { name_th, name_en };
};

/**
 * The index goes into visit_key and vn_an, so reordering MEDICINE_VISITS changes the keys that
 * clients send back. For record 9011 and index 2, 9011 * 7 + 2 = 63079, and vn_an ends in 3079.
 */
const visitsOf = (record: HospitalRecord): MedicineVisit[] =>
  MEDICINE_VISITS.map(({ days, time, stay, clinics = [], medicines }, index) => ({
    type: stay ? 'ipd' : 'opd',
    visit_key: `${record.id}-${index}`,
    visit_date: at(-days, time),
    discharge_date: stay ? at(stay - days, '11:00') : null,
    medicine_at: stay ? null : at(-days, time),
    vn_an: `${stay ? 'I' : 'O'}${day(-days).slice(5).replace('-', '')}-${String(record.id * 7 + index).slice(-4)}`,
    clinics: clinics.map((clinic) => {
      const { name_th, name_en } = clinicsOf(record.hospital)[clinic];
      return { name_th, name_en };
    }),
    doctor: stay ? doctorOf(record, CLINIC.internal) : null,
    medicines: medicines.map(([medicine, clinic, doctor_order_code]) => ({
      ...medicineOf(medicine),
      doctor: { ...doctorOf(record, clinic), doctor_order_code },
    })),
  }));

/** Nobody has prescribed anything to a young man who is never ill. */
const HEALTHY = '1100500123477';

export const medicines: Routes = {
  'GET /user-api/patients/{patientId}/medicine_visits': (call) => {
    // Both are strings: medicines are left out unless with_medicines is exactly 'true'.
    const { visit_key, with_medicines } = call.query;
    const record = readableRecord(call);
    const visits = record.identity === HEALTHY ? [] : since(record, visitsOf(record));
    return ok<MedicineVisit[]>(
      visits
        .filter((visit) => !visit_key || visit.visit_key === visit_key)
        .map(({ medicines: prescribed, ...visit }) =>
          with_medicines === 'true' ? { ...visit, medicines: prescribed } : visit,
        ),
    );
  },
};
