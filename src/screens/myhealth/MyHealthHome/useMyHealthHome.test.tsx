import { act } from '@testing-library/react-native';
import { consentService } from '@/services/consentService';
import { MyHealthService } from '@/services/MyHealthService';
import type { ConsentRecord, HospitalAccount } from '@/services/types/core';
import type { RecordKind } from '@/screens/shared/records/RecordTiles';
import { store } from '@/store';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { setUser } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useMyHealthHome } from './useMyHealthHome';

const consent = (...approved: string[]): ConsentRecord => ({
  key: 'health',
  document: { consented_at: '2025-01-01' },
  codes: ['C31', 'C32', 'C33', 'C34', 'C35'].map((code) => ({ code, is_approved: approved.includes(code) })),
});
const hospital = (patient: object = {}): HospitalAccount => ({
  key: 'sv1',
  group: 'sv',
  patient: { id: 7, ...patient },
});

const showConsent = jest.fn();
const open = async () => {
  const { result } = renderScreenHook(() => useMyHealthHome(showConsent));
  await act(async () => undefined);
  return result;
};
const opened = async (kind: RecordKind) => {
  const { current } = await open();
  act(() => current.press(kind));
  return moves.at(-1)?.[1];
};

const agreed = (...codes: string[]) =>
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: true, data: consent(...codes) });
const checkups = jest.spyOn(MyHealthService, 'PATIENTS_ME_CHECK_UPS');

beforeEach(() => {
  jest.clearAllMocks();
  delete settings.health_consent;
  store.dispatch(resetAllStates());
  store.dispatch(setCurrentHospital(hospital()));
  checkups.mockResolvedValue({ success: true, data: [] });
  jest.spyOn(MyHealthService, 'CHECK_UP_REPORT').mockResolvedValue({ success: true, data: [] });
});

test.each<[RecordKind, string]>([
  ['labs', 'LabResults'],
  ['imaging', 'HealthConsent'],
  ['medicines', 'HealthConsent'],
  ['vaccines', 'HealthConsent'],
  ['allergies', 'Allergy'],
])('who agreed to lab results alone opens with %s: %s', async (kind, route) => {
  agreed('C31');
  expect(await opened(kind)).toBe(route);
  expect(checkups).not.toHaveBeenCalled();
});

test.each([
  ['adult', 'Vaccines'],
  ['child', 'VaccinesList'],
  [undefined, 'VaccinesList'],
])('the vaccines of a patient of the type %s open %s', async (patient_type, route) => {
  agreed('C35');
  // The account tells the patient as a number, the person as a text.
  store.dispatch(setUser({ patients: patient_type ? [{ id: '7', patient_type }] : [] }));
  expect(await opened('vaccines')).toBe(route);
});

test('without a hospital every tile leads to one', async () => {
  agreed('C31', 'C33', 'C34', 'C35');
  store.dispatch(setCurrentHospital(''));
  for (const kind of ['labs', 'imaging', 'medicines', 'vaccines', 'allergies'] as const) {
    expect(await opened(kind)).toBe('HospitalSync');
  }
});

test('a hospital without check-ups shows none and asks for none', async () => {
  agreed('C32');
  expect((await open()).current.checkup.isShown).toBe(true);
  expect(checkups).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(setCurrentHospital(hospital({ is_checkup_disabled: true }))));
  expect((await open()).current.checkup.isShown).toBe(false);
  expect(checkups).toHaveBeenCalledTimes(1);
});

test('a new check-up takes the place of last year’s once the person comes back to the tab', async () => {
  agreed('C32');
  const checkup = (checkup_no: string) => ({ checkup_no, patient: { id: 7 } });
  checkups.mockResolvedValue({ success: true, data: [checkup('2024')] });
  const result = await open();
  checkups.mockResolvedValue({ success: true, data: [checkup('2025'), checkup('2024')] });
  await blur();
  await focus();
  expect(result.current.checkup.latest?.checkup_no).toBe('2025');
});

test('the latest check-up is the user’s own, not that of a friend for whom she has booked', async () => {
  agreed('C32');
  store.dispatch(setUser({ patients: [{ id: 7 }], others: [{ id: 8 }] }));
  const data = [8, 8, 8, 8, 8, 7].map((id, at) => ({ checkup_no: `${id}`, patient: { id }, is_current: !at }));
  checkups.mockImplementation(async (query) => ({ success: true, data: data.slice(0, Number(query?.limit ?? 100)) }));
  // The card draws the current one alone.
  expect((await open()).current.checkup.latest).toMatchObject({ checkup_no: '7', is_current: true });
});

test('an unknown consent opens nothing; when it has never been given, its screen comes by itself', async () => {
  const ask = jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: false });
  const result = await open();
  expect(result.current.consent).toMatchObject({ isKnown: false, hasFailed: true });
  expect(Object.values(result.current.mayOpen)).not.toContain(true);
  expect(showConsent).not.toHaveBeenCalled();

  ask.mockResolvedValue({ success: true, data: { ...consent(), document: { consented_at: null } } });
  await act(async () => result.current.consent.reload());
  expect(showConsent).toHaveBeenCalledTimes(1);
});

test('who comes back without network finds the tiles of the consent that is known', async () => {
  const ask = agreed('C31');
  const result = await open();
  ask.mockResolvedValue({ success: false });
  await blur();
  await focus();
  expect(result.current.consent).toMatchObject({ isKnown: true, hasFailed: false });
  expect(result.current.mayOpen.labs).toBe(true);
});
