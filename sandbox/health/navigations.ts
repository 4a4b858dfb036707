import type { SmartNavigationLists } from '@/services/types/home';
import { hospitalOf } from '../data/hospitals';
import { ok, type Routes } from '../routes';
import { at, day, minutesAgo } from '../time';
import { kept, personNamed, type Person, type World } from '../world';

const clinic = (name_th: string, name_en: string) => ({ name_th, name_en });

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
  today_visits: [
    {
      appointment_id: 72002,
      hn: '1-453037',
      vn_an: null,
      account: hospitalOf('sv1'),
      appointment_date: day(),
      appointment_at: at(0, '14:30'),
      status: { key: 'APPROVED' },
      clinic: clinic('คลินิกหัวใจและหลอดเลือด', 'Heart Clinic'),
    },
    {
      appointment_id: 72001,
      hn: '1-453074',
      vn_an: 'O0101-0934',
      account: hospitalOf('bm1'),
      appointment_date: day(),
      appointment_at: at(0, '09:00'),
      status: { key: 'CONFIRMED' },
      clinic: clinic('คลินิกอายุรกรรม', 'Internal Medicine Clinic'),
    },
  ],
  appointments: [
    {
      appointment_id: 72003,
      hn: '1-453037',
      account: hospitalOf('sv1'),
      appointment_date: day(1),
      appointment_at: at(1, '10:15'),
      status: { key: 'WAITING' },
      clinic: clinic('คลินิกทันตกรรม', 'Dental Clinic'),
    },
    {
      appointment_id: 72004,
      hn: '1-453037',
      account: hospitalOf('sv1'),
      appointment_date: day(6),
      appointment_at: at(6, '08:00'),
      status: { key: 'APPROVED' },
      clinic: clinic('ศูนย์ตรวจสุขภาพ', 'Check-up Center'),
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

/** What is open for each person at the hospitals today, by the person's id. */
export const openBusiness = kept((world: World) => {
  const lists = new Map<Person['uuid'], SmartNavigationLists>();
  lists.set(personNamed(world, 'adult').uuid, busyDay());
  lists.set(personNamed(world, 'longNames').uuid, busyDay());
  lists.set(personNamed(world, 'parent').uuid, mothersDay());
  return lists;
});

const NOTHING: SmartNavigationLists = { payments: [], doctor_queues: [], today_visits: [], appointments: [] };

/** The queue card goes once its medicine has been handed over. */
export const medicineReceived = (world: World, person: Person, invoiceId: string): void => {
  const lists = openBusiness(world).get(person.uuid);
  if (lists) lists.doctor_queues = lists.doctor_queues?.filter(({ invoice_id }) => String(invoice_id) !== invoiceId);
};

export const navigations: Routes = {
  'GET /user-api/users/me/navigations': ({ world, person }) =>
    ok<SmartNavigationLists>({ ...NOTHING, ...openBusiness(world).get(person.uuid) }),
};
