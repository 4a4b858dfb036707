import {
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
import { ROUTER_PATH } from '@/constants/routerPath';
import { beginAnew, goOn } from './flows';
import { front } from './front';
import { LOCKED, sparing } from './sparingCall';

type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** What the helper needs of the navigation toolkit, whether a screen's own or the whole container's. */
export interface Dispatcher {
  dispatch(action: NavigationAction): void;
  goBack(): void;
  canGoBack(): boolean;
}

/** Where back ends: at home, and where nobody gets past. */
const ENDS: string[] = [ROUTER_PATH.TAB_STACK, ...LOCKED];

/** The one way to move through the app. Every name and its parameters are checked by the compiler. */
export const navigationOf = (toolkit: Dispatcher, move: (go: () => void) => void = (go) => go()) => {
  // What is open is looked at when the move comes, which may be later.
  const dispatch = (action: () => NavigationAction, begin: () => void = goOn) =>
    move(() => {
      const next = action();
      begin();
      toolkit.dispatch(next);
    });
  const isAtEnd = () => {
    const places = front.root()?.routes;
    return !toolkit.canGoBack() && (!places || places.some(({ name }) => ENDS.includes(name)));
  };

  return {
    /** Returns to the route if it is already open, else opens it above. */
    navigate: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
      dispatch(() => sparing.navigate(name, params)),

    /** Opens the route above, even if it is already open. */
    push: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
      dispatch(() => StackActions.push(name, params)),

    /** Opens what has nothing to do with what the person is doing. That stays as it is, and back leads there. */
    interrupt: <Name extends RouteName>(name: Name, params: NonNullable<RouteParams[Name]>): void =>
      dispatch(() => sparing.interrupt(name, params), beginAnew),

    replace: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
      dispatch(() => StackActions.replace(name, params)),

    /** Returns to the route if it is already open, else opens it in place of this one. */
    backTo: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
      dispatch(() => sparing.backTo(name, params)),

    /** Leaves nothing to go back to. */
    reset: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
      dispatch(() => sparing.reset(name, params)),

    /** Home, unless a message has interrupted something: that stays as it is, and the way leads back there. */
    goHome: (): void => dispatch(() => sparing.home()),

    pop: (screens = 1): void => dispatch(() => StackActions.pop(screens)),

    popToTop: (): void => dispatch(() => StackActions.popToTop()),

    /** To what lies beneath, and home when that is nothing. */
    goBack: (): void =>
      move(() => {
        goOn();
        if (toolkit.canGoBack()) toolkit.goBack();
        else if (!isAtEnd()) toolkit.dispatch(sparing.reset(ROUTER_PATH.TAB_STACK));
      }),

    /** Whether back leads anywhere. */
    canGoBack: (): boolean => !isAtEnd(),
  };
};

export type AppNavigation = ReturnType<typeof navigationOf>;

/** Screens that have just moved the app on: what belongs to the same step may follow at once. */
const moving = new Set<string>();

/**
 * An answer moves the app only while the screen that asked is in front. If it comes later, the screen moves on as soon
 * as it is in front again: nobody finds the form once more that has been sent.
 */
const fromInFront =
  (screen: string) =>
  (go: () => void): void => {
    const goOn = () => {
      moving.add(screen);
      setTimeout(() => moving.delete(screen));
      go();
    };
    if (moving.has(screen)) go();
    else front.when(screen, goOn);
  };

interface NavigationOptions {
  /** For what a screen lets another one do that stands above it. */
  fromBeneath?: boolean;
}

export const useAppNavigation = ({ fromBeneath = false }: NavigationOptions = {}): AppNavigation => {
  const toolkit = useNavigation();
  const screen = useContext(NavigationRouteContext)?.key;
  return useMemo(
    () => navigationOf(toolkit, fromBeneath || !screen ? undefined : fromInFront(screen)),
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
