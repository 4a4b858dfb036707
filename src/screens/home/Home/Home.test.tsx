import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { SmartNavigations } from '@/components/Cards/homeCards/SmartNavigations';
import { Pagination } from '@/components/Images';
import { WindowHost } from '@/components/modals/Window';
import { changeLanguage } from '@/lang';
import { SelectCurrentHospital } from '@/screens/shared/hospitals/SelectCurrentHospital';
import { appointmentService } from '@/services/appointmentService';
import { paymentService } from '@/services/paymentService';
import type { SmartNavigation } from '@/services/types/home';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { linkState } from '@/store/hospitalLink';
import { getCurrentAppointment } from '@/store/appointment';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { modalGuest, modalResult, selectModal } from '@/store/modal';
import { setGuest, setNotificationCount, setSmartNavigation, setUser } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreen, renderScreenHook } from '@/testing/screen';
import { front } from '@/utils/front';
import { NotificationBell } from './NotificationBell';
import { OpenBusiness } from './OpenBusiness';
import { usePressSmartNavigate } from './usePressSmartNavigate';

jest.mock('@/services/paymentService', () => ({ paymentService: { UPDATE_INVOICE_BY_ID: jest.fn() } }));
jest.mock('@/services/userService', () => ({ userService: { GET_NAVIGATIONS: jest.fn() } }));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(resetAllStates());
  await changeLanguage('en');
});

describe('the box of the current hospital', () => {
  const patients = [{ id: 1 }];
  const profile = { cid: '11', mobile_no: '08', birth_date: '1980-01-01' };
  const hospital = { key: 'sv1', group: 'sv' as const, shortname_en: 'Sorvana', shortname_th: 'ซอร์วานา' };
  const press = (name: string) => {
    renderScreen(<SelectCurrentHospital />);
    fireEvent.press(screen.getByRole('button', { name }));
    return { guest: modalGuest(store.getState()), hospitals: selectModal(store.getState()) };
  };

  test('asks a guest to sign in', () => {
    store.dispatch(setGuest(true));
    expect(press('Sign in')).toEqual({ guest: true, hospitals: false });
    expect(moves).toEqual([]);
  });

  test('leads somebody without records to the first one', () => {
    store.dispatch(setUser({ uuid: 'u', profile, patients: [] }));
    expect(press('Connect patient')).toEqual({ guest: false, hospitals: false });
    expect(linkState(store.getState()).isSyncHospital).toBe(true);
    expect(moves).toContainEqual([
      'navigate',
      'ChoseHospital',
      {
        valueCidPass: '11',
        valueEmailPhone: '08',
        valueDob: '1980-01-01',
        refresh: true,
      },
    ]);
  });

  test.each([
    ['Sorvana', hospital],
    ['ซอร์วานา', { ...hospital, shortname_en: '' }],
    ['Please select hospital', '' as const],
  ])('says "%s" and opens the list', (name, current) => {
    store.dispatch(setUser({ uuid: 'u', profile, patients }));
    store.dispatch(setCurrentHospital(current));
    expect(press(name)).toEqual({ guest: false, hospitals: true });
  });
});

test.each([
  [0, null],
  [99, '99'],
  [100, '99+'],
])('%i unread notifications', (count, badge) => {
  store.dispatch(setNotificationCount(count));
  renderScreen(<NotificationBell onPress={jest.fn()} />);
  expect(screen.queryByText(/\d/)?.props.children[0] ?? null).toBe(badge);
});

test.each<[SmartNavigation, unknown[] | undefined]>([
  [
    { cardKey: 'appointments', appointment_id: 7 },
    ['YourAppointment', { appointment_id: 7, isCurrentAppointment: true }],
  ],
  [
    { cardKey: 'today_visits', appointment_id: 7, member_id: 9 },
    ['YourAppointment', { appointment_id: 7, isCurrentAppointment: true, isCardSmartNavigation: true, member_id: 9 }],
  ],
  [{ cardKey: 'payments', id: 5 }, ['PaymentDetails', { invoice_id: 5, isHistory: false }]],
  [{ cardKey: 'payments', id: 5, member_id: 9 }, ['PaymentDetails', { invoice_id: 5, isHistory: false, member_id: 9 }]],
  [{ cardKey: 'doctor_queues', id: 5 }, undefined],
])('the card %j opens %j', (item, opened) => {
  renderScreenHook(usePressSmartNavigate).result.current(item);
  expect(moves).toEqual(opened ? [['navigate', ...opened]] : []);
  if (item.appointment_id) expect(getCurrentAppointment(store.getState())).toEqual(item);
});

test('cards that were away for a moment start at the first one again', () => {
  const cards: SmartNavigation[] = [1, 2, 3].map((id) => ({ cardKey: 'payments', id }));
  store.dispatch(setSmartNavigation(cards));
  renderScreen(<OpenBusiness />);
  const dot = () => screen.UNSAFE_getByType(Pagination).props.currentIndex;
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 5000 } } });
  expect(dot()).toBe(2);

  act(() => void store.dispatch(setSmartNavigation(false)));
  act(() => void store.dispatch(setSmartNavigation(cards)));
  expect(dot()).toBe(0);
});

test('a new call comes to the front, and a known one leaves whoever looks at another card alone', () => {
  const bills: SmartNavigation[] = [1, 2].map((id) => ({ cardKey: 'payments', id }));
  const call = (id: number): SmartNavigation => ({ cardKey: 'doctor_queues', id, event: 'CALL', queue_no: `A${id}` });
  const visit: SmartNavigation = { cardKey: 'appointments', appointment_id: 5 };
  const show = (...cards: SmartNavigation[]) => act(() => void store.dispatch(setSmartNavigation([...cards, visit])));
  show(...bills);
  renderScreen(<OpenBusiness />);
  const list = screen.UNSAFE_getByType(ScrollView);
  const width: number = list.props.snapToInterval;
  const moveTo = jest.spyOn(list.instance, 'scrollTo');
  const movedTo = () => moveTo.mock.calls.splice(0).map(([{ x }]: any) => x / width);
  const swipeTo = (place: number) => fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: place * width } } });

  show(...bills, call(3), call(4));
  expect(movedTo()).toEqual([2]);
  swipeTo(0);
  show(bills[0], call(3), call(4));
  expect(movedTo()).toEqual([]);
  // The second of them is in front when the first has passed.
  swipeTo(2);
  show(bills[0], call(4));
  expect(movedTo()).toEqual([1]);
});

test("a friend's first visit bears the name before there is a hospital number", async () => {
  const account = { key: 'sv1', group: 'sv' as const };
  const others = [{ id: 2, account, firstname_en: 'Somsri', lastname_en: 'Meesuk' }];
  store.dispatch(setUser({ uuid: 'u', patients: [{ id: 1, account }], others }));
  store.dispatch(setSmartNavigation([7, 8].map((id) => ({ cardKey: 'appointments', appointment_id: id, account }))));
  jest
    .spyOn(appointmentService, 'GET_MY_APPOINTMENTS_DETAIL_BY_ID')
    .mockImplementation(async (id) => ({ success: true, data: { patient_id: id === 7 ? 1 : 2 } }));
  renderScreen(<OpenBusiness />);
  await act(async () => undefined);
  expect(screen.getAllByText(/Somsri Meesuk/)).toHaveLength(1);
});

describe('medicine', () => {
  const queue: SmartNavigation = { cardKey: 'doctor_queues', event: 'CALL', queue_no: 'A1' };
  const show = (invoice?: number) =>
    renderScreen(
      <>
        <SmartNavigations data={queue} cardKey="doctor_queues" isReceiveMedicine={invoice} invoiceId={invoice} />
        <WindowHost />
      </>,
    );
  const button = () => screen.getByText('ยืนยันการรับยา', { hidden: true });
  const confirm = async () => {
    fireEvent.press(button());
    expect(update).not.toHaveBeenCalled();
    await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Yes' })));
  };
  const update = jest.mocked(paymentService.UPDATE_INVOICE_BY_ID);
  const navigations = jest.mocked(userService.GET_NAVIGATIONS);

  test('is confirmed only where there is an invoice for it, whatever the queue says', () => {
    show();
    expect(screen.queryByRole('button')).toBeNull();
    show(3);
    expect(button()).toBeEnabled();
  });

  test('is confirmed once, and the cards come anew before the button answers again', async () => {
    let answer = (_: unknown) => {};
    update.mockResolvedValue({ success: true, data: {} as never });
    navigations.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
    show(3);
    await confirm();
    expect(update.mock.calls).toEqual([[3, { is_receive_medicine: true }]]);
    expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type: 'success' });
    expect(button()).toBeDisabled();
    await act(async () => answer({ success: true, data: {} }));
    expect(button()).toBeEnabled();
  });

  test('is confirmed for the person who was asked about, though one more bill moves the cards', async () => {
    const bill: SmartNavigation = { cardKey: 'payments', id: 9 };
    const waiting = [801, 802].map((invoice_id) => ({ ...queue, member_id: invoice_id, invoice_id }));
    store.dispatch(setSmartNavigation(waiting));
    update.mockResolvedValue({ success: false, status: 400 });
    renderScreen(
      <>
        <OpenBusiness />
        <WindowHost />
      </>,
    );
    fireEvent.press(screen.getAllByText('ยืนยันการรับยา')[1]);
    act(() => void store.dispatch(setSmartNavigation([bill, ...waiting])));
    await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Yes' })));
    expect(update.mock.calls).toEqual([[802, { is_receive_medicine: true }]]);
  });

  test('a refusal is told, and the cards stay', async () => {
    update.mockResolvedValue({ success: false, status: 400 });
    show(3);
    await confirm();
    expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type: 'fail' });
    expect(navigations).not.toHaveBeenCalled();
    expect(button()).toBeEnabled();
  });

  test('is not told over a doctor who has called meanwhile, but on coming back', async () => {
    const open = (...names: string[]) =>
      act(async () => {
        front.follow(() => ({ routes: names.map((name) => ({ key: name, name })) }));
        front.changed();
      });
    let answer = (_: unknown) => {};
    update.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
    show(3);
    await confirm();
    await open('Shown', 'ConfereceCall');
    await act(async () => answer({ success: false, status: 400 }));
    expect(modalResult(store.getState()).isOpen).toBe(false);
    await open('Shown');
    expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type: 'fail' });
    front.follow(() => undefined);
  });
});
