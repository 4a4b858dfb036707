/*
 * Builds a vaccination history out of two sources: fixed hospital entries, chosen by age and dated
 * back from today, and the entries that people write themselves, kept per world and record.
 * Reading goes through readableRecord, so a consenting family member's record can be opened too,
 * whereas each change goes through ownHistory and reaches only the person's own. Suggestions are
 * worked out from the age and the risks in the query, without a look at the history.
 */
import type {
  BoughtVaccine,
  ChildVaccines,
  VaccineGroup,
  VaccineRecord,
  VaccineSuggestion,
  VaccineSuggestions,
} from '@/services/types/health';
import { hospitalOf } from '../data/hospitals';
import { vaccineNamed, vaccines as known } from '../data/vaccines';
import { found, holds, ok, Refusal, type Routes, type SignedInCall } from '../routes';
import { ageOf, at, day } from '../time';
import { kept, type HospitalRecord, type World } from '../world';
import { ownRecord } from './patients';
import { readableRecord, since } from './readable';

/**
 * The first age that counts as adult: 14 still gets the children's list, 15 the adults'.
 */
const ADULT = 15;

/** Days ago, the vaccine, its brand and which dose it was. */
type Given = [days: number, vaccine: string, brand: string, dose: number | null];

const ADULTS: Given[] = [
  [2900, 'Tdap/TdaP', 'Boostrix', 1],
  [1460, 'HBV', 'Engerix-B', 1],
  [1430, 'HBV', 'Engerix-B', 2],
  [1280, 'HBV', 'Engerix-B', 3],
  [760, 'Influenza', 'Vaxigrip Tetra', null],
  [395, 'Influenza', 'Influvac Tetra', null],
];

const CHILDREN: Given[] = [
  [2230, 'BCG', 'BCG', 1],
  [1900, 'MMR', 'Priorix', 1],
  [1640, 'MMR', 'Priorix', 2],
  [420, 'DTaP', 'Infanrix', 5],
  [420, 'IPV', 'Infanrix-IPV', 5],
  [180, 'Influenza', 'Vaxigrip Tetra', 1],
];

const isChild = (record: HospitalRecord) => ageOf(record.birth_date).year < ADULT;

/**
 * A record without a hospital number yields an empty list here, by way of since, whatever the age.
 */
const fromHospital = (record: HospitalRecord): VaccineRecord[] =>
  since(record, isChild(record) ? CHILDREN : ADULTS).map(([days, name, brand, dose]) => {
    const { detail, short_name, max_dose } = vaccineNamed(name);
    const { name_th, name_en } = hospitalOf(record.hospital);
    // The brand goes out as short_name, while the vaccine's own short name fills name_th and
    // name_en. There is no history_id, so the routes that change or delete cannot pick a hospital
    // entry.
    return {
      source: 'his',
      used_date: at(-days, '10:30'),
      make_at: at(-days, '10:30'),
      name_th: short_name,
      name_en: short_name,
      vitaro_th: detail.name_th,
      vitaro_en: detail.name_en,
      short_name: brand,
      dose_no: dose,
      max_dose,
      vaccine_detail: detail,
      account: { name_th, name_en },
      note: null,
    };
  });

/** What people have written down themselves, by the id of their hospital record. */
const ownVaccines = kept(() => new Map<number, VaccineRecord[]>());

/**
 * Hands out the stored array itself, creating it on first use. Callers have to change it in place,
 * since a filtered copy would never be seen by the next request.
 */
const ownOf = (world: World, { id }: HospitalRecord): VaccineRecord[] => {
  const lists = ownVaccines(world);
  if (!lists.has(id)) lists.set(id, []);
  return lists.get(id)!;
};

/** The server takes the fields from the query and changes only those that it gets; an empty one takes back. */
const written = ({ hospital_name, vaccine_group_id, dose_no, make_date, note }: SignedInCall['query']) => {
  // An empty vaccine, hospital or date counts as not sent and leaves the old value. Only dose_no
  // and note are compared with undefined, so an empty string sets them to null; a dose_no of "2"
  // becomes the number 2, and "0" becomes null.
  const vaccine = vaccine_group_id ? found(known.find(({ id }) => String(id) === vaccine_group_id)) : undefined;
  return {
    ...(vaccine && {
      name_th: vaccine.detail.name_th,
      name_en: vaccine.detail.name_en,
      vitaro_th: vaccine.detail.name_th,
      vitaro_en: vaccine.detail.name_en,
      max_dose: vaccine.max_dose,
      vaccine_detail: vaccine.detail,
    }),
    ...(hospital_name && { account: { name_th: hospital_name, name_en: hospital_name } }),
    ...(dose_no !== undefined && { dose_count: Number(dose_no) || null }),
    ...(make_date && { used_date: make_date, make_at: make_date }),
    ...(note !== undefined && { note: note || null }),
  };
};

/**
 * Days are counted forward from today, so 0 means due now.
 */
const due = (days: number, name: string, next_dose_no = 1): VaccineSuggestion => {
  const { short_name, detail } = vaccineNamed(name);
  return { start_date: day(days), short_name, next_dose_no, vaccine_detail: detail };
};

const suggestionsFor = (record: HospitalRecord, query: SignedInCall['query']): VaccineSuggestion[] => {
  // Children get each known vaccine as a first dose due today, and the risks in the query play no
  // part.
  if (isChild(record)) return known.map(({ short_name }) => due(0, short_name));
  const { year } = ageOf(record.birth_date);
  // Query values are strings, and "false" would be truthy, hence the comparison with "true". One
  // risk is enough. A person of 50 with diabetes gets Influenza, PCV, Zoster and the later
  // Tdap/TdaP; one of 47 without any risk gets only Influenza and Tdap/TdaP, being too old for HPV
  // and too young for Zoster.
  const isAtRisk = ['heart_lung_disease', 'diabetes', 'chronic_liver', 'esrd'].some((risk) => query[risk] === 'true');
  return [
    due(0, 'Influenza'),
    ...(isAtRisk || year >= 65 ? [due(0, 'PCV')] : []),
    ...(year < 46 ? [due(0, 'HPV')] : []),
    ...(year >= 50 ? [due(0, 'Zoster')] : []),
    due(750, 'Tdap/TdaP', 2),
  ];
};

const BOUGHT: BoughtVaccine[] = [
  { is_package: true, facility_th: 'แพ็กเกจวัคซีนเอชพีวี 3 เข็ม', facility_en: 'HPV vaccine package, 3 doses' },
  {
    is_package: false,
    name_th: 'วัคซีนป้องกันเอชพีวี 9 สายพันธุ์',
    name_en: 'HPV vaccine, 9 types',
    vitaro_th: 'วัคซีนป้องกันมะเร็งปากมดลูก',
    vitaro_en: 'Cervical cancer vaccine',
    dose_no: 2,
  },
];

/** Nobody writes into somebody else's record. */
const ownHistory = ({ world, person, params }: SignedInCall) =>
  ownOf(world, ownRecord(world, person, params.patientId));
const placeIn = (list: VaccineRecord[], { params }: SignedInCall) => {
  const place = list.findIndex(({ history_id }) => String(history_id) === params.historyId);
  // The -1 must not get through: splice would take it as the last entry and delete that one.
  if (place < 0) throw new Refusal(404, 'NOT_FOUND');
  return place;
};

export const vaccines: Routes = {
  'GET /user-api/patients/{patientId}/suggestion_vaccines': (call) => {
    const record = readableRecord(call);
    return ok<VaccineSuggestions>({
      vaccine_suggestion_key: `${record.id}-${day()}`,
      age: ageOf(record.birth_date).year,
      suggestions: suggestionsFor(record, call.query),
    });
  },
  'GET /user-api/patients/{patientId}/used_vaccines': (call) => {
    const record = readableRecord(call);
    return ok<VaccineRecord[]>([...fromHospital(record), ...ownOf(call.world, record)]);
  },
  'GET /user-api/patients/{patientId}/bought_vaccines': (call) => {
    const record = readableRecord(call);
    // Adults need a hospital number as well, or the list is empty for them too.
    return ok<BoughtVaccine[]>(isChild(record) ? [] : since(record, BOUGHT));
  },

  'GET /user-api/patients/{patientId}/vaccine_groups': ({ query }) =>
    ok<VaccineGroup[]>(
      known
        .filter(({ short_name, detail }) => holds(query.keyword, short_name, detail.name_th, detail.name_en))
        .map(({ id, detail: { name_th, name_en } }) => ({ id, name_th, name_en })),
    ),
  'GET /user-api/patients/{patientId}/ped_vaccines_detail': () =>
    ok<ChildVaccines>(
      Object.fromEntries(known.map(({ short_name, detail }) => [short_name.toLowerCase(), { vaccine_detail: detail }])),
    ),

  'POST /user-api/patients/{patientId}/history_vaccines': (call) => {
    const { hospital_name, vaccine_group_id, make_date } = call.query;
    // A new entry needs all three, whereas PATCH accepts any part of them.
    if (!hospital_name || !vaccine_group_id || !make_date) throw new Refusal(400, 'BAD_REQUEST');
    const list = ownHistory(call);
    // The floor of 5000 makes the first id 5001, and with 5001 and 5002 in the list the next is
    // 5003. Ids are unique within one record only, and the highest becomes free again once its
    // entry is deleted.
    const history_id = Math.max(5000, ...list.map((one) => Number(one.history_id))) + 1;
    list.push({ history_id, source: 'vitaro', ...written(call.query) });
    return ok({});
  },
  'PATCH /user-api/patients/{patientId}/history_vaccines/{historyId}': (call) => {
    const list = ownHistory(call);
    // The place is looked up first, so an unknown history id is refused before the fields are
    // read. Keys that written leaves out, history_id and source among them, keep their values.
    Object.assign(list[placeIn(list, call)], written(call.query));
    return ok({});
  },
  'DELETE /user-api/patients/{patientId}/history_vaccines/{historyId}': (call) => {
    const list = ownHistory(call);
    list.splice(placeIn(list, call), 1);
    return ok({});
  },
};
