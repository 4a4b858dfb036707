import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { getForceAppointment, getSteps, setIsForceAppointment, setSteps } from '@/store/appointment';
import { modalError, modalMember, resetAllModal } from '@/store/modal';
import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';
import { type ForWhom, useAppointmentStep1 } from './useAppointmentStep1';

const mockNavigate = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const members = jest.spyOn(familyService, 'GET_MY_MEMBERS_LIST');
const opened = jest.fn();

const choose = async (forWhom: ForWhom) => {
  const { result } = renderHook(useAppointmentStep1, { wrapper });
  await act(async () => result.current.choose(forWhom));
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  Event.off('OPEN_FAMILY_BOTTOMSHEET');
  Event.on('OPEN_FAMILY_BOTTOMSHEET', opened);
});

test('a booking begins anew; the lists of appointments stay out of date', async () => {
  store.dispatch(setSteps({ item_4: 'SSO', otherPatient: { id: 1 } }));
  store.dispatch(setIsForceAppointment(true));
  settings.appointment_to_assessment = true;
  await choose('appointment-me');
  expect(getSteps(store.getState())).toMatchObject({ item_1: 'appointment-me', item_4: '' });
  expect(getSteps(store.getState()).otherPatient).toBeUndefined();
  expect(getForceAppointment(store.getState())).toBe(true);
  expect(settings.appointment_to_assessment).toBe(false);
  expect(mockNavigate.mock.calls).toEqual([['AppointmentStep2']]);
});

test('the family is asked for before its sheet opens, and a failure is told', async () => {
  members.mockResolvedValue({ success: true, data: [{ id: 5 }] });
  await choose('appointment-family');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(modalMember(store.getState())).toMatchObject({ isOpen: true, memberList: [{ id: 5 }] });

  members.mockResolvedValue({ success: false, status: 500 });
  await choose('appointment-family');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(modalMember(store.getState())).toMatchObject({ isOpen: false, memberList: '' });
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(mockNavigate).not.toHaveBeenCalled();
});
