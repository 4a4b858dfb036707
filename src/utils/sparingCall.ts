import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { front, type Place } from './front';

/** The visit moves by itself: these may take the place of a call. */
const VISIT = ['WaitingCall', 'QarTeleSeachClinic', 'ConfereceCall'];
/** Who signs out leaves the doctor too. */
const BEFORE_SIGN_IN: string[] = [ROUTER_PATH.STARTER, ROUTER_PATH.PRE_STACK];

const isCall = ({ name, state }: Place): boolean => name === 'ConfereceCall' || !!state?.routes.some(isCall);

/** Whether a doctor is talking with the person, also beneath another screen. */
export const isInCall = (): boolean => !!front.root()?.routes.some(isCall);

/**
 * The doctor alone ends a call. What would close it on the way opens above it instead, and the way home ends there.
 * `isReset` marks a move that leaves nothing to go back to.
 */
export const sparingCall = (usual: NavigationAction, name: string, params?: object, isReset = false) => {
  const root = front.root();
  const last = root?.routes.findLastIndex(isCall) ?? -1;
  if (!root || last < 0 || VISIT.includes(name) || BEFORE_SIGN_IN.includes(name)) return usual;

  const held = root.routes.slice(0, last + 1);
  const isHome = name === ROUTER_PATH.TAB_STACK;
  if (!isReset && !isHome) {
    const isAbove = root.routes.slice(last + 1).some((place) => place.name === name);
    const isBeneath = held.some((place) => place.name === name);
    return isBeneath && !isAbove ? StackActions.push(name, params) : usual;
  }
  const routes = isHome ? held : [...held, { name, params }];
  return { ...CommonActions.reset({ index: routes.length - 1, routes }), target: root.key };
};
