import { act } from '@testing-library/react-native';
import { packageService } from '@/services/packageService';
import type { ApiResult, HospitalAccount } from '@/services/types/core';
import type { PackageOrder } from '@/services/types/package';
import { store } from '@/store';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreenHook } from '@/testing/screen';
import { useHistoryPackage } from './useHistoryPackage';

it('shows the orders of the chosen hospital, whatever answers late, and no failure as an empty list', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const answers: ((reply: ApiResult<PackageOrder[]>) => void)[] = [];
  const load = jest.spyOn(packageService, 'GET_HISTORY_PACKAGES');
  load.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const choose = (key: string) => act(() => void store.dispatch(setCurrentHospital({ key } as HospitalAccount)));

  const { result } = renderScreenHook(useHistoryPackage);
  expect([result.current.hasHospital, load.mock.calls.length]).toEqual([false, 0]);
  choose('sv1');
  choose('bm1');
  await act(async () => answers[1]({ success: true, data: [{ id: 2 }] }));
  await act(async () => answers[0]({ success: true, data: [{ id: 1 }] }));
  expect(result.current.orders).toEqual([{ id: 2 }]);

  choose('sv2');
  await act(async () => answers[2]({ success: false }));
  expect(result.current).toMatchObject({ orders: undefined, hasFailed: true });
});
