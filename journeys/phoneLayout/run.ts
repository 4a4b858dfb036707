/**
 * Finds where phones would lay out a screen differently from the browser, and ends with an error if there is any. On
 * each phone it opens every screen by its name, presses some things there, and opens the screens to which they lead.
 *
 *   npm run phone-layout
 *   npm run phone-layout -- --open InputOTP,MyCart --width 390 --lang en --out /tmp/layout
 *
 * --out FOLDER       pictures of each difference: as the browser draws it, and as the phone would
 * --presses 4        on each screen
 * --width 320,412    other phones
 * --pages 2          for each phone, side by side
 * --lang th|en       one language only
 * --params JSON      what the screens are opened with
 * --scenario NAME    /sandbox lists them
 * --tolerance 3      points that may differ
 * --app FOLDER       a web build whose code keeps its names
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page, type Request } from '@playwright/test';
import { buildSync } from 'esbuild';
import { startSandbox } from '../../sandbox';
import { browser } from '../browser';
import { becomeSignedIn, currentRoute, openScreen, splashIsOver } from '../inside';
import type { Difference } from './page';

process.env.TZ = 'Asia/Bangkok';

const option = (name: string, otherwise: string): string => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? otherwise : process.argv[at + 1];
};

const PRESSES = Number(option('presses', '4'));
const TOLERANCE = Number(option('tolerance', '3'));
const OUT = option('out', '');
const PARAMS = JSON.parse(option('params', 'null')) ?? undefined;
const PAGES = Number(option('pages', '2'));

/** The start leads on by itself. */
const LEFT_OUT = ['Splash'];

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

const code = buildSync({ entryPoints: [join(__dirname, 'page.ts')], bundle: true, format: 'iife', write: false })
  .outputFiles[0].text;

interface Phone {
  language: string;
  width: number;
}

/** The app on one phone, signed in. */
const openApp = async (chrome: Browser, { language, width }: Phone) => {
  const sandbox = await startSandbox({ scenario: option('scenario', 'adult'), app: option('app', 'dist/named') });
  const context = await chrome.newContext({
    // The narrow ones are short, too.
    viewport: { width, height: width < 360 ? 568 : 844 },
    hasTouch: true,
    locale: language === 'th' ? 'th-TH' : 'en-GB',
    timezoneId: 'Asia/Bangkok',
    baseURL: sandbox.url,
    bypassCSP: true,
  });
  // Many pages start at once.
  context.setDefaultTimeout(120_000);
  const page = await context.newPage();
  context.on('page', (other) => other.close());
  // The status bar above, and below the line that takes the person home.
  const device = await context.newCDPSession(page);
  await device.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } });

  // Pictures have their place before they come.
  const loading = new Set<Request>();
  page.on('request', (request) => /fetch|xhr|script/.test(request.resourceType()) && loading.add(request));
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));

  const start = async () => {
    await page.goto(`/sandbox/start?next=&language=${language}&signed-in`);
    await page.getByText('Ready').waitFor();
    await page.goto('/');
    await page.locator('#root > *').first().waitFor({ state: 'attached' });
    await splashIsOver(page, sandbox);
    await becomeSignedIn(page, sandbox);
    await page.evaluate(code);
  };

  /** Some presses and some screens end the session or change the language. */
  const isAsStarted = async () =>
    !!(await currentRoute(page)) &&
    (await page.evaluate<boolean>(
      `document.documentElement.lang === '${language}' && !!inside().store.getState().rootReducer.user.user.uuid`,
    ));

  await start();
  return {
    page,
    start,
    open: async (name: string, params?: object) => {
      if (!(await isAsStarted())) await start();
      await openScreen(page, name, params);
    },
    /** Waits until nothing loads and the page stands still, and tells what it shows. Numbers may run. */
    settled: async (): Promise<string> => {
      let before = '';
      for (let tries = 0; tries < 40; tries += 1) {
        await pause(100);
        const now = await page.evaluate(() => {
          const root = document.getElementById('root')!;
          return `${root.querySelectorAll('*').length} ${root.innerText.replace(/\d/g, '0')}`;
        });
        if (now === before && !loading.size) break;
        before = now;
      }
      return before;
    },
    close: async () => {
      await context.close();
      await sandbox.close();
    },
  };
};

/** Marks what can be pressed, and tells what stands on it. */
const buttonsOf = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const all = Array.from(
      document.querySelectorAll<HTMLElement>('[role=button], [role=link], [role=tab], [role=radio]'),
    );
    const shown = all.filter((one) => one.checkVisibility() && one.dataset.testid !== 'back');
    // The screen in front comes last in the page.
    return shown.reverse().map((one, at) => {
      one.dataset.press = String(at);
      return one.ariaLabel || one.innerText.replace(/\s+/g, ' ').slice(0, 40);
    });
  });

interface Found extends Difference {
  way: string;
  phones: Set<string>;
}

const found = new Map<string, Found>();
let pictures = 0;

/** What the pages of one phone share. */
interface Walk extends Phone {
  queue: { name: string; params?: object }[];
  /** Screens that a press has opened with parameters. */
  reached: Set<string>;
  seen: Set<string>;
}

const walk = async (chrome: Browser, { queue, reached, seen, ...phone }: Walk): Promise<void> => {
  const { page, start, open, settled, close } = await openApp(chrome, phone);
  const phoneName = `${phone.language} ${phone.width}`;

  const keep = (way: string, difference: Difference): boolean => {
    const key = `${difference.kind} ${difference.drawnBy}`;
    const known = found.get(key);
    if (known) known.phones.add(phoneName);
    else found.set(key, { ...difference, way, phones: new Set([phoneName]) });
    return !known;
  };

  const look = async (way: string): Promise<void> => {
    const content = await settled();
    if (seen.has(content)) return;
    seen.add(content);
    const compare = () => page.evaluate<Difference[]>(`phoneLayout.differences(${TOLERANCE})`);
    let all = await compare();
    // Some views measure themselves first, or still move.
    if (all.length) {
      await pause(1000);
      all = await compare();
    }
    const fresh = all.filter((one) => keep(way, one));
    if (!OUT || !fresh.length) return;
    pictures += 1;
    const file = join(OUT, String(pictures));
    console.log(`${file}: ${way} (${phoneName})`);
    await page.screenshot({ path: `${file}-browser.png` });
    await page.evaluate('phoneLayout.showPhone()');
    await page.screenshot({ path: `${file}-phone.png` });
    await start();
  };

  for (let stop = queue.shift(); stop; stop = queue.shift()) {
    const { name, params } = stop;
    await open(name, params);
    await look(name);
    for (let press = 0; press < PRESSES; press += 1) {
      await open(name, params);
      await settled();
      const buttons = await buttonsOf(page);
      if (press >= buttons.length) break;
      await page
        .locator(`[data-press="${press}"]`)
        .click({ force: true, timeout: 2000 })
        .catch(() => undefined);
      await look(`${name} > ${buttons[press]}`);
      await currentRoute(page);
      const front = await page.evaluate('inside().navigation?.getState().routes.at(-1)');
      const { name: next, params: given } = (front ?? {}) as Partial<Walk['queue'][number]>;
      if (next && given && !reached.has(next)) {
        reached.add(next);
        queue.unshift({ name: next, params: given });
      }
    }
  }
  await close();
};

const routesOf = async (chrome: Browser): Promise<string[]> => {
  const { page, close } = await openApp(chrome, { language: 'th', width: 390 });
  await currentRoute(page);
  const names = await page.evaluate<string[]>('inside().navigation.getState().routeNames');
  await close();
  return names.filter((name) => !LEFT_OUT.includes(name));
};

const main = async (): Promise<boolean> => {
  if (OUT) mkdirSync(OUT, { recursive: true });
  const chrome = await chromium.launch(browser());
  const routes = option('open', '').split(',').filter(Boolean);
  if (!routes.length) routes.push(...(await routesOf(chrome)));
  const walks = option('lang', 'th,en')
    .split(',')
    .flatMap((language) =>
      option('width', '320,360,390')
        .split(',')
        .map((width) => ({ language, width: Number(width) })),
    )
    .map((phone): Walk => ({
      ...phone,
      queue: routes.map((name) => ({ name, params: PARAMS })),
      reached: new Set(),
      seen: new Set(),
    }));
  await Promise.all(walks.flatMap((one) => Array.from({ length: PAGES }, () => walk(chrome, one))));
  await chrome.close();

  for (const { way, phones, kind, text, drawnBy, style, browser: drawn, phone } of found.values()) {
    console.log(`\n${way} (${[...phones].join(', ')})`);
    console.log(`   ${kind} "${text}" browser ${drawn} phone ${phone}`);
    console.log(`   ${drawnBy} ${JSON.stringify(style).slice(0, 300)}`);
  }
  const views = walks.reduce((sum, { seen }) => sum + seen.size, 0);
  console.log(`${views} views on ${walks.length} phones, ${found.size} differences`);
  return !found.size;
};

main().then(
  (isSame) => process.exit(isSame ? 0 : 1),
  (error: Error) => {
    console.error(error);
    process.exit(1);
  },
);
