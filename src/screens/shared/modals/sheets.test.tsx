import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { doctorsService } from '@/services/doctorsService';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { getSteps, resetAllAppointmentStep, setSteps } from '@/store/appointment';
import * as modal from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { changeLanguage } from '@/lang';
import { moves, renderScreen } from '@/testing/screen';
import { type AppEvents, Event, type EventName } from '@/utils/Event';
import { front } from '@/utils/front';
import { AppointmentCalendar } from './AppointmentCalendar';
import { AppointmentTime } from '@/components/modals/AppointmentTime';
import { BirthTime } from '@/components/modals/BirthTime';
import { loadSheets, SheetHost } from '@/components/modals/BottomSheet';
import { DeleteMember } from './DeleteMember';
import { FamilyMember } from '@/components/modals/FamilyMember';
import { PackageCheckout } from '@/components/modals/PackageCheckout';
import { type PackageOption } from '@/services/types/package';
import { PaymentSlipLanguage } from '@/components/modals/PaymentSlipLanguage';
import { firstDay } from './useAppointmentCalendar';
import { isFree } from '@/components/modals/useAppointmentTime';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/modals/sheetStandIn'));

beforeAll(loadSheets);

const show = (view: ReactNode) =>
  renderScreen(
    <>
      {view}
      <SheetHost />
    </>,
  );

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
const slice = () => store.getState().rootReducer.modal;
const press = (name: string | RegExp) =>
  fireEvent.press(screen.queryByRole('radio', { name }) ?? screen.getByRole('button', { name }));
const dragDown = () => fireEvent.press(screen.getByTestId('drag-down'));

const heard = <Name extends EventName>(name: Name) => {
  const listener = jest.fn<void, [AppEvents[Name]]>();
  Event.on(name, listener);
  return listener;
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2025-03-12T10:00:00+07:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await changeLanguage('en');
  dispatch(modal.resetAllModal());
  dispatch(resetAllAppointmentStep());
});

describe('the date sheet', () => {
  test.each([
    [2025, 3, '2025-03-12'],
    [2025, 4, '2025-04-01'],
    [2026, 3, '2026-03-01'],
    [2025, 2, '2025-03-12'],
  ])('begins the month %i-%i on %s', (year, month, first) => {
    expect(firstDay({ year, month })).toBe(first);
  });

  const table = jest.spyOn(doctorsService, 'GET_DOCTOR_DATETABLE_BY_DOCTOR_ID');

  const openAndTurnPage = async () => {
    dispatch(setSteps({ item_7: { id: 7 } }));
    show(<AppointmentCalendar />);
    await act(async () =>
      Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue: { dateTable: [{ date: '2025-03-20', status: false }] } }),
    );
    expect(await screen.findByRole('radio', { name: /20 March/ })).toBeDisabled();
    press(/21 March/);
    const arrow = screen.getByRole('button', { name: 'Next month' });
    await act(async () => press('Next month'));
    return arrow;
  };

  test('opens on the day that the booking shows', async () => {
    const answer = heard('SET_DATE_APPOINTMENT');
    show(<AppointmentCalendar />);
    await act(async () =>
      Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue: { dateTable: [], selectDay: '2025-04-16' } }),
    );
    expect(screen.getByRole('radio', { name: /16 April/ })).toBeChecked();
    press('Confirm');
    expect(answer).toHaveBeenCalledWith('2025-04-16');
  });

  test('of a moved appointment, whose doctor is away on its day, it takes today', async () => {
    const answer = heard('SET_DATE_APPOINTMENT');
    show(<AppointmentCalendar />);
    const initialValue = { dateTable: [{ date: '2025-03-20', status: false }], selectDay: '2025-03-20' };
    await act(async () => Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue }));
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    press(/12 March/);
    press('Confirm');
    expect(answer).toHaveBeenCalledWith('2025-03-12');
  });

  test('chooses the first open day of the next month, and the page keeps its place', async () => {
    const answer = heard('SET_DATE_APPOINTMENT');
    table.mockResolvedValue({ success: true, data: { date_list: [{ date: '2025-04-01', status: false }] } });
    const arrow = await openAndTurnPage();
    expect(table).toHaveBeenCalledWith(7, { begin_date: '2025-04-01' });
    expect(screen.getByRole('radio', { name: / 1 April/ })).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Next month' })).toBe(arrow);
    press('Confirm');
    expect(answer).toHaveBeenCalledWith('2025-04-02');
    expect(screen.queryByTestId('sheet')).toBeNull();
  });

  test('turned forward and back, it chooses no day that is too early for the doctor', async () => {
    table.mockResolvedValue({ success: true, data: { date_list: [] } });
    dispatch(setSteps({ item_7: { id: 7 } }));
    show(<AppointmentCalendar />);
    const initialValue = { dateTable: [], selectDay: '2025-03-20', earliest: '2025-03-14' };
    await act(async () => Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue }));
    await act(async () => press('Next month'));
    expect(screen.getByRole('radio', { name: / 1 April/ })).toBeChecked();
    await act(async () => press('Previous month'));
    expect(screen.getByRole('radio', { name: /14 March/ })).toBeChecked();
  });

  test('takes no day of a month in which the doctor is away', async () => {
    const answer = heard('SET_DATE_APPOINTMENT');
    const date_list = Array.from({ length: 30 }, (_, at) => ({
      date: `2025-04-${String(at + 1).padStart(2, '0')}`,
      status: false,
    }));
    table.mockResolvedValue({ success: true, data: { date_list } });
    await openAndTurnPage();
    expect(screen.getByText('April 2025')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    press('Confirm');
    expect(answer).not.toHaveBeenCalled();
  });

  test('returns to the chosen day when the next month does not come', async () => {
    table.mockResolvedValue({ success: false });
    await openAndTurnPage();
    expect(screen.getByRole('radio', { name: /21 March/ })).toBeChecked();
    expect(slice()).toMatchObject({ isOpenLoading: false, isOpenErrorText: { isOpen: true } });
  });
});

describe('the time sheet', () => {
  const slot = { id: 1, time_from: '09:00', time_to: '10:00', is_available: true };

  test.each([
    ['taken', { ...slot, is_available: false }, undefined, false],
    ['without a limit', slot, undefined, true],
    ['ending now', slot, 0, true],
    ['ending now, without hours in advance', slot, null, true],
    ['ending a minute ago', { ...slot, time_to: '09:59' }, 0, false],
    ['ending within the hours in advance', { ...slot, time_to: '11:59' }, 2, false],
    ['ending with them', { ...slot, time_to: '12:00' }, 2, true],
  ])('a slot %s', (_, one, bookingHours, free) => {
    expect(isFree(one, { selectDay: '2025-03-12', bookingHours })).toBe(free);
  });

  const initialValue = {
    selectDay: '2025-03-13',
    timeZone: [
      { id: 1, value: 'morning', active: false },
      { id: 2, value: 'afternoon', active: true },
      { id: 3, value: 'evening', active: true },
    ],
    timeList: [
      { time_of_day: 'evening', time_slots: [{ ...slot, id: 2, time_from: '18:00' }] },
      { time_of_day: 'afternoon', time_slots: [{ ...slot, time_from: '13:00' }] },
    ],
  };
  const open = () => act(() => Event.emit('OPEN_APPOINTMENT_TIME', { initialValue }));
  const radio = (name: string) => screen.getByRole('radio', { name });

  test('shows the first time of day that has slots, and sends the chosen one', () => {
    const answer = heard('SET_TIME_APPOINTMENT');
    show(<AppointmentTime />);
    open();
    expect(radio('Morning')).toBeDisabled();
    expect(radio('Afternoon')).toBeChecked();
    fireEvent.press(radio('13:00'));
    fireEvent.press(radio('Evening'));
    press('Confirm');
    expect(answer).toHaveBeenCalledWith(expect.objectContaining({ id: 1, time_from: '13:00' }));
    expect(screen.queryByTestId('sheet')).toBeNull();
  });

  test('forgets the chosen slot however it closes', () => {
    const [answer, reset] = [heard('SET_TIME_APPOINTMENT'), heard('RESET_APPOINTMENT_TIME')];
    show(<AppointmentTime />);
    open();
    fireEvent.press(radio('13:00'));
    dragDown();
    expect(reset).toHaveBeenCalledTimes(1);
    open();
    expect(radio('13:00')).not.toBeChecked();
    expect(answer).not.toHaveBeenCalled();
  });
});

describe('the family sheet', () => {
  const account = { key: 'sv1', group: 'sv' as const };
  const members = [
    { id: 1, has_current_family_consent: true, patient: { id: 11, account }, member_user: named('Mali') },
    { id: 2, has_current_family_consent: false, patient: { id: 12, account }, member_user: named('Somchai') },
    { id: 3, has_current_family_consent: true, patient: null, member_user: named('Nok') },
  ];

  beforeEach(() => {
    dispatch(setSteps({ item_1: 'appointment-family', item_2: { key: 'old', group: 'bm' } }));
    dispatch(modal.setModalMember({ isOpen: true, memberList: members }));
    show(<FamilyMember />);
    act(() => Event.emit('OPEN_FAMILY_BOTTOMSHEET'));
  });

  test('stores the pick before the booking goes on', () => {
    const movesAtChange: number[] = [];
    const stop = store.subscribe(() => {
      if (getSteps(store.getState()).selectMember) movesAtChange.push(moves.length);
    });
    press(/Mali/);
    stop();
    expect(movesAtChange[0]).toBe(0);
    expect(getSteps(store.getState())).toEqual({
      item_1: 'appointment-family',
      item_2: account,
      item_3: 'appointment-hospital',
      item_4: 'SELFPAY',
      selectMember: members[0],
    });
    expect(moves).toEqual([['navigate', 'AppointmentStep5']]);
    expect(slice().isOpenMember).toEqual({ isOpen: false });
  });

  test('never books for somebody else', () => {
    expect(screen.getByRole('button', { name: /Somchai/ })).toBeDisabled();
    press(/Nok/);
    expect(moves).toEqual([]);
    expect(slice().isOpenErrorText.isOpen).toBe(true);
  });
});

function named(firstname: string) {
  return { profile: { firstname } };
}

test.each([
  [true, { title: 'myFamily.deleteMemberSuccessful', type: 'success' }],
  [false, { title: 'myFamily.deleteMemberFailed', subTitle: 'login.invalidPINSub', type: 'error' }],
])('a member is removed (%s): a page tells it, and the record is as at first', async (success, page) => {
  jest.spyOn(familyService, 'DELETE_MY_MEMBER_BY_ID').mockResolvedValue({ success, status: 400 } as never);
  // The page beneath has asked about somebody else.
  const [earlier, question] = [7, 5].map((memberId) => ({ isOpen: true, memberId }));
  show(
    <>
      <DeleteMember question={earlier} />
      <DeleteMember question={question} />
    </>,
  );
  dispatch(modal.setModalDeleteMember(earlier));
  dispatch(modal.setModalDeleteMember(question));
  await act(async () => press('Confirm'));
  expect(familyService.DELETE_MY_MEMBER_BY_ID).toHaveBeenCalledWith(5);
  expect(moves).toContainEqual(['navigate', 'ScanError', { ...page, onPress: expect.any(Function) }]);
  expect(slice().isDeleteMember).toEqual({ isOpen: false, isSuccess: false, giverId: '', memberId: '' });
});

test('whoever is called by a doctor meanwhile learns on coming back that a caregiver is gone', async () => {
  const open = (...names: string[]) =>
    act(async () => {
      front.follow(() => ({ routes: names.map((name) => ({ key: name, name })) }));
      front.changed();
    });
  let answer = (_: unknown) => {};
  jest
    .spyOn(familyService, 'DELETE_MY_GIVER_BY_ID')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  const question = { isOpen: true, giverId: 6 };
  show(<DeleteMember question={question} />);
  dispatch(modal.setModalDeleteMember(question));
  await act(async () => press('Confirm'));
  await open('Shown', 'ConfereceCall');
  await act(async () => answer({ success: true }));
  expect(moves).toEqual([]);
  await open('Shown');
  expect(moves).toMatchObject([['navigate', 'ScanError', { title: 'myFamily.deleteGiverSuccessful' }]]);
  front.follow(() => undefined);
});

test.each([
  [0, 0],
  [5, 0],
  [6, 1],
  [13, 2],
  [83, 2],
  [84, 3],
  [180, 3],
  [181, undefined],
  [-1, undefined],
])('a child of %i months is told the range %s', (childMonth, id) => {
  const setRangeMonth = jest.fn();
  show(<BirthTime isOpen={false} onClose={jest.fn()} childMonth={childMonth} setRangeMonth={setRangeMonth} />);
  expect(setRangeMonth.mock.calls.map(([range]) => range.id)).toEqual(id === undefined ? [] : [id]);
});

test('the package sheet hands on what is wanted first, and starts anew afterwards', () => {
  const onPress = jest.fn();
  const option = (id: number): PackageOption => ({ id, title_en: `Option ${id}`, qty: 0, sale_price: id * 100 });
  const data = { id: 1, package_items: [option(1), option(2), option(3)] };
  const sheet = (isOpen: boolean) => (
    <>
      <PackageCheckout
        data={data}
        isModalCheckoutPackage={isOpen}
        closeModalCheckoutPackage={jest.fn()}
        count={3}
        setCountPlus={jest.fn()}
        setCountMinus={jest.fn()}
        onPress={onPress}
      />
      <SheetHost />
    </>
  );
  const { rerender } = renderScreen(sheet(true));
  const box = (id: number) => screen.getByRole('checkbox', { name: `Option ${id}` });
  expect(screen.getByRole('button', { name: 'Buy Now' })).toBeDisabled();
  for (const id of [3, 1, 2, 2]) fireEvent.press(box(id));
  expect(screen.getByText('1,200.00 THB')).toBeOnTheScreen();
  press('Buy Now');
  expect(onPress.mock.calls[0][0].map(({ id, qty }: PackageOption) => [id, qty])).toEqual([
    [1, 3],
    [3, 3],
    [2, 0],
  ]);
  rerender(sheet(false));
  rerender(sheet(true));
  expect(box(1)).not.toBeChecked();
});

test('the receipt language joins the invoice, and is remembered', () => {
  const invoice = { id: 4 };
  dispatch(setPayment({ step_1: invoice, step_2: { remarks: 'old' }, member_id: 9 }));
  show(<PaymentSlipLanguage />);
  dispatch(modal.openModalPaymentSlipLanguage());
  fireEvent.press(screen.getByRole('radio', { name: 'English' }));
  press('Confirm');
  expect(paymentState(store.getState())).toEqual({ step_1: invoice, step_2: { language: 'en' }, member_id: 9 });
  expect(moves).toContainEqual(['navigate', 'PaymentRequestByAddress']);
  dispatch(modal.openModalPaymentSlipLanguage());
  expect(screen.getByRole('radio', { name: 'English' })).toBeChecked();
});
