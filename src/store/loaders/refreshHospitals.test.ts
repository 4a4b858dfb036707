import type { HospitalAccount, Patient } from '@/services/types/core';
import { chooseHospital } from './refreshHospitals';

const accounts = ['bangkok', 'phuket'].map((key) => ({ key })) as HospitalAccount[];
const patient = (key?: string, is_default = false) => ({ id: 1, is_default, account: key && { key } }) as Patient;

test.each([
  ['the default patient', [patient('bangkok'), patient('phuket', true)], 'phuket'],
  ['the first patient where none is the default', [patient('phuket'), patient('bangkok')], 'phuket'],
  ['the first patient where the default one has no hospital here', [patient('phuket'), patient('x', true)], 'phuket'],
  ['nobody where the first patient has none either', [patient(), patient('phuket')], undefined],
  ['nobody without patients', undefined, undefined],
])('the current hospital is that of %s', (_, patients, key) => {
  expect(chooseHospital(accounts, patients)?.key).toBe(key);
});
