import { act } from '@testing-library/react-native';
import { ombrixService } from '@/services/ombrixService';
import type { Page } from '@/services/types/core';
import { store } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { renderScreenHook } from '@/testing/screen';
import { filterDoctors } from './filterDoctors';
import { useDoctors } from './useDoctors';

const ofGroup = jest.spyOn(ombrixService, 'GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY');
const ofClinic = jest.spyOn(ombrixService, 'GET_DOCTORS_LIST');

const doctor = (id: number) => ({ id });
const page = (current_page: number): Page => ({ current_page, last_page: 2, per_page: 10, to: 0, total: 0 });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a list that opens with its first page goes on with the second, and ends with an empty one', async () => {
  const data = [doctor(1), doctor(2)];
  const { result } = renderScreenHook(() => useDoctors({ data }));
  await act(async () => undefined);
  expect(ofGroup).not.toHaveBeenCalled();

  ofGroup.mockResolvedValueOnce({ success: true, data: [doctor(2), doctor(3)], page: page(2) });
  await act(async () => {
    result.current.loadMore();
    result.current.loadMore();
  });
  expect(result.current.items?.map(({ id }) => id)).toEqual([1, 2, 3]);

  ofGroup.mockResolvedValueOnce({ success: true, data: [] });
  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());
  expect(ofGroup.mock.calls.map(([, query]) => query?.offset)).toEqual([11, 21]);
});

test('an empty list asks for the first doctors of its clinic, and after a failure only when told to', async () => {
  ofClinic.mockResolvedValueOnce({ success: false, status: 500 });
  const { result } = renderScreenHook(() => useDoctors({ is_has_clinic: true, clinicID: 7 }));
  await act(async () => undefined);
  await act(async () => result.current.loadMore());
  expect(result.current).toMatchObject({ hasFailed: true, items: undefined });

  ofClinic.mockResolvedValueOnce({ success: true, data: [doctor(1)], page: page(1) });
  await act(async () => result.current.retry());
  expect(result.current.items).toHaveLength(1);
  expect(ofClinic.mock.calls.map(([clinic, query]) => [clinic, query?.offset])).toEqual([
    [7, 0],
    [7, 0],
  ]);
});

test('who has chosen a hospital sees its doctors alone, on whatever page they stand', async () => {
  store.dispatch(setCallingStep({ ...callingState(store.getState()), hospital: { id: 201 } }));
  const at = (id: number, account: number) => ({ id, clinic: { id, account: { id: account } } });
  ofGroup.mockResolvedValueOnce({ success: true, data: [at(1, 101)], page: page(1) });
  ofGroup.mockResolvedValueOnce({ success: true, data: [at(2, 101), at(3, 201)], page: page(2) });
  const { result } = renderScreenHook(() => useDoctors({ data: null }));
  await act(async () => undefined);
  expect(result.current).toMatchObject({ items: [], hasMore: true });
  await act(async () => result.current.loadMore());
  expect(result.current.items?.map(({ id }) => id)).toEqual([3]);
});

test('a search finds names of doctors and clinics in either language', () => {
  const doctors = [
    { id: 1, name: 'นพ. ปิยะ', name_en: 'Piya', clinic: { id: 1, name: 'หัวใจ', name_en: 'Heart', is_online: true } },
    { id: 2, name: 'พญ. ชนิดา', clinic: null },
  ];
  const ids = (text: string, onlyOnline = false) => filterDoctors(doctors, text, onlyOnline).map(({ id }) => id);
  expect([ids(''), ids(' heart '), ids('ชนิดา'), ids('', true)]).toEqual([[1, 2], [1], [2], [1]]);
});
