import type { Appointment, AppointmentStatus, CancelReason, MedicalRight } from '@/services/types/appointment';
import type { SmartNavigation, SmartNavigationLists } from '@/services/types/home';
import { clinics } from '../data/clinics';
import { hospitalOf } from '../data/hospitals';
import { timeOfSlot } from '../data/timetables';
import { found, ok, Refusal, type Routes, type SignedInCall } from '../routes';
import { at, day, dayOf, instantOf } from '../time';
import { kept, type Person, type World } from '../world';
import { companyNamed } from './companies';
import { memberDetail, membersOf } from './family';

interface Named {
  appointment_id: number;
  patient_id: number;
  appointment_at: string;
  status: NonNullable<Appointment['status']>;
}

type Booked = Appointment & Named;

const STATUSES: Record<AppointmentStatus, [th: string, en: string]> = {
  WAITING: ['รอยืนยัน', 'Waiting'],
  APPROVED: ['อนุมัติแล้ว', 'Approved'],
  CONFIRMED: ['ยืนยันแล้ว', 'Confirmed'],
  CANCELLED: ['ยกเลิก', 'Cancelled'],
};
const status = (key: AppointmentStatus) => ({ key, name_th: STATUSES[key][0], name_en: STATUSES[key][1] });

const RIGHTS: MedicalRight[] = [
  { key: 'SELFPAY', name_th: 'ชำระเงินเอง', name_en: 'Self-pay', is_sso: false },
  { key: 'SSO', name_th: 'ประกันสังคม', name_en: 'Social security', is_sso: true },
];
/** Whose treatment social security pays. */
const INSURED = [9002, 9011];
const rightOf = (key?: string) => RIGHTS.find((right) => right.key === key) ?? RIGHTS[0];

const reasons: CancelReason[] = [
  { id: 1, key: 'USER_BUSY', name_th: 'ติดธุระในวันนัดหมาย', name_en: 'I am busy on that day' },
  { id: 2, key: 'USER_RECOVERED', name_th: 'อาการดีขึ้นแล้ว', name_en: 'I feel better' },
  { id: 3, key: 'USER_OTHER_HOSPITAL', name_th: 'ไปรับการรักษาที่อื่น', name_en: 'I am being treated elsewhere' },
  { id: 4, key: 'USER_OTHER', name_th: 'อื่นๆ', name_en: 'Other' },
];

type Details = Partial<Omit<Appointment, keyof Named>> & { doctor_id?: number };

const book = (
  world: World,
  id: number,
  [patientId, clinicId]: [patient: number, clinic?: number],
  appointment_at: string,
  key: AppointmentStatus,
  { doctor_id, ...details }: Details = {},
): Booked => {
  const patient = found(
    world.records.find((record) => record.id === patientId),
    'PATIENT_NOT_FOUND',
  );
  // Whoever has social security comes to the hospital's own doctor for it.
  const clinic =
    clinicId === undefined
      ? undefined
      : found(
          clinics.find((one) => one.id === clinicId),
          'CLINIC_NOT_FOUND',
        );
  return {
    appointment_id: id,
    patient_id: patientId,
    appointment_no: key === 'WAITING' ? null : `AP${id}`,
    appointment_at,
    status: status(key),
    account: hospitalOf(patient.hospital),
    hn: patient.hn,
    vn: null,
    clinic: clinic && {
      id: clinic.id,
      name_th: clinic.name_th,
      name_en: clinic.name_en,
      image_uri: clinic.image_uri,
      is_company_checkup: clinic.is_company_checkup,
    },
    doctor: clinic?.doctors.find((one) => one.id === doctor_id) ?? null,
    room_info: null,
    med_right: rightOf(),
    contract_company: null,
    patient_name_th: `${patient.firstname} ${patient.lastname}`,
    patient_name_en: `${patient.firstname_en} ${patient.lastname_en}`,
    mobile_phone: patient.mobile_no ?? null,
    procedure: null,
    logs: [],
    source: 'vitaro',
    ...details,
  };
};

/** Every appointment that the hospitals know of. */
export const appointmentsIn = kept((world: World): Booked[] => {
  const nattaporn = (id: number, clinic: number, time: string, key: AppointmentStatus, details?: Details): Booked =>
    book(world, id, [clinic > 2000 ? 9002 : 9001, clinic], time, key, details);
  const fasting = {
    th: 'งดน้ำและอาหารก่อนเจาะเลือดอย่างน้อย 8 ชั่วโมง',
    en: 'Nothing to eat or drink for 8 hours before the blood test',
  };
  return [
    nattaporn(72001, 2010, at(0, '09:00'), 'CONFIRMED', { doctor_id: 20100, vn: 'O0101-0934' }),
    nattaporn(72002, 1011, at(0, '14:30'), 'APPROVED', { doctor_id: 10111 }),
    nattaporn(72003, 1014, at(1, '10:15'), 'WAITING', { procedure: 'ปวดฟันกรามล่างด้านซ้าย' }),
    nattaporn(72005, 1011, at(2, '13:00'), 'APPROVED', { doctor_id: 10110, mobile_phone: null }),
    nattaporn(72004, 1010, at(6, '08:00'), 'APPROVED', {
      contract_company: companyNamed(501),
      appmnt_procedure: fasting,
      appmnt_name_remarks: { th: 'ตรวจน้ำตาลและไขมันในเลือด', en: 'Blood sugar and lipids' },
    }),
    nattaporn(72006, 1015, at(9, '11:00'), 'CANCELLED', {
      logs: [{ type: 'cancel', change_reason_remark: 'ติดธุระในวันนัดหมาย' }],
    }),
    nattaporn(72007, 1013, at(-20, '15:45'), 'CONFIRMED', { doctor_id: 10131, vn: 'O1112-0101' }),
    nattaporn(72008, 2012, at(-48, '10:00'), 'CONFIRMED', { vn: 'O1015-0417' }),
    book(world, 72101, [9011, 2030], at(0, '08:30'), 'APPROVED', {
      doctor_id: 20300,
      med_right: rightOf('SSO'),
      room_info: {
        name_th: 'ห้องตรวจอายุรกรรม ๑๒ อาคารเฉลิมพระเกียรติ ชั้น ๓ ฝั่งทิศตะวันออก',
        name_en: 'Internal medicine room 12, Chalermprakiat Building, 3rd floor, east wing',
      },
      procedure: 'ปวดศีรษะข้างเดียวเป็นๆ หายๆ มาประมาณสามสัปดาห์ เป็นมากขึ้นเวลานอนน้อยหรืออากาศร้อน',
      contract_company: companyNamed(521),
    }),
    book(world, 72102, [9012, 1031], at(1, '16:00'), 'APPROVED', { doctor_id: 10311 }),
    book(world, 72201, [9032, 1032], at(3, '09:30'), 'APPROVED', { doctor_id: 10320 }),
    book(world, 72202, [9031, 1038], at(4, '13:30'), 'APPROVED', { doctor_id: 10380 }),
    book(world, 72301, [9051, 2021], at(1, '11:00'), 'APPROVED', { doctor_id: 20210 }),
    book(world, 72401, [9033, 1030], at(2, '08:30'), 'APPROVED', { doctor_id: 10300 }),
  ];
});

const isAhead = ({ appointment_at }: Booked): boolean => Date.parse(appointment_at) > Date.now();
/** Swedes write "YYYY-MM-DD". */
const dayOfVisit = ({ appointment_at }: Booked): string => dayOf(Date.parse(appointment_at));

/** What the patient may still do is for the hospital to say. */
const shown = (one: Booked): Appointment => {
  const isOpen = ['WAITING', 'APPROVED'].includes(one.status.key) && isAhead(one);
  return {
    ...one,
    is_can_confirm: one.status.key === 'APPROVED' && isOpen && dayOfVisit(one) <= day(2),
    is_can_change: isOpen && dayOfVisit(one) > day(),
    is_can_cancel: isOpen || (one.status.key === 'CONFIRMED' && isAhead(one)),
  };
};

const mayActFor = (world: World, person: Person, patientId: string | number): boolean =>
  [...person.patients, ...membersOf(world, person).map(({ patient }) => patient?.id)].some(
    (id) => String(id) === String(patientId),
  );

const named = ({ world, person, params }: SignedInCall): Booked =>
  found(
    appointmentsIn(world).find(
      ({ appointment_id, patient_id }) =>
        String(appointment_id) === params.appointmentId &&
        (!params.patientId || String(patient_id) === params.patientId) &&
        mayActFor(world, person, patient_id),
    ),
    'APPOINTMENT_NOT_FOUND',
  );

/** The home screen's cards. */
export const visitsOf = (world: World, person: Person): SmartNavigationLists => {
  const card = (one: Booked): SmartNavigation => ({
    appointment_id: one.appointment_id,
    hn: one.hn,
    vn_an: one.vn,
    account: one.account,
    appointment_date: dayOfVisit(one),
    appointment_at: one.appointment_at,
    status: one.status,
    clinic: { name_th: one.clinic?.name_th, name_en: one.clinic?.name_en },
    ...memberDetail(world, person, one.patient_id),
  });
  const shared = membersOf(world, person).flatMap(({ patient, has_current_family_consent }) =>
    has_current_family_consent ? [patient?.id] : [],
  );
  const theirs = appointmentsIn(world).filter(
    ({ patient_id, status: { key } }) => [...person.patients, ...shared].includes(patient_id) && key !== 'CANCELLED',
  );
  return {
    today_visits: theirs.filter((one) => dayOfVisit(one) === day()).map(card),
    appointments: theirs.filter((one) => dayOfVisit(one) > day()).map(card),
  };
};

const slotOn = (world: World, patientId: number, date: string, slotId: unknown): string => {
  const time = timeOfSlot(slotId);
  if (!time || !/^\d{4}-\d\d-\d\d$/.test(date)) throw new Refusal(400, 'CREATE_APPOINTMENT_FAIL');
  const appointment_at = instantOf(date, time);
  const isTaken = appointmentsIn(world).some(
    (one) => one.patient_id === patientId && one.appointment_at === appointment_at && one.status.key !== 'CANCELLED',
  );
  if (isTaken) throw new Refusal(400, 'APPOINTMENT_ALREADY_EXISTS');
  return appointment_at;
};

const nextId = (world: World): number =>
  Math.max(73000, ...appointmentsIn(world).map(({ appointment_id }) => appointment_id)) + 1;

/** Booking and moving answer with the clinic's hospital, and name the id differently. */
const asBooked = (one: Booked): Appointment => ({
  ...shown(one),
  id: one.appointment_id,
  clinic: { ...one.clinic, account: one.account },
});

export const appointments: Routes = {
  'GET /user-api/users/me/appointments': ({ world, person }) =>
    ok<Appointment[]>(
      appointmentsIn(world)
        .filter(({ patient_id }) => person.patients.includes(patient_id))
        .map(shown),
    ),
  'GET /user-api/users/me/appointments/{appointmentId}': (call) => ok<Appointment>(shown(named(call))),
  'GET /user-api/patients/{patientId}/appointments': ({ world, person, params }) => {
    if (!mayActFor(world, person, params.patientId)) throw new Refusal(404, 'PATIENT_NOT_FOUND');
    return ok<Appointment[]>(
      appointmentsIn(world)
        .filter(({ patient_id }) => String(patient_id) === params.patientId)
        .map(shown),
    );
  },
  'GET /user-api/patients/{patientId}/appointments/{appointmentId}': (call) => ok<Appointment>(shown(named(call))),

  'POST /user-api/patients/{patientId}/appointments': ({ world, person, params, body }) => {
    if (!mayActFor(world, person, params.patientId)) throw new Refusal(400, 'PATIENT_NOT_FOUND');
    const patientId = Number(params.patientId);
    const appointment_at = slotOn(world, patientId, body.date, body.time_slot_id);
    const isInsured = body.med_right_key === 'SSO' && INSURED.includes(patientId);
    const clinicId = isInsured && !body.clinic_id ? undefined : Number(body.clinic_id);
    const booked = book(world, nextId(world), [patientId, clinicId], appointment_at, 'WAITING', {
      doctor_id: body.doctor_id,
      med_right: rightOf(body.med_right_key),
      procedure: body.procedure ?? null,
      contract_company: body.contract_company_id ? companyNamed(body.contract_company_id) : null,
      ...(body.mobile_phone && { mobile_phone: body.mobile_phone }),
    });
    appointmentsIn(world).push(booked);
    return ok<Appointment>(asBooked(booked));
  },

  'PATCH /user-api/patients/{patientId}/appointments/{appointmentId}': (call) => {
    const one = named(call);
    if (!shown(one).is_can_confirm) throw new Refusal(400, 'CONFIRM_APPOINTMENT_FAIL');
    one.status = status('CONFIRMED');
    return ok<Appointment>(shown(one));
  },

  'DELETE /user-api/patients/{patientId}/appointments/{appointmentId}': (call) => {
    const one = named(call);
    if (!shown(one).is_can_cancel) throw new Refusal(400, 'CANCEL_APPOINTMENT_FAIL');
    one.status = status('CANCELLED');
    one.logs = [...(one.logs ?? []), { type: 'cancel', change_reason_remark: call.body.cancel_reason_remark }];
    return ok({});
  },

  /** The hospital's system books anew, under another id. */
  'PUT /user-api/patients/{patientId}/appointments/{appointmentId}': (call) => {
    const one = named(call);
    if (!shown(one).is_can_change) throw new Refusal(400, 'CREATE_APPOINTMENT_FAIL');
    one.appointment_at = slotOn(call.world, one.patient_id, call.body.date, call.body.time_slot_id);
    one.appointment_id = nextId(call.world);
    return ok<Appointment>(asBooked(one));
  },

  'GET /user-api/patients/{patientId}/med_rights': ({ params }) =>
    ok<MedicalRight[]>(RIGHTS.filter(({ is_sso }) => !is_sso || INSURED.includes(Number(params.patientId)))),
  'GET /user-api/cancel_reasons': () => ok<CancelReason[]>(reasons),
};
