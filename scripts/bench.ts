/**
 * How long the app takes to draw its first screen, beside an empty app made of the same framework, navigation
 * and store. Both are production web builds, opened in turn in the same browser.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser } from '@playwright/test';
import { browser } from '../journeys/browser';
import { startSandbox } from '../sandbox';

const ROOT = join(__dirname, '..');
const EMPTY = join(ROOT, '.cache/empty-app');
const RUNS = 9;

const EMPTY_FILES: Record<string, string> = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.tsx' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'babel.config.js': "module.exports = { presets: ['babel-preset-expo'] };",
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(join(ROOT, 'node_modules'))}];
module.exports = config;`,
  'index.tsx': `import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

const Stack = createNativeStackNavigator();
const store = configureStore({ reducer: () => ({}) });
const Empty = () => <Text>Empty</Text>;
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Empty" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));`,
};

const build = (folder: string, output: string) =>
  execFileSync(join(ROOT, 'node_modules/.bin/expo'), ['export', '--platform', 'web', '--output-dir', output], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

/** From the start of the navigation to the first text or picture on the screen. */
const firstDraw = async (chrome: Browser, url: string): Promise<number> => {
  const page = await chrome.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(url);
  const drawn = await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  const time = (await drawn.jsonValue()) as number;
  await page.close();
  return time;
};

const median = (times: number[]) => [...times].sort((one, other) => one - other)[Math.floor(times.length / 2)];

const main = async () => {
  rmSync(EMPTY, { recursive: true, force: true });
  mkdirSync(EMPTY, { recursive: true });
  for (const [name, text] of Object.entries(EMPTY_FILES)) writeFileSync(join(EMPTY, name), text);
  symlinkSync(join(ROOT, 'node_modules'), join(EMPTY, 'node_modules'));
  build(EMPTY, join(EMPTY, 'dist'));
  execFileSync('node', ['scripts/run.mjs', 'web'], { cwd: ROOT, stdio: ['ignore', 'ignore', 'inherit'] });

  const chrome = await chromium.launch(browser());
  const empty = await startSandbox({ app: join(EMPTY, 'dist') });
  const vitaro = await startSandbox({ app: join(ROOT, 'dist/web') });
  const times = { empty: [] as number[], vitaro: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    times.empty.push(await firstDraw(chrome, empty.url));
    times.vitaro.push(await firstDraw(chrome, vitaro.url));
  }
  await chrome.close();
  await Promise.all([empty.close(), vitaro.close()]);

  const [base, own] = [median(times.empty), median(times.vitaro)];
  console.log(`An empty app draws its first screen after ${Math.round(base)} ms, Vitaro after ${Math.round(own)} ms.`);
  console.log(`That is ${(own / base).toFixed(2)} times as long; the aim is 1.5.`);
};

main().then(
  () => process.exit(0),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
