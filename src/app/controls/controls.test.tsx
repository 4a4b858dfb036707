import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Provider } from 'react-redux';
import { handleDisplayNotification } from '@/hooks/displayNotification';
import { routeDeepLink, routeNotification } from '@/hooks/useNotification';
import * as alerts from '@/platform/alert';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { START } from '@/screens/payment/PaymentCheckOut/checkOut';
import { store } from '@/store';
import { setDues } from '@/store/dues';
import * as logouts from '@/store/loaders/logout';
import { NO_VISIT, setVisit } from '@/store/visit';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import * as pushToken from '@/utils/getFcmToken';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { HttpErrorControl } from './HttpErrorControl';
import { NotificationControl } from './NotificationControl';

const navigation = {
  interrupt: jest.fn(),
  navigate: jest.fn(),
  reset: jest.fn(),
} as unknown as jest.Mocked<AppNavigation>;

const refuse = (url: string, status: number, error_code?: string, authKey?: string) =>
  Event.emit('NEW_HTTP_ERROR', {
    error: { success: false, status, data: { error_code } },
    payload: { url, config: {}, ...(authKey && { authService: { authKey } }) },
  });

describe('an ended session', () => {
  let alert: jest.SpyInstance;

  beforeEach(async () => {
    alert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
    alert.mockClear();
    settings.api_token = 'token';
    settings.env = 'prod';
    await render(
      <Provider store={store}>
        <HttpErrorControl navigation={navigation} />
      </Provider>,
    );
  });

  it('raises one alert, however many requests fail', () => {
    refuse('/user-api/users/me', 401, 'TOKEN_INVALID');
    refuse('/user-api/accounts', 401, 'TOKEN_INVALID');
    refuse('/user-api/banners', 401, 'USER_INACTIVE');
    expect(alert).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['a wrong PIN', '/user-api/users/me/logins/pin', 401, 'USER_INACTIVE', undefined],
    ['another refusal', '/user-api/users/me', 403, 'USER_INACTIVE', undefined],
    ['a 401 of another kind', '/user-api/users/me', 401, 'NOT_ALLOWED', undefined],
    ['a refused token of the teleconsultation', '/patient-api/visits/7', 401, 'TOKEN_INVALID', 'ombrix'],
  ])('is not what %s means', (_, url, status, code, authKey) => {
    refuse(url, status, code, authKey);
    expect(alert).not.toHaveBeenCalled();
  });

  it.each([
    [true, 0],
    [false, 1],
  ])('is what a refusal of new tokens means, unless the build is the own one: %s', (is_vitaroConfig, alerts) => {
    settings.is_vitaroConfig = is_vitaroConfig;
    Event.emit('SIGN_IN_ENDED');
    expect(alert).toHaveBeenCalledTimes(alerts);
  });

  it('ends once, though the app also asks for the logout itself', async () => {
    const logout = jest.spyOn(logouts, 'logout').mockReturnValue(async () => undefined);
    refuse('/user-api/users/me', 401, 'TOKEN_INVALID');
    alert.mock.calls[0][2][0].onPress();
    Event.emit('FORCE_LOGOUT');
    await waitFor(() => expect(navigation.reset).toHaveBeenCalledWith('StarterStack'));
    expect(logout).toHaveBeenCalledTimes(1);
  });

  it('is told after the call, whose end it would be', () => {
    const stand = (name: string) => {
      front.follow(() => ({ routes: [{ key: name, name }] }));
      act(front.changed);
    };
    stand('ConfereceCall');
    refuse('/user-api/users/me', 401, 'TOKEN_INVALID');
    stand('QarTeleSeachClinic');
    expect(alert).not.toHaveBeenCalled();
    stand('VisitEnded');
    expect(alert).toHaveBeenCalledTimes(1);

    // A call that comes beneath the message does not end with it either.
    const logout = jest.spyOn(logouts, 'logout').mockClear();
    stand('ConfereceCall');
    alert.mock.lastCall[2][0].onPress();
    expect(logout).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledTimes(1);
    stand('VisitEnded');
    expect(alert).toHaveBeenCalledTimes(2);
    front.follow(() => undefined);
  });

  it('costs nobody the place in the queue unasked', () => {
    const place = { currentSession: {}, currentVisit: { id: 9001 } };
    store.dispatch(setVisit({ ...NO_VISIT, place }));
    const stand = (name: string) => {
      front.follow(() => ({ routes: [{ key: name, name }] }));
      act(front.changed);
    };
    const enter = () => stand('WaitingCall');
    Event.on('VISIT_NEWS', enter);
    stand('AppointmentStack');
    refuse('/user-api/users/me', 401, 'TOKEN_INVALID');
    alert.mock.lastCall[2].at(-1).onPress();
    expect(alert).toHaveBeenCalledTimes(1);

    // There is nothing to return to any more.
    store.dispatch(setVisit(NO_VISIT));
    stand('VisitEnded');
    expect(alert).toHaveBeenCalledTimes(2);
    expect(alert.mock.lastCall[2]).toHaveLength(1);
    Event.off('VISIT_NEWS', enter);
    front.follow(() => undefined);
  });

  it('concerns nobody who is not signed in', () => {
    delete settings.api_token;
    refuse('/user-api/users/me', 401, 'TOKEN_INVALID');
    expect(alert).not.toHaveBeenCalled();
  });
});

it.each([
  [{ click_action: 'OPEN_FAMILY_GIVER' }, 'MyFamilyHome', { isNotifiction: 'myFamily.caregiver' }],
  [{ click_action: 'OPEN_FAMILY_MEMBER' }, 'MyFamilyHome', { isNotifiction: 'myFamily.membership' }],
  [
    { click_action: 'OPEN_APPOINTMENT', click_id: '', source_id: '5', member_id: '2', patient_id: '9' },
    'YourAppointment',
    {
      isNotificationAppointment: true,
      appointment_id: '5',
      member_id: '2',
      patient_id: '9',
      isMemberAppointment: true,
    },
  ],
  [
    { click_action: 'OPEN_APPOINTMENT', click_id: '5', member_id: '2' },
    'YourAppointment',
    { isNotificationAppointment: true, appointment_id: '5', member_id: '2' },
  ],
  [
    { click_action: 'OPEN_INVOICE', click_id: '8', source_id: '5', patient_id: '9' },
    'PaymentDetails',
    { invoice_id: '8' },
  ],
  [
    { click_action: 'OPEN_INVOICE', click_id: '8', member_id: '2' },
    'PaymentDetails',
    { invoice_id: '8', member_id: '2' },
  ],
])('a notification with %j opens %s', (data, name, params) => {
  routeNotification(navigation, data);
  expect(navigation.interrupt).toHaveBeenLastCalledWith(name, params);
});

it('opens the home screen for a notification that names nothing', () => {
  routeNotification(navigation, {});
  expect(navigation.navigate).toHaveBeenLastCalledWith('TabStack', { screen: 'HomeStack' });
});

it('reads from a link only how the payment ended', () => {
  routeDeepLink(navigation, 'vitaro://TabStack?success=true&dozedave=12#x');
  expect(navigation.interrupt).toHaveBeenLastCalledWith('PaymentResults', {
    is_success: 'true',
    is_dozedave: '12',
    is_payment: true,
  });
});

it.each([
  ['ends the checkout of its own bill', 'own', 'navigate'],
  ['interrupts that of another one', 'another', 'interrupt'],
] as const)("the bank's link %s", (_case, screen, way) => {
  const bill = { payments: [], paid: [], round: 0 };
  store.dispatch(
    setDues({
      rounds: 0,
      bills: [
        { ...bill, due: { id: 8 }, screens: { another: START } },
        { ...bill, due: { id: 7 }, screens: { own: START }, at: 1 },
      ],
    }),
  );
  jest.spyOn(front, 'screen').mockReturnValueOnce({ key: screen, name: 'PaymentCheckOut' });
  jest.clearAllMocks();
  routeDeepLink(navigation, 'vitaro://payment?success=true');
  expect(navigation[way]).toHaveBeenCalledTimes(1);
});

it('shows a message once that arrives on two ways at the same time', async () => {
  const show = jest.spyOn(push, 'show').mockResolvedValue('done');
  const message = { messageId: 'm-1', notification: { title: 'New appointment' }, data: { click_id: '5' } };
  await Promise.all([handleDisplayNotification(message), handleDisplayNotification(message)]);
  expect(show.mock.calls).toEqual([[{ title: 'New appointment', body: undefined, data: { click_id: '5' } }]]);
});

it('shows no second copy of what the system has shown', async () => {
  const show = jest.spyOn(push, 'show').mockClear();
  await handleDisplayNotification({ messageId: 'm-2', notification: { title: 'New appointment' }, isShown: true });
  expect(show).not.toHaveBeenCalled();
});

it('shows nothing that is meant for somebody who has signed out', async () => {
  const show = jest.spyOn(push, 'show').mockClear();
  jest.spyOn(pushToken, 'isFcmTokenGivenUp').mockResolvedValueOnce(true);
  await handleDisplayNotification({ messageId: 'm-3', notification: { title: 'New appointment' } });
  expect(show).not.toHaveBeenCalled();
});

const openAt = async (name: string) => {
  const routes = [{ name }];
  const container = { dispatch: jest.fn(), getRootState: () => ({ routes }) };
  settings.api_token = 'token';
  await render(
    <Provider store={store}>
      <NavigationContainerRefContext value={container as unknown as ContextType<typeof NavigationContainerRefContext>}>
        <NotificationControl />
      </NavigationContainerRefContext>
    </Provider>,
  );
  return { routes, container };
};

it('opens a link wherever the person is, but not before the app is unlocked', async () => {
  const listen = jest.spyOn(links, 'listen');
  // An order that has just been made leaves nothing beneath it, the tabs neither.
  const { routes, container } = await openAt('PurchaseOrder');
  const tell = listen.mock.calls[0][0];
  tell('vitaro://payment?success=true');
  expect(container.dispatch).toHaveBeenCalledTimes(1);
  for (const name of ['StarterStack', 'ForceUpdate', 'PreHome']) {
    routes[0].name = name;
    tell('vitaro://payment?success=true');
  }
  expect(container.dispatch).toHaveBeenCalledTimes(1);
});

it('leaves a pressed message to the start of the app until it is unlocked', async () => {
  const onOpened = jest.spyOn(push, 'onOpened');
  const { routes, container } = await openAt('PreHome');
  Event.emit('SUBSCRIBE_MESSAGING');
  const press = onOpened.mock.calls[0][0];
  const message = { data: { click_action: 'OPEN_INVOICE', click_id: '8' } };

  expect(press(message)).toBe(false);
  expect(container.dispatch).not.toHaveBeenCalled();
  routes[0].name = 'TabStack';
  expect(press(message)).toBe(true);
  expect(container.dispatch).toHaveBeenCalledTimes(1);
});
