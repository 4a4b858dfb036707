import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { consentService } from '@/services/consentService';
import { familyService } from '@/services/familyService';
import { MyHealthService } from '@/services/MyHealthService';
import type { ConsentRecord } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import { moves, renderScreenHook } from '@/testing/screen';
import * as screens from '@/utils/closeScreens';
import { useInformationFamily } from './useInformationFamily';

const approving = (...codes: string[]) =>
  ({ codes: codes.map((code) => ({ code, is_approved: true })) }) as ConsentRecord;
const mana = (more: Partial<Member> = {}): Member => ({
  id: 5,
  patient: { id: 70, age_year: 40 },
  consent: approving('C41'),
  ...more,
});

const members = jest.spyOn(familyService, 'GET_MY_MEMBER_BY_ID');
const consents = jest.spyOn(consentService, 'GET_MEMBER_CONSENTS');
const checkups = jest.spyOn(MyHealthService, 'MEMBER_PATIENTS_CHECK_UPS');
const results = jest.spyOn(MyHealthService, 'CHECK_UP_REPORT_DOCTOR_VITAL_SIGNS');

const open = async (member: Member, ...codes: string[]) => {
  members.mockImplementation(async () => ({ success: true, data: { ...member } }));
  consents.mockResolvedValue({ success: true, data: approving(...codes) });
  const { result } = renderScreenHook(useInformationFamily, { memberId: 5 });
  await act(async () => undefined);
  return result;
};

beforeEach(() => {
  jest.clearAllMocks();
  checkups.mockResolvedValue({ success: true, data: [{ checkup_no: 'c1' }] });
  results.mockResolvedValue({ success: true, data: { summary_memo: 'Well' } });
  for (const part of ['CHECK_UP_REPORT_LABS', 'CHECK_UP_REPORT_XRAY'] as const) {
    jest.spyOn(MyHealthService, part).mockResolvedValue({ success: false });
  }
});

test('of a member who has not agreed, no health record is asked for', async () => {
  for (const consent of [undefined, { codes: [{ code: 'C41', is_approved: false }] } as ConsentRecord]) {
    expect((await open(mana({ consent }), 'C31')).current.isShared).toBe(false);
  }
  expect(consents).not.toHaveBeenCalled();
  expect(checkups).not.toHaveBeenCalled();
});

test('each kind of record opens as the member has agreed to it, also for a caregiver without a hospital', async () => {
  const { current } = await open(mana(), 'C34');
  const isAllowed = (['labs', 'imaging', 'medicines', 'vaccines'] as const).map((kind) => {
    current.open[kind]();
    const [, route, params] = moves.at(-1)!;
    return [route, params.member.isAllow];
  });
  expect(isAllowed).toEqual([
    ['LabResults', false],
    ['XrayResults', false],
    ['Medicine', true],
    ['VaccinesList', false],
  ]);
});

test('the latest check-up comes with its results, whatever kinds of record the member shares', async () => {
  const { current } = await open(mana());
  expect(checkups).toHaveBeenCalledWith(70, { limit: 5, member_id: 5 });
  expect(results).toHaveBeenCalledWith(70, 'c1', { member_id: 5 });
  expect(current.checkup.steps.map(({ status }) => status)).toEqual([true, false, false, false]);
});

test('an unknown consent is a failure, not a refusal, and shares nothing', async () => {
  members.mockResolvedValue({ success: true, data: mana() });
  consents.mockResolvedValue({ success: false });
  const { result } = renderScreenHook(useInformationFamily, { memberId: 5 });
  await act(async () => undefined);
  expect(result.current).toMatchObject({ isShared: true, hasConsentFailed: true, checkup: { latest: {} } });
  result.current.open.labs();
  expect(moves.at(-1)?.[2].member.isAllow).toBe(false);
});

test('what a member no longer shares is gone when the app comes back to the front; a lost answer changes nothing', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const keepScreens = jest.spyOn(screens, 'keepScreens');
  const result = await open(mana(), 'C31');
  const comeBack = () =>
    act(async () => listen.mock.calls.filter(([event]) => event === 'change').forEach(([, tell]) => tell('active')));

  // No answer, and one of a gateway.
  for (const reply of [{ success: false }, { success: false, status: 404 }] as const) {
    members.mockResolvedValueOnce(reply);
    await comeBack();
  }
  expect(result.current).toMatchObject({ isShared: true, hasFailed: false });
  members.mockResolvedValueOnce({ success: true, data: mana({ consent: undefined }) });
  await comeBack();
  expect(result.current).toMatchObject({ isShared: false, isGone: false, checkup: { latest: undefined } });
  members.mockResolvedValueOnce({ success: false, status: 404, data: { error_code: 'MEMBER_NOT_FOUND' } });
  await comeBack();
  expect(result.current).toMatchObject({ isShared: false, isGone: true, member: undefined });
  expect(keepScreens).toHaveBeenCalledTimes(2);
});

test.each([
  [14, 'VaccinesList'],
  [15, 'Vaccines'],
])('the vaccines of a member aged %i open %s', async (age_year, route) => {
  const { current } = await open(mana({ patient: { id: 70, age_year } }), 'C35');
  current.open.vaccines();
  expect(moves.at(-1)?.[1]).toBe(route);
});
