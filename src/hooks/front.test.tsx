import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { ReactTestInstance } from 'react-test-renderer';
import { Text } from '@/components/base/Text';
import { BottomSheet, loadSheets, SheetHost } from '@/components/modals/BottomSheet';
import { Loading } from '@/components/modals/Loading';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { Window, WindowHost } from '@/components/modals/Window';
import { store } from '@/store';
import { modalResult, resetAllModal } from '@/store/modal';
import { front } from '@/utils/front';
import { type AppNavigation, useAppNavigation } from '@/utils/navigation';
import { useLoadingModal } from './useLoadingModal';
import { useWhenInFront } from './useWhenInFront';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/modals/sheetStandIn'));

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, object | undefined>>();

/** What each screen can do, by its name. */
const at: Record<
  string,
  { navigation: AppNavigation; openLoading: () => () => void; whenInFront: ReturnType<typeof useWhenInFront> }
> = {};
const closeVaccines = jest.fn();

const screenNamed = (name: string, content?: ReactNode) => {
  const Screen = () => {
    const navigation = useAppNavigation();
    const openLoading = useLoadingModal();
    const whenInFront = useWhenInFront();
    useEffect(() => {
      at[name] = { navigation, openLoading, whenInFront };
    });
    return content;
  };
  return Screen;
};

const HomeStack = screenNamed('HomeStack');
const AddVaccines = screenNamed(
  'AddVaccines',
  <Window isOpen onBack={closeVaccines}>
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
          front.follow(() => (container.isReady() ? container.getRootState() : undefined));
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
      <SheetHost />
      <Loading />
      <WindowHost />
    </SafeAreaProvider>
  </Provider>
);

const open = (name: string) => act(() => container.navigate(name as never));
const shown = () => container.getCurrentRoute()?.name;

beforeAll(loadSheets);
beforeEach(() => {
  store.dispatch(resetAllModal());
  closeVaccines.mockClear();
});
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

it('whoever reads a message during a call finds the call again, wherever the message leads', async () => {
  render(<App />);
  await open('AddVaccines');
  await open('ConfereceCall');
  const routes = () => container.getRootState()!.routes.map(({ name }) => name);
  const call = ['HomeStack', 'AddVaccines', 'ConfereceCall'];

  act(() => at.ConfereceCall.navigation.navigate('AddVaccines', {}));
  expect(routes()).toEqual([...call, 'AddVaccines']);
  act(() => at.AddVaccines.navigation.backTo('HomeStack'));
  expect(routes()).toEqual([...call, 'HomeStack']);
  act(() => at.AddVaccines.navigation.reset('HomeStack'));
  expect(routes()).toEqual([...call, 'HomeStack']);
  act(() => at.HomeStack.navigation.reset('TabStack'));
  expect(routes()).toEqual(call);
  act(() => at.ConfereceCall.navigation.navigate('TabStack'));
  expect(routes()).toEqual(call);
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

it('a window goes with the screen that it is placed in', async () => {
  render(<App />);
  await open('AddVaccines');
  act(() => container.goBack());
  expect(closeVaccines).toHaveBeenCalledTimes(1);
});

it('whoever has left for good is told how it ended, after the call', async () => {
  render(<App />);
  await open('AddVaccines');
  const { whenInFront } = at.AddVaccines;
  const run = jest.fn();
  await open('ConfereceCall');
  act(() => whenInFront(run, { type: 'success', title: 'booked' }));
  const told = () => modalResult(store.getState());

  act(() => container.reset({ routes: [{ name: 'HomeStack' }, { name: 'ConfereceCall' }] }));
  expect(told().isOpen).toBe(false);
  act(() => container.goBack());
  expect(told()).toEqual({ isOpen: true, type: 'success', title: 'booked' });
  expect(run).not.toHaveBeenCalled();
});

it('whoever comes back finds it there, and is told nothing twice', async () => {
  render(<App />);
  await open('AddVaccines');
  await open('ConfereceCall');
  const run = jest.fn();
  act(() => at.AddVaccines.whenInFront(run, { type: 'success', title: 'booked' }));
  act(() => container.goBack());
  act(() => container.goBack());
  expect(run).toHaveBeenCalledTimes(1);
  expect(modalResult(store.getState()).isOpen).toBe(false);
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

it('a window that closes behind a call does not show above it', async () => {
  const news = (isOpen: boolean) => (
    <App>
      <Window isOpen={isOpen}>
        <Text>news</Text>
      </Window>
    </App>
  );
  const { rerender } = render(news(false));
  rerender(news(true));
  await open('ConfereceCall');
  // It fades, and is still there in this moment.
  jest.useFakeTimers();
  rerender(news(false));
  let view: ReactTestInstance | null = screen.getByText('news', { includeHiddenElements: true });
  while (view && StyleSheet.flatten(view.props.style)?.display !== 'none') view = view.parent;
  expect(view).not.toBeNull();
  jest.useRealTimers();
});

it('a sheet that was dragged down opens on the next screen too', async () => {
  const sheetRef = createRef<SheetHandle>();
  render(
    <App>
      <BottomSheet sheetRef={sheetRef}>
        <Text>contact</Text>
      </BottomSheet>
    </App>,
  );
  await open('ConfereceCall');
  act(() => sheetRef.current?.present());
  fireEvent.press(screen.getByTestId('drag-down'));
  act(() => container.goBack());
  act(() => sheetRef.current?.present());
  expect(screen.getByText('contact')).toBeVisible();
});

it('a screen that loads behind a call does not cover the call', async () => {
  render(<App />);
  await open('ConfereceCall');
  act(() => void at.HomeStack.openLoading());
  expect(screen.queryByTestId('loading')).toBeNull();
});
