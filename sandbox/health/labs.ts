/*
 * Serves laboratory visits, the results of one request, and a comparison of results by date, all
 * worked out from one fixed table without stored state. The list route hands out request keys
 * built from two positions, the visit and the request within it, and the detail route splits such
 * a key to find its way back into the same table.
 */
import type { LabComparison, LabEpisode, LabRequest, LabVisit } from '@/services/types/health';
import { CLINIC, clinicsOf } from '../data/clinics';
import { LAB_GROUPS, labGroups, labResults } from '../data/results';
import { found, ok, type Routes } from '../routes';
import { at, day } from '../time';
import type { HospitalRecord } from '../world';
import { readableRecord, since } from './readable';

/**
 * Taken by position, so these names depend on the order of LAB_GROUPS.
 */
const [BLOOD, CHEMISTRY, URINE, IMMUNOLOGY] = LAB_GROUPS;

/** The visits of two years, the newest first: days ago, and what each clinic had examined. */
const VISITS: [days: number, requests: [clinic: number, groups: string[]][]][] = [
  [12, [[CLINIC.internal, [CHEMISTRY]]]],
  [
    95,
    [
      [CLINIC.heart, [BLOOD, CHEMISTRY]],
      [CLINIC.digestion, [IMMUNOLOGY]],
    ],
  ],
  [214, [[CLINIC.women, [URINE]]]],
  [388, [[CLINIC.internal, [BLOOD, CHEMISTRY, URINE]]]],
  [566, [[CLINIC.rehabilitation, [BLOOD]]]],
];

/**
 * Callers use positions in this list to index VISITS itself, so it must stay a leading part of
 * that table: dropping old visits from the end is fine, dropping a newer one would shift the
 * numbers.
 */
const visitsOf = (record: HospitalRecord) => (record.identity === '1100500123477' ? [] : since(record, VISITS));

const episodes = (record: HospitalRecord, visit: number): LabEpisode[] =>
  VISITS[visit][1].map(([place], index) => {
    const { id, name_th, name_en } = clinicsOf(record.hospital)[place];
    return {
      request_key: `${visit}-${index}`,
      request_no: `L${record.id}${visit}${index}`,
      request_at: at(-VISITS[visit][0], '08:15'),
      // The specimen of the latest request has not arrived yet.
      receive_at: visit || index ? at(-VISITS[visit][0], '08:52') : null,
      clinic: { id, name_th, name_en },
    };
  });

const vnOf = (record: HospitalRecord, visit: number) => `${day(-VISITS[visit][0]).slice(2, 4)}${record.id}${visit}7`;

export const labs: Routes = {
  'GET /user-api/patients/{patientId}/labs': (call) => {
    const record = readableRecord(call);
    return ok<LabVisit[]>(
      visitsOf(record).map(([days], visit) => ({
        visit_date: at(-days, '08:00'),
        vn: vnOf(record, visit),
        episodes: episodes(record, visit),
      })),
    );
  },

  'GET /user-api/patients/{patientId}/labs/{requestKey}': (call) => {
    const record = readableRecord(call);
    // Key 1-0 leads to the visit of 95 days ago and its first request, the heart clinic's blood
    // and chemistry. Text that is not a number becomes NaN, which matches no visit.
    const [visit, index] = call.params.requestKey.split('-').map(Number);
    const [days, requests] = found(VISITS[visit]);
    // Each half of the key can miss, so the request is checked apart from the visit.
    return ok<LabRequest>({
      visit_date: at(-days, '08:00'),
      vn: vnOf(record, visit),
      lab_results: labResults(visit, found(requests[index])[1]),
    });
  },

  'GET /user-api/patients/{patientId}/labs_compared': (call) =>
    ok<LabComparison>(
      Object.fromEntries(
        visitsOf(readableRecord(call)).map(([days, requests], visit) => {
          // The date is the key of the answer, so two visits on one day would overwrite each
          // other; the table's days all differ. Requests of one visit are merged, so 95 days ago
          // shows blood, chemistry and immunology together.
          const date = day(-days);
          return [
            date,
            labGroups(
              visit,
              requests.flatMap(([, groups]) => groups),
              date,
            ),
          ];
        }),
      ),
    ),
};
