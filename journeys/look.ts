/**
 * Takes pictures of the app as it is in the working tree, in Thai and in English, at the size of a phone.
 *
 *   npx tsx journeys/look.ts --open Notification --out /tmp/me
 *   npx tsx journeys/look.ts --view /tmp/me/card.tsx --out /tmp/me
 *   npx tsx journeys/look.ts --scenario signed-out --steps /tmp/me/steps.ts --out /tmp/me
 *
 * --open ROUTE      opens one screen by its name, signed in as the scenario's person; --params '{"id": 1}'
 * --view FILE       draws the file's default export alone, with the app's providers around it
 * --steps FILE      its default export gets { page, sandbox, shot, still } after the start; shot('name') takes a
 *                   picture, still() waits until the screen stands
 * --scenario NAME   "adult" when a screen is opened, else "signed-out"; /sandbox lists them
 * --lang th|en      one language only
 * --width 320       a narrower phone
 * --height 1600     a taller window, for what lies below
 * --wait 1500       milliseconds more before the picture, which waits until the screen stands and nothing loads
 * --app FOLDER      a finished web build instead of the working tree
 */
import { spawn } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, openSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { startSandbox, type Sandbox } from '../sandbox';
import { browser } from './browser';
import { becomeSignedIn, openScreen, splashIsOver } from './inside';

process.env.TZ = 'Asia/Bangkok';

const option = (name: string): string | undefined => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : process.argv[at + 1];
};

const ROOT = join(__dirname, '..');
/** Each working tree has a bundler of its own: VITARO_BUNDLER_PORT keeps two of them apart. */
const PORT = process.env.VITARO_BUNDLER_PORT ?? '8081';
const BUNDLER = `http://localhost:${PORT}`;
const OUT = resolve(option('out') ?? '/tmp/look');
const route = option('open');
const view = option('view');
const steps = option('steps');

export interface Look {
  page: Page;
  sandbox: Sandbox;
  language: 'th' | 'en';
  shot: (name: string) => Promise<void>;
  still: () => Promise<void>;
}

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

const isRunning = () =>
  fetch(`${BUNDLER}/status`).then(
    ({ ok }) => ok,
    () => false,
  );

/** The bundler keeps running: a picture then takes seconds. */
const startBundler = async (): Promise<void> => {
  if (await isRunning()) return;
  mkdirSync(join(ROOT, '.cache'), { recursive: true });
  const log = openSync(join(ROOT, '.cache/bundler.log'), 'a');
  spawn(join(ROOT, 'node_modules/.bin/expo'), ['start', '--port', PORT, '--max-workers', '2'], {
    cwd: ROOT,
    detached: true,
    stdio: ['ignore', log, log],
    env: { ...process.env, EXPO_PUBLIC_SANDBOX: '/', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
  }).unref();
  for (let tries = 0; tries < 120; tries += 1) {
    if (await isRunning()) return;
    await pause(500);
  }
  throw new Error('The bundler does not start; see .cache/bundler.log');
};

/** An entry that draws one view, so that nobody waits for the rest of the app to compile. */
const entryFor = (file: string): string => {
  const folder = join(ROOT, '.cache/look');
  const name = `${basename(file).replace(/\W/g, '-')}-${process.pid}`;
  mkdirSync(folder, { recursive: true });
  copyFileSync(file, join(folder, `${name}.view.tsx`));
  writeFileSync(
    join(folder, `${name}.tsx`),
    `import '@/lang';
import { SheetHost } from '@/components/modals/BottomSheet';
import { WindowHost } from '@/components/modals/Window';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { AppRegistry } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { fontsReady } from '@/utils/firstLook';
import { changeLanguage } from '@/lang';
import { store } from '@/store';
import Shown from './${name}.view';

const Stack = createNativeStackNavigator();

const Stage = () => {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    Promise.all([fontsReady(), changeLanguage(localStorage.getItem('userPreferredLanguage') as never)]).then(() => setReady(true));
  }, []);
  if (!ready) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <GestureHandlerRootView style={{ flex: 1 }}>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: '#fff' } }}>
                <Stack.Screen name="Shown" component={Shown as never} />
              </Stack.Navigator>
            </NavigationContainer>
            <SheetHost />
            <WindowHost />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  );
};

AppRegistry.registerComponent('look', () => Stage);
AppRegistry.runApplication('look', { rootTag: document.getElementById('root')! });
`,
  );
  return `.cache/look/${name}.tsx`;
};

const forget = (entry: string): void => {
  rmSync(join(ROOT, entry), { force: true });
  rmSync(join(ROOT, entry.replace(/\.tsx$/, '.view.tsx')), { force: true });
};

/** The bundler's watcher misses a new file now and then; a touch makes it look again. */
const showToBundler = (message: string): boolean => {
  const missing = /\* (\S+?)\(/.exec(message)?.[1];
  const file = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '']
    .map((end) => join(ROOT, missing + end))
    .find(existsSync);
  if (!missing || !file) return false;
  utimesSync(file, new Date(), new Date());
  return true;
};

/** The page around the code, once the bundler says that the code compiles. */
const pageFor = async (entry = 'index.ts'): Promise<string> => {
  const html = (await (await fetch(BUNDLER)).text()).replace('/index.ts.bundle', `/${entry}.bundle`);
  const script = /<script src="([^"]+)"/.exec(html)?.[1].replaceAll('&amp;', '&') ?? '';
  for (let tries = 0; ; tries += 1) {
    const reply = await fetch(BUNDLER + script);
    const text = await reply.text();
    if (reply.ok) return html;
    const message = String(JSON.parse(text).message).replace(/\u001b\[\d+m/g, '');
    if (tries === 8 || !showToBundler(message)) throw new Error(`The code does not compile.\n${message}`);
    await pause(700);
  }
};

/** The code of a screen comes when it first opens, which takes the bundler seconds, and then its records and pictures. */
const standsStill = async (page: Page): Promise<void> => {
  await page.waitForLoadState('networkidle');
  const drawn = () => page.evaluate(() => document.getElementById('root')!.innerHTML.length);
  let before = -1;
  // Some screens never stand still: a countdown, a slide show.
  for (let tries = 0, still = 0; tries < 100 && still < 4; tries += 1) {
    await pause(150);
    const isLoading = await page.evaluate(() => {
      const waiting = Array.from(
        document.querySelectorAll<HTMLElement>('[role=progressbar]:not([aria-valuenow]), img'),
      );
      return waiting.some((one) => {
        const { left, top, width, height } = one.getBoundingClientRect();
        // Screens beneath may wait on: only what is in sight counts.
        const isInSight = one.contains(document.elementFromPoint(left + width / 2, top + height / 2));
        return isInSight && !(one as HTMLImageElement).complete;
      });
    });
    const now = await drawn();
    still = now === before && !isLoading ? still + 1 : 0;
    before = now;
  }
  if (!(await page.evaluate(() => document.body.innerText.trim()))) throw new Error('The screen stays blank.');
};

const look = async (app: string, language: Look['language'], html?: string): Promise<void> => {
  const scenario = option('scenario') ?? (route || view ? 'adult' : 'signed-out');
  const sandbox = await startSandbox({ scenario, app });
  const open = await chromium.launch(browser());
  try {
    const context = await open.newContext({
      viewport: { width: Number(option('width') ?? 390), height: Number(option('height') ?? 844) },
      deviceScaleFactor: 2,
      hasTouch: true,
      locale: language === 'th' ? 'th-TH' : 'en-GB',
      timezoneId: 'Asia/Bangkok',
      baseURL: sandbox.url,
    });
    const page = await context.newPage();
    // Code that loads late asks the bundler's socket for updates, and without an answer reloads the page for ever.
    await page.routeWebSocket(/\/(hot|message)/, () => undefined);
    page.on('pageerror', (error) => console.error(`[${language}] ${error.message}`));
    page.on('console', (message) => {
      if (message.type() === 'error' && !message.text().startsWith('WebSocket'))
        console.error(`[${language}] ${message.text().slice(0, 600)}`);
    });
    const shot: Look['shot'] = async (name) => {
      const file = join(OUT, `${name}-${language}.png`);
      await page.screenshot({ path: file });
      console.log(file);
    };

    await page.goto(`/sandbox/start?next=&language=${language}${route || view ? '&signed-in' : ''}`);
    await page.getByText('Ready').waitFor();
    if (view)
      await page.route(`${sandbox.url}/`, (request) => request.fulfill({ contentType: 'text/html', body: html }));
    await page.goto('/');
    await page.locator('#root > *').first().waitFor({ state: 'attached', timeout: 20_000 });

    if (route) {
      await splashIsOver(page, sandbox);
      await becomeSignedIn(page, sandbox);
      await openScreen(page, route, JSON.parse(option('params') ?? '{}'));
    }
    await standsStill(page);
    await pause(Number(option('wait') ?? 0));
    if (steps) {
      const { default: file } = await import(resolve(steps));
      await (file.default ?? file)({ page, sandbox, language, shot, still: () => standsStill(page) });
    }
    if (!steps) await shot(route ?? (view ? basename(view).replace(/\.\w+$/, '') : 'start'));
  } finally {
    await open.close();
    await sandbox.close();
  }
};

const main = async (): Promise<void> => {
  mkdirSync(OUT, { recursive: true });
  const app = option('app') ?? BUNDLER;
  if (app === BUNDLER) await startBundler();
  const entry = view && entryFor(resolve(view));
  const languages = (option('lang')?.split(',') ?? ['th', 'en']) as Look['language'][];
  try {
    const html = app === BUNDLER ? await pageFor(entry) : undefined;
    for (const language of languages) await look(app, language, html);
  } finally {
    if (entry) forget(entry);
  }
};

main().then(
  () => process.exit(0),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
