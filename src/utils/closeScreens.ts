import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';

interface Toolkit {
  getState(): NavigationState | undefined;
  dispatch(action: NavigationAction): void;
}

/** Leaves only these of a stack's screens open, as they are; nothing happens where that would be none or all. */
export const keepScreens = <Route extends NavigationState['routes'][number]>(
  toolkit: Toolkit,
  choose: (routes: Route[]) => Route[],
): void => {
  const state = toolkit.getState();
  const routes = choose((state?.routes ?? []) as Route[]);
  if (!state || !routes.length || routes.length === state.routes.length) return;
  const { key, ...rest } = state;
  toolkit.dispatch({ ...CommonActions.reset({ ...rest, key, routes, index: routes.length - 1 }), target: key });
};
