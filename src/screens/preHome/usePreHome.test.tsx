import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { push } from '@/platform/push';
import { store } from '@/store';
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

it('opens what launched the app above the tabs, however long the phone takes to tell of it', async () => {
  jest.useFakeTimers();
  settings.api_token = 'token';
  jest.spyOn(push, 'initialMessage').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return { data: { click_action: 'OPEN_INVOICE', click_id: '8' } };
  });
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
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['TabStack', 'PaymentDetails']);
});
