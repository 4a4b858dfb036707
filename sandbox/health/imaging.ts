/*
 * Answers for a patient's X-ray visits, for the films of one study and for requests for copies of
 * them. The visits are not stored: the list is worked out on each call from a fixed table and the
 * hospital record, and a study's accession number comes from its position in that list. Requests
 * for copies are the state kept here, one for each record id in a map that belongs to the world.
 * The POST route writes to that map, and the route for the current request reads it.
 */
import type { ImageRequest, XrayResult, XrayStudy } from '@/services/types/health';
import { CLINIC, clinicsOf } from '../data/clinics';
import { hospitalOf } from '../data/hospitals';
import { found, ok, Refusal, type Routes, type SignedInCall } from '../routes';
import { at, day } from '../time';
import { type HospitalRecord, kept, type World } from '../world';
import { ownRecord } from './patients';
import { ownAddress } from './profile';
import { readableRecord, since } from './readable';

interface StudyDraft extends Pick<XrayStudy, 'name_en' | 'detail' | 'can_view'> {
  /** The names of its films. */
  films?: string[];
}

/**
 * A visit is placed by its age in days, so the table moves along with today's date.
 */
interface Visit {
  days: number;
  clinic: keyof typeof CLINIC;
  isStay?: boolean;
  studies: StudyDraft[];
}

const report = (findings: string[], impression: string) =>
  `<b>FINDINGS:</b><br>${findings.join('<br>')}<br><br><b>IMPRESSION:</b><br>${impression}`;

/**
 * Two visits share this one object. Their accession numbers still differ because they come from
 * positions: with the full table, record 9001 gets A9001-1-0 and A9001-2-0.
 */
const chest: StudyDraft = {
  name_en: 'CHEST PA UPRIGHT',
  can_view: true,
  films: ['chest'],
  detail: report(
    ['Heart size is normal.', 'No active pulmonary infiltration.', 'No pleural effusion.', 'Bony thorax is intact.'],
    'Normal chest.',
  ),
};

/**
 * The order counts: a visit's position goes into its accession, request and visit numbers, and the
 * shorter history is cut out by position.
 */
const VISITS: Visit[] = [
  {
    days: 9,
    clinic: 'bone',
    studies: [
      {
        name_en: 'KNEE LT (AP, LAT STANDING)',
        can_view: true,
        films: ['knee', 'knee-side'],
        detail: report(
          ['Mild narrowing of the medial joint space.', 'No fracture or dislocation.', 'No joint effusion.'],
          'Mild osteoarthritis of the left knee.',
        ),
      },
      {
        name_en: 'L-S SPINE (AP, LAT)',
        can_view: true,
        films: ['spine', 'spine-side'],
        detail: report(['Normal alignment.', 'Disc spaces are preserved.'], 'No significant abnormality.'),
      },
      {
        name_en: 'MRI L-S SPINE WITH AND WITHOUT CONTRAST MEDIUM, INCLUDING WHOLE SPINE SCREENING',
        can_view: false,
        detail: report(
          ['Mild disc bulging at L4–L5 without nerve root compression.'],
          'Early disc degeneration, L4–L5.',
        ),
      },
    ],
  },
  { days: 151, clinic: 'lungs', studies: [chest] },
  {
    days: 312,
    clinic: 'digestion',
    isStay: true,
    studies: [chest, { name_en: 'ULTRASOUND WHOLE ABDOMEN', can_view: true, detail: null }],
  },
  { days: 590, clinic: 'rehabilitation', studies: [] },
];

/** Records of people who are young or new at the hospital hold no pictures. */
const WITHOUT = [9021, 9041];

/**
 * An id ending in 2, such as 9002, is given just the 151-day visit, at position 0 instead of 1.
 * Both X-ray routes must number the list returned here, or an accession number handed out by one
 * would not be found by the other.
 */
const visitsOf = (record: HospitalRecord): Visit[] => {
  if (WITHOUT.includes(record.id)) return [];
  // Each second hospital has seen the patient less often.
  return since(record, record.id % 10 === 2 ? VISITS.slice(1, 2) : VISITS);
};

const accessionOf = ({ id }: HospitalRecord, visit: number, study: number) => `A${id}-${visit}-${study}`;

const resultsOf = (record: HospitalRecord): XrayResult[] =>
  visitsOf(record).map(({ days, clinic, isStay, studies }, visit) => {
    const { name_th, name_en } = clinicsOf(record.hospital)[CLINIC[clinic]];
    // For record 9001 at position 1 the second part is 9001 * 31 + 977 = 280008. Beyond six
    // digits, only the last six are kept.
    const number = `${day(-days).slice(2, 4)}-${String(record.id * 31 + visit * 977).slice(-6)}`;
    // Exactly one of the two is filled: a stay puts the number in an, an ordinary visit in vn.
    return {
      vn: isStay ? null : number,
      an: isStay ? number : null,
      result_date: at(-days, '10:20'),
      account: hospitalOf(record.hospital),
      clinic: { name_th, name_en },
      studies: studies.map(({ name_en: name, detail, can_view }, study) => ({
        name_en: name,
        accession_no: accessionOf(record, visit, study),
        request_no: `XR${record.id}${visit}${study}`,
        result_date: at(-days, '10:20'),
        detail,
        can_view,
      })),
    };
  });

/** The latest request for copies from each hospital record, by its id. */
export const imageRequests = kept((world: World) => {
  // The seeded request already has success_at, so isOpen is false for it and record 9002 can ask
  // again at once. If the world lacks that record, the map starts empty.
  const second = world.records.find(({ id }) => id === 9002);
  const delivered: ImageRequest = {
    type: 'cd',
    created_at: at(-21, '09:12'),
    allocate_at: at(-20, '13:40'),
    pickup_at: at(-20, '16:05'),
    success_at: at(-18, '11:27'),
    item_code: 'EF582634215TH',
  };
  return new Map<number, ImageRequest>(second ? [[second.id, delivered]] : []);
});

/**
 * A missing request counts as not open, and one of the three closing times is enough to end a
 * request.
 */
const isOpen = (request?: ImageRequest): boolean =>
  !!request && !request.success_at && !request.fail_at && !request.cancelled_at;

const typeOf = (call: SignedInCall): ImageRequest['type'] => {
  const { type, email, address_id } = call.body;
  if (type === 'cd') {
    // The address_id of the body is handed over as the path parameter addressId, in string form.
    // The return value is dropped, so the call matters here only when it throws.
    ownAddress({ ...call, params: { addressId: String(address_id) } });
    return type;
  }
  // An email request must name an address, but only the type is passed on; the address itself is
  // not stored.
  if (type !== 'email' || !email) throw new Refusal(400, 'BAD_REQUEST');
  return type;
};

export const imaging: Routes = {
  'GET /user-api/patients/{patientId}/xrays': (call) => ok<XrayResult[]>(resultsOf(readableRecord(call))),

  'GET /user-api/patients/{patientId}/xrays/{accessionNo}/images': (call) => {
    const record = readableRecord(call);
    const studies = visitsOf(record).flatMap((visit, place) =>
      visit.studies.map((study, index) => ({ ...study, accession_no: accessionOf(record, place, index) })),
    );
    // Studies without films, such as the ultrasound, give an empty list and not an error.
    const { films = [] } = found(studies.find(({ accession_no }) => accession_no === call.params.accessionNo));
    return ok<string[]>(films.map((film) => `sandbox://files/xray/${film}.png`));
  },

  'POST /user-api/patients/{patientId}/image_request': (call) => {
    const { id } = ownRecord(call.world, call.person, call.params.patientId);
    const type = typeOf(call);
    const requests = imageRequests(call.world);
    // The type is checked before this, so a bad body gets BAD_REQUEST even while a request is
    // open. A finished request is overwritten by the new one, which has no closing time and
    // therefore blocks the next POST.
    if (isOpen(requests.get(id))) throw new Refusal(400, 'REQUEST_BEING_PROCESSED');
    requests.set(id, { type, created_at: new Date().toISOString() });
    return ok({});
  },

  'GET /user-api/patients/{patientId}/image_requests/current': ({ world, person, params }) =>
    ok<ImageRequest | null>(imageRequests(world).get(ownRecord(world, person, params.patientId).id) ?? null),
};
