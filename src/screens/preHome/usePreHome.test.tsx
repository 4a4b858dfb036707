import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RouteParams } from '@/constants/routeParams';
import { push } from '@/platform/push';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { store } from '@/store';
import { setQarUuid } from '@/store/user';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { settings } from '@/utils/settings';
import { usePreHome } from './usePreHome';

const Root = createNativeStackNavigator();
const Nested = createNativeStackNavigator();
const container = createNavigationContainerRef();

const Start = () => {
  usePreHome();
  return null;
};
const PreHome = () => (
  <Nested.Navigator>
    <Nested.Screen name="PreHome" component={Start} />
  </Nested.Navigator>
);
const Nothing = () => null;

const start = async () => {
  jest.useFakeTimers();
  settings.api_token = 'token';
  await render(
    <Provider store={store}>
      <NavigationContainer
        ref={container}
        onReady={() => front.follow(() => container.getRootState())}
        onStateChange={front.changed}
      >
        <Root.Navigator>
          <Root.Screen name="PreHome" component={PreHome} />
          <Root.Screen name="TabStack" component={Nothing} />
          <Root.Screen name="PaymentDetails" component={Nothing} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(6000));
  return container.getRootState()?.routes ?? [];
};

it('opens what launched the app above the tabs, however long the phone takes to tell of it', async () => {
  jest.spyOn(push, 'initialMessage').mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return { data: { click_action: 'OPEN_INVOICE', click_id: '8' } };
  });
  expect((await start()).map(({ name }) => name)).toEqual(['TabStack', 'PaymentDetails']);
});

it('leaves the news until whoever is new to the telemedicine service has been introduced to it', async () => {
  const tell = jest.fn();
  Event.on('OPEN_ANNOUNCEMENT', tell);
  store.dispatch(setQarUuid({ uuid: 'a' }));
  const [{ params }] = await start();
  const askForNews = async () => {
    (params as RouteParams['TabStack'])?.onAnnoucement?.();
    await act(() => jest.advanceTimersByTimeAsync(0));
  };
  await askForNews();
  expect(tell).not.toHaveBeenCalled();
  await createKeychainStorage().setItem(ENTRY.FIRST_TIME_LOGIN, 'true');
  await askForNews();
  expect(tell).toHaveBeenCalledTimes(1);
  Event.off('OPEN_ANNOUNCEMENT', tell);
});
