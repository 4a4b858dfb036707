import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Text } from '@/components/base/Text';
import { Loading } from '@/components/modals/Loading';
import { Window, WindowHost } from '@/components/modals/Window';
import { store } from '@/store';
import { resetAllModal } from '@/store/modal';
import { front } from '@/utils/front';
import { type AppNavigation, useAppNavigation } from '@/utils/navigation';
import { useLoadingModal } from './useLoadingModal';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, object | undefined>>();

/** What each screen can do, by its name. */
const at: Record<string, { navigation: AppNavigation; openLoading: () => () => void }> = {};

const screenNamed = (name: string, content?: ReactNode) => {
  const Screen = () => {
    const navigation = useAppNavigation();
    const openLoading = useLoadingModal();
    useEffect(() => {
      at[name] = { navigation, openLoading };
    });
    return content;
  };
  return Screen;
};

const HomeStack = screenNamed('HomeStack');
const AddVaccines = screenNamed(
  'AddVaccines',
  <Window isOpen>
    <Text>vaccines</Text>
  </Window>,
);
const ConfereceCall = screenNamed('ConfereceCall');

const NO_EDGES = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const App = ({ children }: { children?: ReactNode }) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={NO_EDGES}>
      <NavigationContainer
        ref={container}
        onReady={() => {
          front.follow(() => container.getRootState());
          front.changed();
        }}
        onStateChange={front.changed}
      >
        <Stack.Navigator>
          <Stack.Screen name="HomeStack" component={HomeStack} />
          <Stack.Screen name="AddVaccines" component={AddVaccines} />
          <Stack.Screen name="ConfereceCall" component={ConfereceCall} />
        </Stack.Navigator>
        {children}
      </NavigationContainer>
      <Loading />
      <WindowHost />
    </SafeAreaProvider>
  </Provider>
);

const open = (name: string) => act(() => container.navigate(name as never));
const shown = () => container.getCurrentRoute()?.name;

beforeEach(() => void store.dispatch(resetAllModal()));
afterEach(() => front.follow(() => undefined));

it('an answer that comes during a call leaves the call alone, and moves its own screen on afterwards', async () => {
  render(<App />);
  await open('AddVaccines');
  await open('ConfereceCall');
  act(() => at.AddVaccines.navigation.goBack());
  expect(shown()).toBe('ConfereceCall');
  act(() => container.goBack());
  expect(shown()).toBe('HomeStack');
});

it('an answer for a screen that has been left moves nothing any more', async () => {
  render(<App />);
  await open('AddVaccines');
  const { navigation } = at.AddVaccines;
  act(() => container.goBack());
  act(() => navigation.navigate('ForceUpdate', {}));
  await open('ConfereceCall');
  expect(shown()).toBe('ConfereceCall');
  act(() => container.goBack());
  expect(shown()).toBe('HomeStack');
});

it('a window goes aside for the call, and is there again when its screen returns', async () => {
  render(<App />);
  await open('AddVaccines');
  expect(screen.getByText('vaccines')).toBeVisible();
  await open('ConfereceCall');
  expect(screen.queryByText('vaccines')).toBeNull();
  act(() => container.goBack());
  expect(screen.getByText('vaccines')).toBeVisible();
});

it('a window of the whole app belongs to the screen that opened it, and closes when that one is left', async () => {
  const close = jest.fn();
  const { rerender } = render(<App />);
  await open('ConfereceCall');
  rerender(
    <App>
      <Window isOpen onBack={close}>
        <Text>news</Text>
      </Window>
    </App>,
  );
  expect(screen.getByText('news')).toBeVisible();
  act(() => container.goBack());
  expect(screen.queryByText('news')).toBeNull();
  expect(close).toHaveBeenCalled();
});

it('the loading modal counts who needs it, and covers only the screens that do', async () => {
  render(<App />);
  const lifts = [0, 1].map(() => {
    let lift = () => {};
    act(() => {
      lift = at.HomeStack.openLoading();
    });
    return lift;
  });
  act(() => lifts[0]());
  act(() => lifts[0]());
  expect(screen.getByTestId('loading')).toBeTruthy();
  await open('ConfereceCall');
  expect(screen.queryByTestId('loading')).toBeNull();
  act(() => container.goBack());
  expect(screen.getByTestId('loading')).toBeTruthy();
  act(() => lifts[1]());
  expect(screen.queryByTestId('loading')).toBeNull();
});
