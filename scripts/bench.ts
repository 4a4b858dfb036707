/**
 * What a person waits for, in a browser whose processor is slowed to a quarter: the first screen, beside that of an
 * empty app with the same libraries; a screen that opens for the first time; a long list that runs under the finger.
 * It measures and judges nothing: on a busy machine every number grows.
 *
 *     npm run bench                 builds both apps first
 *     npm run bench -- dist/web     takes the web build in a folder
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type Page } from '@playwright/test';
import { browser } from '../journeys/browser';
import { becomeSignedIn, openScreen, splashIsOver } from '../journeys/inside';
import { startSandbox, type Sandbox } from '../sandbox';

const ROOT = join(__dirname, '..');
const EMPTY = join(ROOT, '.cache/empty-app');
const RUNS = 9;
const SLOWER = 4;
const NOTIFICATIONS = 500;
const BELL = 'การแจ้งตือน';

const EMPTY_FILES: Record<string, string> = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.tsx' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'babel.config.js': "module.exports = { presets: ['babel-preset-expo'] };",
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(join(ROOT, 'node_modules'))}];
module.exports = config;`,
  'index.tsx': `import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';

const storage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};
const store = configureStore({
  reducer: persistReducer({ key: 'root', storage }, (state = {}) => state),
  middleware: (defaults) => defaults({ serializableCheck: false }),
});
const persistor = persistStore(store);
const Stack = createNativeStackNavigator();
const Empty = () => <Text>Empty</Text>;
registerRootComponent(() => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <SafeAreaProvider>
        <GestureHandlerRootView style={{ flex: 1 }}>
          <BottomSheetModalProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Empty" component={Empty} />
              </Stack.Navigator>
            </NavigationContainer>
          </BottomSheetModalProvider>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </PersistGate>
  </Provider>
));`,
};

const buildEmpty = (): string => {
  const output = join(EMPTY, 'dist');
  rmSync(EMPTY, { recursive: true, force: true });
  mkdirSync(EMPTY, { recursive: true });
  for (const [name, text] of Object.entries(EMPTY_FILES)) writeFileSync(join(EMPTY, name), text);
  symlinkSync(join(ROOT, 'node_modules'), join(EMPTY, 'node_modules'));
  execFileSync(join(ROOT, 'node_modules/.bin/expo'), ['export', '--platform', 'web', '--output-dir', output], {
    cwd: EMPTY,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return output;
};

const buildOwn = (): string => {
  execFileSync('node', ['scripts/run.mjs', 'web'], { cwd: ROOT, stdio: ['ignore', 'ignore', 'inherit'] });
  return join(ROOT, 'dist/web');
};

/** The middle one of several runs, each with a browser window of its own that has kept nothing. */
const inRuns = async (...measures: (() => Promise<number>)[]): Promise<number[]> => {
  const times: number[][] = measures.map(() => []);
  for (let run = 0; run < RUNS; run += 1) {
    for (const [at, measure] of measures.entries()) times[at].push(await measure());
  }
  return times.map((all) => all.sort((one, other) => one - other)[Math.floor(RUNS / 2)]);
};

const slowWindow = async (chrome: Browser, baseURL: string): Promise<Page> => {
  const context = await chrome.newContext({ baseURL, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  await page.evaluate('globalThis.__name ??= (value) => value');
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
};

/** From the start of the navigation to the first text or picture on the screen. */
const firstDraw = async (chrome: Browser, { url }: Sandbox): Promise<number> => {
  const page = await slowWindow(chrome, url);
  await page.goto('/');
  // Whoever asks the page meanwhile slows it down; it remembers when it has drawn.
  let time: number | undefined;
  while (time === undefined) {
    await page.waitForTimeout(2000);
    time = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  }
  await page.context().close();
  return time;
};

const atHome = async (chrome: Browser, sandbox: Sandbox): Promise<Page> => {
  const page = await slowWindow(chrome, sandbox.url);
  await page.goto('/sandbox/start?next=&language=th&signed-in');
  await page.getByText('Ready').waitFor();
  await page.goto('/');
  await splashIsOver(page, sandbox);
  await becomeSignedIn(page, sandbox);
  await openScreen(page, 'TabStack');
  await page.getByRole('tab', { name: 'โปรไฟล์' }).waitFor();
  // What the home screen loads has come.
  await page.waitForTimeout(3000);
  return page;
};

/** From the press on the bell until the title of the notifications stands on the screen. */
const firstOpening = async (chrome: Browser, sandbox: Sandbox): Promise<number> => {
  const page = await atHome(chrome, sandbox);
  const bell = page.getByRole('button', { name: BELL });
  await bell.evaluate((button) => {
    const titles = () => document.querySelectorAll('h1').length;
    const before = titles();
    const opened = new Promise<number>((resolve) => {
      const start = ({ timeStamp }: Event) => {
        // What a frame's beginning finds was drawn by the frame before.
        const look = (now: number) => (titles() > before ? resolve(now - timeStamp) : requestAnimationFrame(look));
        requestAnimationFrame(look);
      };
      button.addEventListener('click', start, { capture: true, once: true });
    });
    Object.assign(globalThis, { opened });
  });
  await bell.click();
  const time = await page.evaluate('opened');
  await page.context().close();
  return time as number;
};

const manyNotifications = async (sandbox: Sandbox): Promise<void> => {
  const token = [...sandbox.world().sessions.values()].at(-1)?.token;
  const path = '/user-api/users/me/notifications';
  const reply = await fetch(`${sandbox.url}/health${path}`, { headers: { authorization: `Bearer ${token}` } });
  const { data: some } = (await reply.json()) as { data: object[] };
  const data = Array.from({ length: NOTIFICATIONS }, (_, id) => ({ ...some[id % some.length], id: id + 1 }));
  sandbox.refuse({ path, status: 200, body: { success: true, data } });
};

/** How many frames fell out while a finger pushed a long list through. */
const missedFrames = async (chrome: Browser, sandbox: Sandbox): Promise<number> => {
  const page = await atHome(chrome, sandbox);
  await manyNotifications(sandbox);
  await page.getByRole('button', { name: BELL }).click();
  await page.waitForTimeout(3000);
  await page.evaluate(() => {
    let missed = 0;
    let last = performance.now();
    const count = (now: number) => {
      missed += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
      last = now;
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
    Object.assign(globalThis, { missedFrames: () => missed });
  });
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -8000, speed: 2000 });
  const missed = await page.evaluate('missedFrames()');
  sandbox.accept();
  await page.context().close();
  return missed as number;
};

const main = async (folder?: string) => {
  if (folder && !existsSync(join(folder, 'index.html'))) throw new Error(`There is no web build in ${folder}.`);
  const empty = await startSandbox({ app: buildEmpty() });
  const vitaro = await startSandbox({ app: folder ?? buildOwn(), scenario: 'adult' });
  const chrome = await chromium.launch(browser());
  const [base, own] = await inRuns(
    () => firstDraw(chrome, empty),
    () => firstDraw(chrome, vitaro),
  );
  const [opening] = await inRuns(() => firstOpening(chrome, vitaro));
  const [missed] = await inRuns(() => missedFrames(chrome, vitaro));
  await chrome.close();
  await Promise.all([empty.close(), vitaro.close()]);

  const ms = (time: number) => `${Math.round(time)} ms`;
  console.log(
    `first screen: ${(own / base).toFixed(2)} times an empty app's (${ms(own)}, ${ms(base)}); the aim is 0.9`,
  );
  console.log(`a screen's first opening: ${ms(opening)}; the aim is 100 ms`);
  console.log(`${NOTIFICATIONS} notifications pushed through: ${missed} frames missed; the aim is none`);
};

main(process.argv[2]).then(
  () => process.exit(0),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
