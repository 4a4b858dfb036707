import { ROUTER_PATH } from '@/constants/routerPath';
import { missingScreens } from '@/screens/notBuilt';
import { allRoutes } from './allRoutes';
import stillMissing from './stillMissing.json';

const namesOf = (tree: object): string[] =>
  Object.values(tree).flatMap((value) => (typeof value === 'string' ? [value] : namesOf(value)));

const ROOT_ENTRIES = ['StarterStack', 'TabStack', 'PreHome', 'QarStack'];

it('gives the root each name once', () => {
  const names = [...ROOT_ENTRIES, ...allRoutes.map(({ name }) => name)];
  expect(new Set(names).size).toBe(names.length);
  expect(names).toHaveLength(185);
});

it('registers every name that a screen can ask for', () => {
  const tabs: string[] = Object.values(ROUTER_PATH.BOTTOM_BAR);
  const shownElsewhere = ['Home', 'MyHealthHome', 'MyCoinsHome', 'MyProfileHome', 'PinCodeHealth'];
  const known = [...ROOT_ENTRIES, ...tabs, ...shownElsewhere, ...allRoutes.map(({ name }) => name)];
  expect(namesOf(ROUTER_PATH).filter((name) => !known.includes(name))).toEqual([]);
});

// `node scripts/missing.mjs` takes out what has been built since.
it('lists every screen that is still to come, so that none gets lost again', () => {
  expect(missingScreens.filter((screen) => !(stillMissing as string[]).includes(screen))).toEqual([]);
});
