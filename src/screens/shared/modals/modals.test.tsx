import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { storage } from '@/platform/storage';
import { secureStore } from '@/platform/secureStore';
import { userService } from '@/services/userService';
import { store } from '@/store';
import * as modal from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { moves, renderScreen } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { settings } from '@/utils/settings';
import { Modal } from '.';
import { loadSheets, SheetHost } from '@/components/modals/BottomSheet';
import { Contact } from '@/components/modals/Contact';
import { hospitalEntries } from '@/components/modals/HospitalList';
import { onFirstEvent } from './onFirstUse';
import { ReasonDeleteAccount } from './ReasonDeleteAccount';
import { WindowHost } from '@/components/modals/Window';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/modals/sheetStandIn'));

const mockListeners = new Set<() => boolean>();
jest.mock('@/platform/backButton', () => ({
  backButton: {
    listen: (listener: () => boolean) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

const mockDial = jest.fn();
jest.mock('@/platform/links', () => ({ links: { dial: (number: string) => mockDial(number) } }));

beforeAll(loadSheets);

const show = (view: ReactNode) =>
  renderScreen(
    <>
      {view}
      <SheetHost />
      <WindowHost />
    </>,
  );

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
const slice = () => store.getState().rootReducer.modal;

/** Answers whether somebody kept the press from the others. */
const pressBack = () => {
  let kept = false;
  act(() => {
    kept = [...mockListeners].reverse().some((listener) => listener());
  });
  return kept;
};
const dragDown = () => fireEvent.press(screen.getByTestId('drag-down'));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  dispatch(modal.resetAllModal());
});

describe('a sheet that follows a flag', () => {
  test.each<[string, () => unknown]>([
    ['a drag', dragDown],
    ['its backdrop', () => fireEvent.press(screen.getByTestId('backdrop'))],
    ['the back button, which nobody else hears', () => expect(pressBack()).toBe(true)],
    ['its close action', () => dispatch(modal.closeModalGuest())],
  ])('closed by %s, turns the flag off and opens again', (_, close) => {
    show(<Modal.Guest />);
    for (let time = 0; time < 2; time += 1) {
      dispatch(modal.openModalGuest());
      screen.getByTestId('sheet');
      close();
      expect(screen.queryByTestId('sheet')).toBeNull();
      expect(slice().isOpenGuest).toBe(false);
    }
  });

  test('keeps the texts of a result until it has closed', () => {
    const onPress = jest.fn();
    show(<Modal.Result />);
    dispatch(modal.setModalResult({ isOpen: true, type: 'fail', title: 'Refused', buttonSection: true, onPress }));
    fireEvent.press(screen.getByRole('button', { name: 'อนุญาต' }));
    expect(onPress).toHaveBeenCalledTimes(1);
    screen.getByText('Refused');
    dragDown();
    expect(slice().isOpenResult).toEqual({ isOpen: false, type: 'fail' });
  });
});

test.each<[string, () => ReactNode, () => Parameters<typeof store.dispatch>[0], () => unknown]>([
  [
    'an outcome',
    () => <Modal.Result />,
    () => modal.setModalResult({ isOpen: true, title: 'not moved' }),
    () => screen.queryByText('not moved'),
  ],
  [
    'the way to call',
    () => <Contact />,
    modal.openModalContact,
    () => screen.queryByRole('button', { name: /Call Center/ }),
  ],
  [
    'the PIN',
    () => <Modal.PinFirst />,
    () => modal.openModalPinFirst(() => undefined),
    () => screen.queryByRole('button', { name: '1' }),
  ],
])('%s shows on the screen in front, whatever still stands open beneath a message', async (_, View, open, find) => {
  const routes = [{ key: 'booking', name: 'AppointmentStep8' }];
  front.follow(() => ({ routes }));
  // As in the app, it stands beside the screens.
  show(
    <NavigationRouteContext value={undefined}>
      <View />
    </NavigationRouteContext>,
  );
  dispatch(open());
  await wait(0);
  expect(find()).toBeTruthy();
  act(() => {
    routes.push({ key: 'message', name: 'YourAppointment' });
    front.changed();
  });
  expect(find()).toBeNull();
  dispatch(open());
  await wait(0);
  expect(find()).toBeTruthy();
  front.follow(() => undefined);
});

test('of two news that come at once, each is read', () => {
  show(<Modal.Result />);
  dispatch(modal.tellNews({ type: 'success', title: 'Paid' }));
  dispatch(modal.tellNews({ type: 'fail', title: 'Declined' }));
  screen.getByText('Paid');
  dragDown();
  screen.getByText('Declined');
  dragDown();
  expect(screen.queryByTestId('sheet')).toBeNull();
});

test('news that nobody has closed are told anew when their screen has gone, though not at the doctor', async () => {
  let routes = [{ key: 'checkout', name: 'PaymentCheckOut' }];
  front.follow(() => ({ routes }));
  // As in the app, it stands beside the screens.
  show(
    <NavigationRouteContext value={undefined}>
      <Modal.Result />
    </NavigationRouteContext>,
  );
  const isToldAt = async (name: string) => {
    act(() => {
      routes = [{ key: name, name }];
      front.changed();
    });
    await wait(0);
    return !!screen.queryByText('Paid');
  };
  dispatch(modal.tellNews({ type: 'success', title: 'Paid' }));
  await wait(0);
  expect([await isToldAt('ConfereceCall'), await isToldAt('PaymentResults')]).toEqual([false, true]);
  dragDown();
  expect(await isToldAt('TabStack')).toBe(false);
  front.follow(() => undefined);
});

describe('the error text', () => {
  test('stays until a press beside it, then runs what follows once', () => {
    const isGoBack = jest.fn(() => expect(slice().isOpenErrorText.isOpen).toBe(false));
    show(<Modal.ErrorText />);
    dispatch(modal.setModalErrorText({ isOpen: true, title: 'No answer', description: 'Try again', isGoBack }));
    expect(pressBack()).toBe(true);
    screen.getByText('No answer');
    fireEvent.press(screen.getByTestId('outside'));
    expect(screen.queryByText('No answer')).toBeNull();
    expect(isGoBack).toHaveBeenCalledTimes(1);
  });
});

test('who cannot see a failure, an outcome or a toast hears it once', async () => {
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  show(
    <>
      <Modal.ErrorText />
      <Modal.Result />
      <Modal.Alert />
    </>,
  );
  for (const [open, text] of [
    [modal.setModalErrorText({ isOpen: true, title: 'No answer', description: 'Try again' }), 'No answer\nTry again'],
    [modal.setModalResult({ isOpen: true, type: 'success', title: 'Booked' }), 'Booked'],
    [modal.setModalAlert({ isOpen: true, text: 'Copied' }), 'Copied'],
  ] as const) {
    said.length = 0;
    dispatch(open);
    await wait(1000);
    dispatch(modal.resetAllModal());
    await wait(1000);
    expect(said.map(([one]) => one)).toEqual([text]);
  }
});

describe('a toast', () => {
  test('goes after two seconds, and one closed early takes its timer along', async () => {
    show(<Modal.Favorite />);
    const open = () => dispatch(modal.setModalFav({ isOpen: true, isFav: true }));
    open();
    await wait(1500);
    fireEvent.press(screen.getByTestId('outside'));
    open();
    await wait(1900);
    expect(slice().isOpenFav.isOpen).toBe(true);
    await wait(100);
    expect(slice().isOpenFav).toEqual({ isOpen: false, isFav: true });
  });
});

describe('the contact sheet', () => {
  const call = () => {
    fireEvent.press(screen.getByRole('button', { name: /Call Center/ }));
    return mockDial.mock.calls.flat();
  };

  test('of the root dials the call centre', () => {
    show(<Contact />);
    dispatch(modal.openModalContact());
    expect(call()).toEqual(['5150']);
  });

  test('of a screen answers the flag alone, and tells the screen of a drag', () => {
    const closed = jest.fn();
    show(
      <>
        <Contact phoneOA="021112222" onPressBackdrop={closed} />
        <Contact />
      </>,
    );
    dispatch(modal.openModalContact());
    expect(call()).toEqual(['021112222']);
    dragDown();
    expect(closed).toHaveBeenCalledTimes(1);
    expect(slice().isOpenContact).toBe(false);
  });
});

describe('the logout', () => {
  const forced = jest.fn();
  beforeEach(async () => {
    Event.off('FORCE_LOGOUT');
    Event.on('FORCE_LOGOUT', forced);
    Object.assign(settings, { is_vitaroConfig: true, api_token: undefined });
    await storage.clear();
    await secureStore.removeItem('vt_token');
  });

  test.each<[string, () => unknown, number]>([
    ['somebody whom the app remembers', () => storage.setItem('user_uuid', 'u1'), 1],
    ['somebody without a birth date', () => secureStore.setItem('vt_token', 'token'), 1],
    ['nobody, whom nothing signs out', () => undefined, 0],
  ])('of %s', async (_, signIn, times) => {
    await signIn();
    show(<Modal.Logout />);
    dispatch(modal.openModalLogout());
    fireEvent.press(screen.getByRole('button', { name: 'ออกจากระบบ' }));
    await wait(199);
    expect(forced).not.toHaveBeenCalled();
    expect(slice().isOpenLogout).toBe(!times);
    await wait(1);
    expect(forced).toHaveBeenCalledTimes(times);
  });
});

describe('the account deletion', () => {
  const choose = (row: number) => fireEvent.press(screen.getAllByRole('radio')[row]);
  const button = () => screen.getByRole('button', { name: 'ลบบัญชี' });
  const confirm = () => fireEvent.press(button());
  const deletion = jest.spyOn(userService, 'DELETE_USER');

  beforeEach(async () => {
    dispatch(setUser({ uuid: 'u1' }));
    await storage.setItem('user_uuid', 'u1');
    await secureStore.setItem('vt_token', 'token');
    settings.my_health_verified = 'yes';
    show(<ReasonDeleteAccount />);
    dispatch(modal.openModalReasonDeleteAccount());
  });

  test('asks for a reason, and for words where the person has to find them', () => {
    expect(button()).toBeDisabled();
    choose(3);
    expect(button()).toBeDisabled();
    choose(0);
    expect(button()).toBeEnabled();
  });

  test('sends the reason as it was read and leaves nothing of the person', async () => {
    deletion.mockResolvedValue({ success: true, data: undefined });
    choose(3);
    fireEvent.changeText(screen.getByLabelText('โปรดระบุ'), 'moving');
    choose(1);
    confirm();
    await wait(0);
    expect(deletion).toHaveBeenCalledWith({ reason: 'ใช้งานยาก' });
    expect(await storage.getItem('user_uuid')).toBeNull();
    expect(await secureStore.getItem('vt_token')).toBeNull();
    expect(settings.my_health_verified).toBeUndefined();
    expect(userState(store.getState()).user).toEqual({});
    expect(moves).toContainEqual(['reset', 'StarterStack']);
  });

  test('refused, keeps everything and tells it', async () => {
    deletion.mockResolvedValue({ success: false });
    choose(0);
    confirm();
    await wait(0);
    expect(slice()).toMatchObject({ isOpenLoading: false, isOpenErrorText: { isOpen: true } });
    expect(await secureStore.getItem('vt_token')).toBe('token');
    expect(moves).toEqual([]);
  });
});

test('a hospital with two records of one number is listed once', () => {
  const account = (key: string) => ({ key, group: 'sv' as const });
  const entries = hospitalEntries([
    { id: 1, account: account('first') },
    { id: 1, account: account('second') },
    { id: 2, account: null },
    { id: 3, account: account('third') },
  ]);
  expect(entries.map(({ key, patient }) => [key, patient.id])).toEqual([
    ['first', 1],
    ['third', 3],
  ]);
});

test('what is called before its code has come hears the calls in order once it is there', async () => {
  const heard: unknown[] = [];
  const Sheet = () => {
    useEffect(() => {
      Event.on('OPEN_APPOINTMENT_CALENDAR', (payload) => heard.push(payload));
      Event.on('CLOSE_APPOINTMENT_CALENDAR', () => heard.push('close'));
    }, []);
    return null;
  };
  const Member = onFirstEvent('OPEN_APPOINTMENT_CALENDAR', ['CLOSE_APPOINTMENT_CALENDAR'], async () => Sheet);
  show(<Member />);
  await act(async () => {
    Event.emit('CLOSE_APPOINTMENT_CALENDAR');
    Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue: { dateTable: [] } });
    Event.emit('CLOSE_APPOINTMENT_CALENDAR');
  });
  expect(heard).toEqual([{ initialValue: { dateTable: [] } }, 'close']);
});
