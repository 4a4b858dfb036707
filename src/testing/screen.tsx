import { type NavigationAction, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, render, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactElement, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/store';
import type { AppNavigation } from '@/utils/navigation';

/*
 * The ground on which tests of screens stand: the app's own store and navigation helper, in a window without edges.
 * Nothing moves; where the app was sent is written down.
 */

type Move = [way: keyof AppNavigation, to?: string | string[] | number, params?: any];

/** Since the screen was drawn, as `['navigate', 'PinCode', { isFirstTime: true }]` or `['goBack']`. */
export const moves: Move[] = [];

const WAYS: Record<string, keyof AppNavigation> = {
  NAVIGATE: 'navigate',
  PUSH: 'push',
  REPLACE: 'replace',
  RESET: 'reset',
  POP: 'pop',
  POP_TO: 'backTo',
  POP_TO_TOP: 'popToTop',
};

type Route = { name: string; params?: object };

const write = (way: keyof AppNavigation, to?: Move[1], params?: object) => {
  const given = [to, params];
  while (given.length && given.at(-1) === undefined) given.pop();
  moves.push([way, ...given] as Move);
};

const writeAction = ({ type, payload = {} }: { type: string; payload?: any }) => {
  const { name, params, count, routes = [{ name, params }] } = payload;
  const names = routes.map((route: Route) => route.name);
  if (count) write(WAYS[type], count);
  else if (names.length > 1) write(WAYS[type], names);
  else write(WAYS[type], names[0], routes[0].params);
};

const SHOWN = 'Shown';
let isInFront = true;
const listeners: { event: string; tell: () => void }[] = [];

const getState = () => ({ key: 'root', index: 0, routes: [{ key: SHOWN, name: SHOWN }] });

const toolkit = {
  dispatch: (action: NavigationAction | ((state: object) => NavigationAction)) =>
    writeAction(typeof action === 'function' ? action(getState()) : action),
  goBack: () => write('goBack'),
  canGoBack: () => true,
  isFocused: () => isInFront,
  getState,
  getParent: () => undefined,
  addListener: (event: string, tell: () => void) => {
    const listener = { event, tell };
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  },
};

const setInFront = (value: boolean) =>
  act(async () => {
    isInFront = value;
    const now = listeners.filter(({ event }) => event === (value ? 'focus' : 'blur'));
    now.forEach(({ tell }) => tell());
  });

/** Another screen opens above this one, … */
export const blur = () => setInFront(false);
/** … and the person comes back from it. */
export const focus = () => setInFront(true);

beforeEach(() => {
  isInFront = true;
});

const NO_EDGES = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const groundOf = (first: object) => {
  moves.length = 0;
  let setParams: (params: object) => void;
  const Wrapper = ({ children }: PropsWithChildren) => {
    const [params, set] = useState(first);
    setParams = set;
    return (
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={NO_EDGES}>
          <NavigationContext value={toolkit as never}>
            <NavigationRouteContext value={{ key: SHOWN, name: SHOWN, params }}>{children}</NavigationRouteContext>
          </NavigationContext>
        </SafeAreaProvider>
      </Provider>
    );
  };
  /** The same screen is opened with other parameters. */
  const reopen = (params: object) => act(async () => setParams(params));
  return { wrapper: Wrapper, reopen };
};

/** Draws a screen, or a part of one, that was opened with these parameters. */
export const renderScreen = (content: ReactElement, params = {}) => {
  const { wrapper, reopen } = groundOf(params);
  return { ...render(content, { wrapper }), reopen };
};

/** Runs the hook of a screen that was opened with these parameters; `props` are what the hook itself takes. */
export const renderScreenHook = <Result, Props>(hook: (props: Props) => Result, params = {}, props?: Props) => {
  const { wrapper, reopen } = groundOf(params);
  return { ...renderHook(hook, { wrapper, initialProps: props }), reopen };
};
