import { act } from '@testing-library/react-native';
import { apiClient } from '@/services/apiClient';
import type { User } from '@/services/types/core';
import type { HealthMemberParam } from '@/services/types/family';
import { store } from '@/store';
import { setUser } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreenHook } from '@/testing/screen';
import { useMyHealthResultsDetails } from './checkups/useMyHealthResultsDetails';
import { useLabResult } from './labs/useLabResult';
import { useLabResultDetails } from './labs/useLabResultDetails';
import { useMedicine } from './medicines/useMedicine';
import { useMedicineList } from './medicines/useMedicineList';
import { useVaccinesList } from './vaccines/useVaccinesList';

const member = (isAllow: boolean): HealthMemberParam => ({ id: 501, patient: { id: 32 }, isAllow });

const get = jest.spyOn(apiClient, 'get');

/** The requests for somebody's records, wherever their query stands. */
const asked = () =>
  get.mock.calls
    .map(([url, query]) => `${url} ${JSON.stringify(query ?? {})}`)
    .filter((request) => request.includes('/patients/') || request.includes('/me/'));

const open = async (hook: () => unknown, params: object) => {
  renderScreenHook(hook, params);
  await act(async () => undefined);
};

beforeEach(() => {
  get.mockReset().mockResolvedValue({ success: true, data: [] });
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 7 } }));
});

const SCREENS: [name: string, hook: () => unknown, requests: string[], params: object][] = [
  ['medicines', useMedicine, ['medicine_visits'], {}],
  ['medicines of a visit', useMedicineList, ['medicine_visits'], { data: { visit_key: 'k1' } }],
  ['laboratory results', useLabResult, ['labs', 'labs_compared'], {}],
  ['results of a request', useLabResultDetails, ['labs/k1'], { requestKey: 'k1' }],
  [
    'check-up',
    useMyHealthResultsDetails,
    ['checkups/c1', 'checkups/c1/labs', 'checkups/c1/xrays'],
    { checkup_no: 'c1' },
  ],
  ['vaccines', useVaccinesList, ['suggestion_vaccines', 'used_vaccines', 'bought_vaccines'], {}],
];

test.each(SCREENS)('the %s of a family member are asked for by record and member', async (_, hook, parts, params) => {
  await open(hook, { ...params, member: member(true) });
  for (const part of parts) {
    const requests = asked().filter((request) => new RegExp(`/user-api/patients/32/${part}[? ]`).test(request));
    expect(requests).toEqual([expect.stringMatching(/member_id(=|":)501/)]);
  }
  expect(asked().filter((request) => !request.includes('/patients/32/'))).toEqual([]);
});

test.each(SCREENS.filter(([name]) => name !== 'check-up'))(
  'nothing of the %s is asked for when the member has not agreed',
  async (_, hook, _parts, params) => {
    await open(hook, { ...params, member: member(false) });
    expect(asked()).toEqual([]);
  },
);

test('a check-up bears the name of the member whose it is', async () => {
  store.dispatch(setUser({ uuid: 'u', profile: { firstname: 'Malee' } } as User));
  const details = { id: 501, member_user: { profile: { firstname: 'Mana' } } };
  const { result } = renderScreenHook(useMyHealthResultsDetails, { member: details });
  await act(async () => undefined);
  expect(result.current.name).toBe('Mana');
});
