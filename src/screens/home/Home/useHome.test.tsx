import { act } from '@testing-library/react-native';
import { store } from '@/store';
import { getDozEdave } from '@/store/loaders/getDozEdave';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { getUserMe } from '@/store/loaders/getUserMe';
import { refreshHospitals } from '@/store/loaders/refreshHospitals';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { modalLoading, openModalLoading } from '@/store/modal';
import {
  setDozEdave,
  setGuest,
  setProfile,
  setQarUuid,
  setSmartNavigationNews,
  setUser,
  userState,
} from '@/store/user';
import { setCurrentHospital, setHospitalList } from '@/store/userHospitals';
import { setListConfig } from '@/store/vitals';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useHome } from './useHome';

const mockStored = jest.fn();
jest.mock('@/services/createKeychainStorage', () => ({
  ENTRY: { FIRST_TIME_LOGIN: 'firstTimeLogin' },
  createKeychainStorage: () => ({ getItem: (entry: string) => mockStored(entry) }),
}));

const mockLoad = jest.fn();
const mockLoadMissing = jest.fn(async () => []);
let mockIsMissing = false;
jest.mock('./useContent', () => ({
  useContent: (key?: string) => {
    const { useCallback } = jest.requireActual('react');
    return { load: useCallback(() => mockLoad(key), [key]), loadMissing: mockLoadMissing, isMissing: mockIsMissing };
  },
}));

jest.mock('@/store/loaders/getUserMe', () => ({ getUserMe: jest.fn(() => async () => {}) }));
jest.mock('@/store/loaders/refreshHospitals', () => ({ refreshHospitals: jest.fn(() => async () => {}) }));
jest.mock('@/store/loaders/getDozEdave', () => ({ getDozEdave: jest.fn(() => async () => {}) }));
jest.mock('@/store/loaders/getSmartNavigations', () => ({ getSmartNavigations: jest.fn(() => async () => {}) }));

const open = async () => {
  const { result } = renderScreenHook(useHome);
  await act(async () => {});
  return result;
};
const isCovered = () => modalLoading(store.getState());
const hospital = (key: string) => ({ key, group: 'sv' as const, patient: { id: `${key} patient` } });

const count = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  store.dispatch(resetAllStates());
  mockLoad.mockResolvedValue([]);
  mockStored.mockResolvedValue(null);
  Event.on('GET_COUNT_NOTIFICATION', count);
});
afterEach(() => {
  Event.off('GET_COUNT_NOTIFICATION');
  jest.useRealTimers();
});

test('another hospital covers the screen until its own content is there, the same one changes nothing', async () => {
  store.dispatch(setCurrentHospital(hospital('sv1')));
  await open();
  expect(isCovered()).toBe(false);

  const ends: (() => void)[] = [];
  mockLoad.mockImplementation(() => new Promise<void>((resolve) => ends.push(resolve)));
  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv2'))));
  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv3'))));
  await act(async () => ends[0]());
  expect(isCovered()).toBe(true);
  await act(async () => ends[1]());
  expect(isCovered()).toBe(false);

  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv3'))));
  expect(mockLoad.mock.calls).toEqual([['sv1'], ['sv2'], ['sv3']]);
  expect(count).toHaveBeenCalledTimes(2);
});

test('the points are those of the patient whose hospital it is, as they are on the way back', async () => {
  store.dispatch(setCurrentHospital(hospital('sv1')));
  store.dispatch(setDozEdave({ dozedave_member: { point: 5 } }));
  await open();
  expect(getDozEdave).not.toHaveBeenCalled();
  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv2'))));
  expect(userState(store.getState()).dozEdave).toBe(0);
  expect(getDozEdave).toHaveBeenCalledWith({ patientId: 'sv2 patient', lang: 'th' });
  await blur();
  await focus();
  expect(getDozEdave).toHaveBeenCalledTimes(2);
});

test('another hospital chosen on a screen above leaves the cover to that screen', async () => {
  await open();
  await blur();
  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv2'))));
  expect(mockLoad).toHaveBeenLastCalledWith('sv2');
  expect(isCovered()).toBe(false);

  store.dispatch(openModalLoading());
  await act(async () => void store.dispatch(setCurrentHospital(hospital('sv3'))));
  expect(isCovered()).toBe(true);
});

test('a slow first load is covered too, but not as long as it may take', async () => {
  mockLoad.mockReturnValue(new Promise(() => {}));
  await open();
  act(() => jest.advanceTimersByTime(1000));
  expect(isCovered()).toBe(true);
  await act(async () => jest.advanceTimersByTime(4000));
  expect(isCovered()).toBe(false);
});

test('what could not load comes by itself, but not while the person is elsewhere, and at once on the way back', async () => {
  mockIsMissing = true;
  store.dispatch(setSmartNavigationNews({ at: 0, isMissing: true }));
  await open();
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(mockLoadMissing).toHaveBeenCalledTimes(2);
  expect(getSmartNavigations).toHaveBeenCalledTimes(2);
  await blur();
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(mockLoadMissing).toHaveBeenCalledTimes(2);
  await focus();
  expect(mockLoadMissing).toHaveBeenCalledTimes(3);
  mockIsMissing = false;
});

test('a pull asks for what belongs to the person, and for nothing of a guest', async () => {
  store.dispatch(setCurrentHospital(hospital('sv1')));
  const home = await open();
  await act(() => home.current.refresh());
  expect(getUserMe).toHaveBeenCalledTimes(1);
  expect(getDozEdave).toHaveBeenCalledWith({ patientId: 'sv1 patient', lang: 'th' });
  expect(getSmartNavigations).toHaveBeenCalledTimes(1);
  expect(refreshHospitals).toHaveBeenCalledTimes(1);
  expect(mockLoad).toHaveBeenCalledTimes(1);
  expect(home.current.refreshing).toBe(false);

  await act(async () => void store.dispatch(setHospitalList([hospital('sv1')])));
  await act(() => home.current.refresh());
  expect(refreshHospitals).toHaveBeenCalledTimes(1);

  jest.clearAllMocks();
  await act(async () => void store.dispatch(setGuest(true)));
  await act(() => home.current.refresh());
  expect(getUserMe).not.toHaveBeenCalled();
  expect(getSmartNavigations).not.toHaveBeenCalled();
});

test.each([
  ['new to the service', 'q-1', null, 1],
  ['who has seen the promotion', 'q-1', 'true', 0],
  ['without the service', undefined, null, 0],
])('somebody %s', async (_, uuid, stored, times) => {
  mockStored.mockResolvedValue(stored);
  if (uuid) store.dispatch(setQarUuid({ uuid }));
  const home = await open();
  expect(moves).toEqual(times ? [['navigate', 'Promote']] : []);
  if (times) await blur();
  act(() => jest.advanceTimersByTime(1500));
  expect(home.current.entranceVisible).toBe(false);
  await focus();
  expect(home.current.entranceVisible).toBe(!!times);

  // The same person's record comes anew with each refresh.
  if (uuid) await act(async () => void store.dispatch(setQarUuid({ uuid })));
  expect(moves).toHaveLength(times);
});

test('a survey that is due opens only where surveys are wanted, and again with the next record', async () => {
  const person = () => setUser({ uuid: 'u', survey: { uuid: 's' } });
  store.dispatch(setListConfig({ features: { csat: false } }));
  store.dispatch(person());
  const home = await open();
  expect(home.current.survey).toBeUndefined();

  act(() => void store.dispatch(setListConfig({ features: { csat: true } })));
  expect(home.current).toMatchObject({ survey: { uuid: 's' }, surveyOpen: true });
  act(() => home.current.closeSurvey());
  expect(home.current.surveyOpen).toBe(false);
  expect((await open()).current.surveyOpen).toBe(false);
  act(() => void store.dispatch(setProfile({ firstname: 'New' })));
  expect(home.current.surveyOpen).toBe(false);
  act(() => void store.dispatch(person()));
  expect(home.current.surveyOpen).toBe(true);
});
