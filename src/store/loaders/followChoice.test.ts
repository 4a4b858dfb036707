import { accountService } from '@/services/accountService';
import { appointmentService } from '@/services/appointmentService';
import { packageService } from '@/services/packageService';
import { patientService } from '@/services/patientService';
import type { Appointment } from '@/services/types/appointment';
import type { HospitalAccount, Patient } from '@/services/types/core';
import type { PackageOrder } from '@/services/types/package';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setUser } from '@/store/user';
import { selectCurrentHospital, setCurrentHospital } from '@/store/userHospitals';
import { followChoice } from './followChoice';

const at = (key: string, id: number): HospitalAccount => ({ key, group: 'sv', patient: { id } });
const [wrong, meant] = [at('chiangmai', 1), at('sukhumvit', 2)];
const records = (first: Partial<Patient>): Patient[] => [
  { id: 1, account: wrong, is_default: true, ...first },
  { id: 2, account: meant },
  { id: 3, account: at('phuket', 3) },
];
const booked = (patient_id: number, key = 'WAITING'): Appointment => ({ patient_id, status: { key } });

const change = jest.spyOn(patientService, 'UPDATE_MY_PATIENT');

const choose = async (first: Partial<Patient>, data: Appointment[], orders: PackageOrder[] = []) => {
  const user = { uuid: 'u', patients: records(first) };
  store.dispatch(setUser(user));
  store.dispatch(setCurrentHospital(wrong));
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: user });
  jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT').mockResolvedValue({ success: true, data: [wrong, meant] });
  jest.spyOn(appointmentService, 'GET_MY_APPOINTMENTS').mockResolvedValue({ success: true, data });
  jest.spyOn(packageService, 'GET_HISTORY_PACKAGES').mockResolvedValue({ success: true, data: orders });
  await store.dispatch(followChoice({ id: 2 }));
  const current = selectCurrentHospital(store.getState());
  return current && current.key;
};

beforeEach(() => change.mockReset().mockResolvedValue({ success: true, data: undefined }));

test.each<[string, Partial<Patient>, Appointment[], string, PackageOrder[]?]>([
  ['nothing but a tap', {}, [], 'sukhumvit'],
  ['nothing but a tap, and a booking at the other', {}, [booked(2), booked(3)], 'sukhumvit'],
  ['nothing but a tap, and a booking at a third', {}, [booked(3)], 'chiangmai'],
  ['an order', {}, [], 'chiangmai', [{ id: 1 }]],
  ['a cancelled order', {}, [], 'sukhumvit', [{ id: 1, status: { key: 'payment_cancelled' } }]],
  ['a cancelled appointment', {}, [booked(1, 'CANCELLED')], 'sukhumvit'],
  ['an appointment', {}, [booked(1)], 'chiangmai'],
  ['a proven record', { validated_at: '2026-01-01' }, [], 'chiangmai'],
  ['a visit', { hn: '12-34' }, [], 'chiangmai'],
])('another hospital is chosen after %s at the first one', async (_, first, appointments, key, orders = []) => {
  expect(await choose(first, appointments, orders)).toBe(key);
  expect(change).toHaveBeenCalledTimes(key === 'sukhumvit' ? 1 : 0);
});

test('home and setting stay together when the hospital refuses the change', async () => {
  change.mockResolvedValue({ success: false, status: 400 });
  expect(await choose({}, [])).toBe('chiangmai');
});
