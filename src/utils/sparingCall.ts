import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { flowInFront, flowOf } from './flows';
import { front, type Place } from './front';

const { BOTTOM_BAR, HOME_STACK, PRE_STACK, STARTER, TAB_STACK } = ROUTER_PATH;

/** The visit moves by itself: these may take the place of a call. */
const VISIT = ['WaitingCall', 'QarTeleSeachClinic', 'ConfereceCall'];
/** While these are open nobody has unlocked the app yet. Who signs out leaves the doctor too. */
export const LOCKED: string[] = [STARTER, HOME_STACK.FORCE_UPDATE, PRE_STACK];
const HOME: string[] = [TAB_STACK, ...Object.values(BOTTOM_BAR)];

const isCall = ({ name, state }: Place): boolean => name === 'ConfereceCall' || !!state?.routes.some(isCall);

/** Whether a doctor is talking with the person, also beneath another screen. */
export const isInCall = (): boolean => !!front.root()?.routes.some(isCall);

/** Whether nobody has unlocked the app yet. */
export const isLocked = (): boolean => !!front.root()?.routes.some(({ name }) => LOCKED.includes(name));

/** Whether the person looks at the doctor, or at the room where he or she waits for one. */
export const isAtVisit = (): boolean => VISIT.includes(front.screen()?.name ?? '');

/** Whether the person looks at the doctor. */
export const isAtCall = (): boolean => {
  const shown = front.screen();
  return !!shown && isCall(shown);
};

/** Whether the doctor alone is to be heard. What is told at the end of a visit would be taken for a word about it. */
export const isWithDoctor = (): boolean => isAtCall() || front.screen()?.name === 'VisitEnded';

/** Whether the route lies open only beneath a call, or belongs to what a message has interrupted. */
const isHeldBack = (name: string): boolean => {
  const places = front.root()?.routes ?? [];
  const flow = flowInFront();
  const start = places.findLastIndex((place) => isCall(place) || flowOf(place.key) !== flow) + 1;
  const last = places.findLastIndex((place) => place.name === name);
  return last >= 0 && last < start;
};

/** Whether something else has been opened above it. A meeting may be open but once: to that, the person returns. */
const isCovered = (name: string): boolean => {
  const places = front.root()?.routes ?? [];
  const last = places.findLastIndex((place) => place.name === name);
  return last >= 0 && name !== 'ConfereceCall' && places.slice(last).some((place) => !VISIT.includes(place.name));
};

/**
 * The doctor alone ends a call. What would close it on the way opens above it instead, and the way home ends there.
 * Nothing where no call is in the way.
 */
const aboveCall = (name: string, opened: Omit<Place, 'key'>[] = []): NavigationAction | undefined => {
  const root = front.root();
  const last = root?.routes.findLastIndex(isCall) ?? -1;
  if (!root || last < 0 || VISIT.includes(name) || LOCKED.includes(name)) return undefined;
  const routes = [...root.routes.slice(0, last + 1), ...opened];
  return { ...CommonActions.reset({ index: routes.length - 1, routes }), target: root.key };
};

/** Where no tabs lie beneath, none of them can be reached. */
const isLost = (name: string): boolean =>
  name !== TAB_STACK && !!front.root()?.routes.every((place) => place.name !== TAB_STACK);
const openTab = (screen: string): NavigationAction =>
  CommonActions.reset({ index: 0, routes: [{ name: TAB_STACK, params: { screen } }] });

/** The moves that could close something on their way. */
export const sparing = {
  navigate: (name: string, params?: object): NavigationAction => {
    const usual = CommonActions.navigate(name, params, { pop: true });
    if (HOME.includes(name)) return aboveCall(name) ?? (isLost(name) ? openTab(name) : usual);
    const staysBeneath = VISIT.includes(name) ? isCovered(name) : isHeldBack(name);
    return staysBeneath ? StackActions.push(name, params) : usual;
  },

  backTo: (name: string, params?: object): NavigationAction =>
    isHeldBack(name) ? StackActions.replace(name, params) : StackActions.popTo(name, params),

  reset: (name: string, params?: object): NavigationAction => {
    const routes = [{ name, params }];
    return aboveCall(name, name === TAB_STACK ? [] : routes) ?? CommonActions.reset({ index: 0, routes });
  },

  home: (): NavigationAction => {
    const places = front.root()?.routes ?? [];
    const flow = flowInFront();
    const own = places.length - 1 - places.findLastIndex(({ key }) => flowOf(key) !== flow);
    return places.length - own > 1 ? StackActions.pop(own) : sparing.reset(TAB_STACK);
  },

  /** The same message may come twice: what is in front already is only looked up again. */
  interrupt: (name: string, params: object): NavigationAction => {
    const shown = front.root()?.routes.at(-1);
    const isShown = shown?.name === name && JSON.stringify(shown.params) === JSON.stringify(params);
    return isShown ? CommonActions.navigate(name, params) : StackActions.push(name, params);
  },
};
