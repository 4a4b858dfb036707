import {
  CommonActions,
  type NavigationAction,
  NavigationContainerRefContext,
  NavigationRouteContext,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import type { RouteParams } from '@/constants/routeParams';
import type { RouteName } from '@/constants/routeNames';
import { front } from './front';
import { sparingCall } from './sparingCall';

type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** What the helper needs of the navigation toolkit, whether a screen's own or the whole container's. */
export interface Dispatcher {
  dispatch(action: NavigationAction): void;
  goBack(): void;
  canGoBack(): boolean;
}

/** The one way to move through the app. Every name and its parameters are checked by the compiler. */
export const navigationOf = (toolkit: Dispatcher) => ({
  /** Returns to the route if it is already open, else opens it above. */
  navigate: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(sparingCall(CommonActions.navigate(name, params, { pop: true }), name, params)),

  /** Opens the route above, even if it is already open. */
  push: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(StackActions.push(name, params)),

  replace: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(StackActions.replace(name, params)),

  /** Returns to the route if it is already open, else opens it in place of this one. */
  backTo: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(StackActions.popTo(name, params)),

  /** Leaves nothing to go back to. */
  reset: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(sparingCall(CommonActions.reset({ index: 0, routes: [{ name, params }] }), name, params, true)),

  pop: (screens = 1): void => toolkit.dispatch(StackActions.pop(screens)),

  popToTop: (): void => toolkit.dispatch(StackActions.popToTop()),

  goBack: (): void => {
    if (toolkit.canGoBack()) toolkit.goBack();
  },

  canGoBack: (): boolean => toolkit.canGoBack(),
});

export type AppNavigation = ReturnType<typeof navigationOf>;

/** Screens that have just moved the app on: what belongs to the same step may follow at once. */
const moving = new Set<string>();

/**
 * An answer moves the app only while the screen that asked is in front. If it comes later, the screen moves on as soon
 * as it is in front again: nobody finds the form once more that has been sent.
 */
const fromInFront = (toolkit: Dispatcher, screen: string): Dispatcher => {
  const move = (go: () => void) => {
    const goOn = () => {
      moving.add(screen);
      setTimeout(() => moving.delete(screen));
      go();
    };
    if (moving.has(screen)) go();
    else front.when(screen, goOn);
  };
  return {
    dispatch: (action) => move(() => toolkit.dispatch(action)),
    goBack: () => move(() => toolkit.canGoBack() && toolkit.goBack()),
    // What is in front now says nothing about a move that has to wait.
    canGoBack: () => !front.shows(screen) || toolkit.canGoBack(),
  };
};

interface NavigationOptions {
  /** For what a screen lets another one do that stands above it. */
  fromBeneath?: boolean;
}

export const useAppNavigation = ({ fromBeneath = false }: NavigationOptions = {}): AppNavigation => {
  const toolkit = useNavigation();
  const screen = useContext(NavigationRouteContext)?.key;
  return useMemo(
    () => navigationOf(fromBeneath || !screen ? toolkit : fromInFront(toolkit, screen)),
    [toolkit, screen, fromBeneath],
  );
};

/** For what goes on after the screen that began it has gone: such a screen moves nothing any more. */
export const useRootNavigation = (): AppNavigation => {
  const container = useContext(NavigationContainerRefContext);
  if (!container) throw new Error('There is no navigation around this.');
  return useMemo(() => navigationOf(container), [container]);
};

/** The parameters with which the screen was opened. */
export const useParams = <Name extends RouteName>(): Partial<NonNullable<RouteParams[Name]>> =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
