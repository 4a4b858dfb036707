import type {
  AnnualReport,
  AnnualReportFile,
  Checkup,
  CheckupDetail,
  CheckupXray,
  LabGroups,
} from '@/services/types/health';
import { CLINIC, clinicsOf } from '../data/clinics';
import { hospitalOf } from '../data/hospitals';
import { breastScreen, chestXray, labGroups, summaries, vitalsAt } from '../data/results';
import { ok, type Routes } from '../routes';
import { day } from '../time';
import type { HospitalRecord, Person, World } from '../world';
import { ownRecord } from './patients';
import { readableRecord, since } from './readable';

/** How long ago, in days. Who is young or new has had none. */
const WHEN = [38, 402, 771, 1133, 1502, 1866];
const WITHOUT = ['nineteen', 'stranger', 'noPin'];

/** The newest first, by turns at each of the hospitals. */
const checkupsAt = (records: HospitalRecord[]): Checkup[] =>
  records.length
    ? WHEN.map((days, at) => {
        const record = records[at % records.length];
        const hospital = hospitalOf(record.hospital);
        const [doctor] = clinicsOf(hospital.key)[CLINIC.internal].doctors;
        const year = day(-days).slice(0, 4);
        return {
          checkup_no: `${record.id}${year}${at}`,
          checkup_no_text: `CU${year.slice(2)}-${String(record.id * 7 + at).slice(-5)}`,
          visit_date: day(-days),
          vn: `${year.slice(2)}${String(record.id * 13 + at * 101).slice(-6)}`,
          hn: record.hn,
          patient: { id: record.id },
          account: hospital,
          doctor: { name_th: doctor.name_th, name_en: doctor.name_en, image_uri: doctor.image_uri },
          is_current: at === 0,
        };
      })
    : [];

const visited = (record: HospitalRecord): HospitalRecord[] => since(record, [record]);

const ownCheckups = (world: World, person: Person): Checkup[] =>
  WITHOUT.includes(person.name)
    ? []
    : checkupsAt(person.patients.flatMap((id) => visited(ownRecord(world, person, String(id)))));

const limited = (list: Checkup[], { limit, with_vital, with_labs }: Record<string, string>) =>
  list.slice(0, Number(limit) || undefined).map((checkup, at) => ({
    ...checkup,
    ...(with_vital === 'true' && { vital: vitalsAt(at) }),
    ...(with_labs === 'true' && { labs: labGroups(at) }),
  }));

/** Which one of the person's check-ups a path names, counted back from the latest. */
const placeOf = (checkupNo: string): number => Number(checkupNo.slice(-1));

const reports = (record: HospitalRecord): Record<string, AnnualReportFile> =>
  Object.fromEntries(
    WHEN.map((days) => day(-days)).map((date, at) => [
      date.slice(0, 4),
      {
        report_date: date,
        name: `Health-report-${record.hn}-${date.slice(0, 4)}`,
        file_uri: `sandbox://files/report/${at ? 'open' : 'protected'}.pdf`,
      },
    ]),
  );

export const checkups: Routes = {
  'GET /user-api/users/me/checkups': ({ world, person, query }) =>
    ok<Checkup[]>(limited(ownCheckups(world, person), query)),

  'GET /user-api/patients/{patientId}/checkups': (call) =>
    ok<Checkup[]>(limited(checkupsAt(visited(readableRecord(call))), call.query)),

  'GET /user-api/patients/{patientId}/checkups/{checkupNo}': (call) => {
    const record = readableRecord(call);
    const at = placeOf(call.params.checkupNo);
    const { account, vn, visit_date } = checkupsAt([record])[at];
    const { height, weight, ...vitals } = vitalsAt(at);
    return ok<CheckupDetail>({
      summary_memo: summaries[at % summaries.length],
      visit_date,
      hn: record.hn,
      vn,
      checkup_no: call.params.checkupNo,
      checkup_name: 'Annual check-up',
      account,
      weight,
      height,
      ...vitals,
    });
  },

  'GET /user-api/patients/{patientId}/checkups/{checkupNo}/labs': (call) => {
    readableRecord(call);
    return ok<LabGroups>(labGroups(placeOf(call.params.checkupNo)));
  },

  'GET /user-api/patients/{patientId}/checkups/{checkupNo}/xrays': (call) => {
    const record = readableRecord(call);
    const at = placeOf(call.params.checkupNo);
    // The second one was done without pictures.
    if (at === 1) return ok<CheckupXray[]>([]);
    return ok<CheckupXray[]>(
      [chestXray, breastScreen].map((study, place) => ({
        ...study,
        request_no: `XR${record.id}${at}${place}`,
        request_date: day(-WHEN[at]),
      })),
    );
  },

  'GET /user-api/patients/{patientId}/checklist': () => ok([]),

  'GET /user-api/users/me/checkup_reports': ({ world, person }) =>
    ok<AnnualReport[]>(
      person.patients.map((id, at) => {
        const record = ownRecord(world, person, String(id));
        const none = WITHOUT.includes(person.name) || at > 1 || !visited(record).length;
        return {
          ...hospitalOf(record.hospital),
          patient: { hn: record.hn, checkup_reports: none ? null : reports(record) },
        };
      }),
    ),
};
