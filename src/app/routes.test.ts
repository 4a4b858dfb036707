/*
 * Checks that the names in ROUTER_PATH, the registered routes and the exported screens agree. The
 * first test looks for duplicates, the second goes from names to routes, the third from screens to
 * routes. Each collects the offenders and expects an empty list, so a failure prints their names.
 */
import { ROUTER_PATH } from '@/constants/routerPath';
import * as ScreensIndex from '@/screens';
import { allRoutes } from './allRoutes';

/**
 * Walks nested groups down to their strings: { A: 'x', B: { C: 'y' } } gives ['x', 'y'].
 */
const namesOf = (tree: object): string[] =>
  Object.values(tree).flatMap((value) => (typeof value === 'string' ? [value] : namesOf(value)));

const ROOT_ENTRIES = ['StarterStack', 'TabStack', 'PreHome', 'QarStack'];
/** As tabs and in windows. */
const SHOWN_ELSEWHERE = [
  'Home',
  'MyHealthHome',
  'MyCoinsHome',
  'MyProfileHome',
  'PinCodeHealth',
  'PinCodeDeleteAccount',
];

it('gives the root each name once', () => {
  const names = [...ROOT_ENTRIES, ...allRoutes.map(({ name }) => name)];
  // indexOf finds the first place of a name, so ['A', 'B', 'A'] leaves ['A'].
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
});

it('registers every name that a screen can ask for', () => {
  const tabs: string[] = Object.values(ROUTER_PATH.BOTTOM_BAR);
  const known = [...ROOT_ENTRIES, ...tabs, ...SHOWN_ELSEWHERE, ...allRoutes.map(({ name }) => name)];
  expect(namesOf(ROUTER_PATH).filter((name) => !known.includes(name))).toEqual([]);
});

it('leads to every screen that an area lists', () => {
  const reached = allRoutes.map(({ component }) => component);
  // Exported arrays are passed over; the rest are compared with the registered components by
  // identity, not by name.
  const others = Object.entries(ScreensIndex).flatMap(([name, screen]) =>
    Array.isArray(screen) || reached.includes(screen) ? [] : name,
  );
  expect(others.filter((name) => ![...ROOT_ENTRIES, ...SHOWN_ELSEWHERE].includes(name))).toEqual([]);
});
