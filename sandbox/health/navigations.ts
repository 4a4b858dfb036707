import type { SmartNavigationLists } from '@/services/types/home';
import { hospitalOf } from '../data/hospitals';
import { ok, type Routes } from '../routes';
import { minutesAgo } from '../time';
import { kept, personNamed, type Person, type World } from '../world';
import { visitsOf } from './appointments';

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

/** A bill for her son, and medicine that waits for her. */
const mothersDay = (): SmartNavigationLists => ({
  payments: [
    {
      id: 70002,
      hn: '3-454184',
      account: hospitalOf('sv3'),
      member_id: 501,
      member_detail: {
        user_patient: {
          patient: { firstname: 'ภูผา', lastname: 'พงษ์ประเสริฐ', firstname_en: 'Phupha', lastname_en: 'Phongprasert' },
        },
        relation: { name_th: 'บุตร', name_en: 'Child' },
      },
      created_at: minutesAgo(80),
      total_net_amt: 1280,
    },
  ],
  doctor_queues: [
    {
      id: 71002,
      hn: '3-454147',
      account: hospitalOf('sv3'),
      event: 'DRUG_GET',
      queue_no: 'D114',
      clinic: 'ห้องจ่ายยา ชั้น 1',
      invoice_id: 70003,
    },
  ],
});

/** Bills and queues that are open for each person today, by the person's id. */
export const openBusiness = kept((world: World) => {
  const lists = new Map<Person['uuid'], SmartNavigationLists>();
  lists.set(personNamed(world, 'adult').uuid, busyDay());
  lists.set(personNamed(world, 'longNames').uuid, busyDay());
  lists.set(personNamed(world, 'parent').uuid, mothersDay());
  return lists;
});

const NOTHING: SmartNavigationLists = { payments: [], doctor_queues: [] };

/** The queue card goes once its medicine has been handed over. */
export const medicineReceived = (world: World, person: Person, invoiceId: string): void => {
  const lists = openBusiness(world).get(person.uuid);
  if (lists) lists.doctor_queues = lists.doctor_queues?.filter(({ invoice_id }) => String(invoice_id) !== invoiceId);
};

export const invoicePaid = (world: World, person: Person, invoiceId: string | number): void => {
  const lists = openBusiness(world).get(person.uuid);
  if (lists) lists.payments = lists.payments?.filter(({ id }) => String(id) !== String(invoiceId));
};

export const navigations: Routes = {
  'GET /user-api/users/me/navigations': ({ world, person }) =>
    ok<SmartNavigationLists>({
      ...NOTHING,
      ...openBusiness(world).get(person.uuid),
      ...visitsOf(world, person),
    }),
};
