import { CommonActions, type NavigationAction, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteParams } from '@/constants/routeParams';
import type { RouteName } from '@/constants/routeNames';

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
    toolkit.dispatch(CommonActions.navigate(name, params, { pop: true })),

  /** Opens the route above, even if it is already open. */
  push: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(StackActions.push(name, params)),

  replace: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(StackActions.replace(name, params)),

  /** Leaves nothing to go back to. */
  reset: <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
    toolkit.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })),

  pop: (screens = 1): void => toolkit.dispatch(StackActions.pop(screens)),

  popToTop: (): void => toolkit.dispatch(StackActions.popToTop()),

  goBack: (): void => {
    if (toolkit.canGoBack()) toolkit.goBack();
  },

  canGoBack: (): boolean => toolkit.canGoBack(),
});

export type AppNavigation = ReturnType<typeof navigationOf>;

export const useAppNavigation = (): AppNavigation => {
  const toolkit = useNavigation();
  return useMemo(() => navigationOf(toolkit), [toolkit]);
};

/** The parameters with which the screen was opened. */
export const useParams = <Name extends RouteName>(): Partial<NonNullable<RouteParams[Name]>> =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;
