/*
 * Answers what is waiting for a person today: unpaid bills, queues at the hospital and the visits
 * that visitsOf adds. The lists are built by hand for a few named people and held in openBusiness,
 * by uuid. medicineReceived and invoicePaid take entries out of those same lists, so the next
 * navigations call no longer shows them. That depends on openBusiness giving back the same map for
 * the same world.
 */
import type { SmartNavigation, SmartNavigationLists } from '@/services/types/home';
import { hospitalOf } from '../data/hospitals';
import { found, ok, type Routes } from '../routes';
import { minutesAgo } from '../time';
import { kept, personNamed, type Person, type World } from '../world';
import { visitsOf } from './appointments';
import { memberDetail } from './family';

const busyDay = (): SmartNavigationLists => ({
  payments: [
    {
      id: 70001,
      hn: '1-453037',
      vn_an: 'O0101-0871',
      account: hospitalOf('sv1'),
      created_at: minutesAgo(35),
      total_net_amt: 3450.5,
    },
  ],
  doctor_queues: [
    {
      id: 71001,
      hn: '1-453074',
      vn_an: 'O0101-0934',
      account: hospitalOf('bm1'),
      event: 'CALL',
      queue_no: 'A027',
      room: '12',
      clinic: 'คลินิกอายุรกรรม',
      clinic_queue_count: 5,
      room_queue_count: 2,
    },
  ],
});

/** Whose card it is, by the hospital record. */
const cardOf = (world: World, person: Person, patientId: number): SmartNavigation => {
  // Callers spread this card first and write id after it, so the id of the bill or queue wins over
  // one that the member details might bring.
  const { hn, hospital } = found(world.records.find(({ id }) => id === patientId));
  return { hn, account: hospitalOf(hospital), ...memberDetail(world, person, patientId) };
};

/** A bill for her son, and medicine that waits for her. */
const mothersDay = (world: World, mother: Person): SmartNavigationLists => ({
  payments: [{ ...cardOf(world, mother, 9032), id: 70002, created_at: minutesAgo(80), total_net_amt: 1280 }],
  doctor_queues: [
    {
      ...cardOf(world, mother, 9031),
      id: 71002,
      event: 'DRUG_GET',
      queue_no: 'D114',
      clinic: 'ห้องจ่ายยา ชั้น 1',
      invoice_id: 70003,
    },
  ],
});

/** He has brought his mother and his son, and has a bill of his own. */
const fathersDay = (world: World, father: Person): SmartNavigationLists => ({
  payments: [
    { ...cardOf(world, father, 9033), id: 70031, created_at: minutesAgo(15), total_net_amt: 1050 },
    { ...cardOf(world, father, 9032), id: 70032, created_at: minutesAgo(25), total_net_amt: 1280 },
    { ...cardOf(world, father, 9011), id: 70033, created_at: minutesAgo(40), total_net_amt: 3450.5 },
  ],
  doctor_queues: [
    {
      ...cardOf(world, father, 9032),
      id: 71003,
      event: 'DRUG_WAIT',
      queue_no: 'D027',
      clinic: 'ห้องจ่ายยา ชั้น 1',
      clinic_queue_count: 4,
    },
    {
      ...cardOf(world, father, 9011),
      id: 71004,
      event: 'CALL',
      queue_no: 'B008',
      room: '3',
      clinic: 'คลินิกหัวใจและหลอดเลือด',
      room_queue_count: 1,
    },
  ],
});

/** Bills and queues that are open for each person today, by the person's id. */
export const openBusiness = kept((world: World) => {
  // busyDay is called once per person on purpose: with one shared object, a bill paid by 'adult'
  // would vanish for 'longNames' too.
  const lists = new Map<Person['uuid'], SmartNavigationLists>();
  lists.set(personNamed(world, 'adult').uuid, busyDay());
  lists.set(personNamed(world, 'longNames').uuid, busyDay());
  const [parent, father] = [personNamed(world, 'parent'), personNamed(world, 'father')];
  lists.set(parent.uuid, mothersDay(world, parent));
  lists.set(father.uuid, fathersDay(world, father));
  return lists;
});

const NOTHING: SmartNavigationLists = { payments: [], doctor_queues: [] };

/** The queue card goes once its medicine has been handed over. */
export const medicineReceived = (world: World, person: Person, invoiceId: string): void => {
  // Queues are matched by invoice_id, not by their own id: '70003' removes queue 71002. A queue
  // without an invoice_id turns into the text 'undefined' and stays. Someone without lists is
  // passed over.
  const lists = openBusiness(world).get(person.uuid);
  if (lists) lists.doctor_queues = lists.doctor_queues?.filter(({ invoice_id }) => String(invoice_id) !== invoiceId);
};

export const invoicePaid = (world: World, person: Person, invoiceId: string | number): void => {
  // Here the bill's own id counts, compared as text because callers may pass a number or a string.
  // Once the father pays 70032, his bills 70031 and 70033 remain.
  const lists = openBusiness(world).get(person.uuid);
  if (lists) lists.payments = lists.payments?.filter(({ id }) => String(id) !== String(invoiceId));
};

/**
 * Later spreads win: NOTHING supplies empty lists for a person without an entry, and visitsOf
 * replaces a list of the same key.
 */
export const navigations: Routes = {
  'GET /user-api/users/me/navigations': ({ world, person }) =>
    ok<SmartNavigationLists>({
      ...NOTHING,
      ...openBusiness(world).get(person.uuid),
      ...visitsOf(world, person),
    }),
};
