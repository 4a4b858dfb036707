import { act } from '@testing-library/react-native';
import { allergyServices } from '@/services/allergyServices';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreenHook } from '@/testing/screen';
import { useAllergy } from './useAllergy';

const load = jest.spyOn(allergyServices, 'GET_ALLERGY');

const choose = (id: number) =>
  act(async () => void store.dispatch(setCurrentHospital({ key: `sv${id}`, group: 'sv', patient: { id } })));

const penicillin = { allergies_info: [{ title: { th: 'เพนิซิลลิน' } }] };

test('a failure never looks like "no allergies", nor does one hospital speak for another', async () => {
  load.mockResolvedValue({ success: false, status: 500 });
  await choose(1);
  const { result } = renderScreenHook(useAllergy);
  await act(async () => {});
  expect(result.current).toMatchObject({ record: undefined, hasFailed: true });

  load.mockResolvedValue({ success: true, data: penicillin });
  await act(() => result.current.refresh());
  expect(load).toHaveBeenLastCalledWith(1, { force: true });
  expect(result.current).toMatchObject({ record: penicillin, hasFailed: false, isRefreshing: false });

  load.mockResolvedValue({ success: false, status: 500 });
  await act(() => result.current.refresh());
  expect(result.current.record).toBe(penicillin);
  expect(modalError(store.getState()).isOpen).toBe(true);

  await choose(2);
  expect(load).toHaveBeenLastCalledWith(2, { force: false });
  expect(result.current).toMatchObject({ record: undefined, hasFailed: true });
});

test('a patient on whom nothing is recorded has no record, which is no failure', async () => {
  load.mockResolvedValue({ success: true, data: null });
  await choose(3);
  const { result } = renderScreenHook(useAllergy);
  await act(async () => {});
  expect(result.current).toMatchObject({ record: null, isLoading: false, hasFailed: false });
});

test('nothing is known of a hospital record whose id is missing, which does not make it an empty one', async () => {
  load.mockRestore();
  await act(async () => void store.dispatch(setCurrentHospital({ key: 'sv4', group: 'sv', patient: null })));
  const { result } = renderScreenHook(useAllergy);
  await act(async () => {});
  expect(result.current).toMatchObject({ record: undefined, isLoading: false, hasFailed: true });
});
