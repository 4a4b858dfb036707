/**
 * A way into the running app for looking at a single screen: its store and its navigation are found through
 * the view tree, so that the app needs no door of its own for it. Journeys use the app as a person does instead.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';

interface Handles {
  store: { dispatch(action: { type: string; payload?: unknown }): void; getState(): Record<string, unknown> };
  navigation: {
    getState(): NavigationState;
    getParent(): Handles['navigation'] | undefined;
    reset(state: object): void;
  };
}

interface NavigationState {
  index?: number;
  routes: { name: string; state?: NavigationState }[];
}

export const findInside = (): void => {
  const inside = (): Partial<Handles> => {
    const root = document.getElementById('root') as any;
    const name = root && Object.keys(root).find((key) => key.startsWith('__reactContainer'));
    const handles: Partial<Handles> = {};
    const open = [name && (root[name].stateNode?.current ?? root[name])];
    while (open.length && !(handles.store && handles.navigation)) {
      const view = open.pop();
      if (!view) continue;
      const given = view.memoizedProps;
      if (given?.store?.dispatch) handles.store ??= given.store;
      if (given?.navigation?.getState) handles.navigation ??= given.navigation;
      open.push(view.sibling, view.child);
    }
    while (handles.navigation?.getParent()) handles.navigation = handles.navigation.getParent();
    return handles;
  };
  Object.assign(globalThis, { inside });
};

declare const inside: () => Partial<Handles>;

const install = async (page: Page): Promise<void> => {
  // Some compilers wrap named functions in a helper that the page lacks.
  await page.evaluate('globalThis.__name ??= (value) => value');
  await page.evaluate(findInside);
};

/** The name of the screen in front. */
export const currentRoute = async (page: Page): Promise<string | undefined> => {
  await install(page);
  return page.evaluate(() => {
    let state: NavigationState | undefined = inside().navigation?.getState();
    let name: string | undefined;
    while (state?.routes?.length) {
      const route: NavigationState['routes'][number] = state.routes[state.index ?? state.routes.length - 1];
      name = route.name;
      state = route.state;
    }
    return name;
  });
};

const until = async (holds: () => boolean | Promise<boolean>, milliseconds: number): Promise<boolean> => {
  for (const end = Date.now() + milliseconds; Date.now() < end;) {
    if (await holds()) return true;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  return false;
};

/** The first screen leads on by itself; only afterwards does another screen stay in front. */
export const splashIsOver = async (page: Page, sandbox: Sandbox): Promise<void> => {
  if (!(await until(() => sandbox.received('/user-api/config').length > 0, 1500))) return;
  await until(async () => (await currentRoute(page)) !== 'Splash', 10_000);
};

export const dispatch = async (page: Page, ...actions: { type: string; payload?: unknown }[]): Promise<void> => {
  await install(page);
  await page.evaluate((all) => all.forEach((action) => inside().store?.dispatch(action)), actions);
};

/** One branch of the store, such as "persisted". */
export const stored = async (page: Page, branch: 'rootReducer' | 'persisted'): Promise<any> => {
  await install(page);
  return page.evaluate((name) => inside().store?.getState()[name], branch);
};

/** Puts what a sign-in would have loaded into the store. */
export const becomeSignedIn = async (page: Page, sandbox: Sandbox): Promise<void> => {
  const { remembers } = sandbox.scenario();
  const token = [...sandbox.world().sessions.values()].at(-1)?.token;
  if (!remembers || !token) return;
  const ask = async (path: string) => {
    const reply = await fetch(`${sandbox.url}/health/user-api${path}`, {
      headers: { authorization: `Bearer ${token}` },
    });
    return (await reply.json()).data;
  };
  const [user, hospitals, config, points] = await Promise.all([
    ask('/users/me'),
    ask('/users/me/accounts?is_all_account=true'),
    ask('/config'),
    ask(`/patients/${sandbox.world().people.find(({ name }) => name === remembers)?.defaultPatient}/dozedave`),
  ]);
  const key = user.patients.find((patient: any) => patient.is_default)?.account.key;
  await dispatch(
    page,
    { type: 'user/setUser', payload: user },
    { type: 'user/setDozEdave', payload: points ?? 0 },
    { type: 'userHospitals/setHospitalList', payload: hospitals },
    { type: 'userHospitals/setCurrentHospital', payload: hospitals.find((one: any) => one.key === key) ?? '' },
    { type: 'vitals/setListConfig', payload: config },
  );
};

/** Opens these screens by their routes' names, one above the other, and nothing else. */
const open = async (page: Page, routes: { name: string; params?: object }[]): Promise<void> => {
  await install(page);
  await page.evaluate((all) => inside().navigation?.reset({ index: all.length - 1, routes: all }), routes);
};

export const openAlone = (page: Page, name: string): Promise<void> => open(page, [{ name, params: {} }]);

/** Above the tabs. */
export const openScreen = (page: Page, name: string, params?: object): Promise<void> =>
  open(page, [{ name: 'TabStack' }, ...(name === 'TabStack' ? [] : [{ name, params }])]);
