import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { RouteName } from '@/constants/routeNames';
import { ROUTER_PATH } from '@/constants/routerPath';
import { goOn } from '@/utils/flows';

const { AUTH_STACK, STARTER, TAB_STACK } = ROUTER_PATH;

/** An open screen keeps what it shows by its key. */
type OpenRoute = { name: string; key?: string };

const FIRST_STEPS: string[] = [STARTER, AUTH_STACK.CHOOSE_HOSPITAL, AUTH_STACK.CONFIRM_INPUT_LOGIN];

/**
 * Opens these screens, one above the other, where a link inside the app began: a step back must not lead to a
 * code that has served.
 */
export const leaveLink = (
  toolkit: Pick<NavigationProp<ParamListBase>, 'getParent' | 'dispatch'>,
  names: RouteName[],
): void => {
  goOn();
  (toolkit.getParent() ?? toolkit).dispatch(({ routes }) => {
    const start = routes.findIndex(({ name }) => FIRST_STEPS.includes(name));
    const before: OpenRoute[] = start > 0 ? routes.slice(0, start) : [{ name: TAB_STACK }];
    const known = (name: string) => before.find((route) => route.name === name) ?? { name };
    const next = [...before.filter(({ name }) => !names.includes(name as RouteName)), ...names.map(known)];
    return CommonActions.reset({ index: next.length - 1, routes: next });
  });
};
