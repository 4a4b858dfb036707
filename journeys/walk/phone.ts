/** A phone with the app, its own back ends behind it, and a person who holds it. */
import { join } from 'node:path';
import type { Browser, Request } from '@playwright/test';
import { buildSync } from 'esbuild';
import { startSandbox } from '../../sandbox';
import type { Look, Target } from './page';

declare const look: () => Look;

export interface Person {
  scenario: string;
  language: string;
}

export const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

const code = buildSync({ entryPoints: [join(__dirname, 'page.ts')], bundle: true, format: 'iife', write: false })
  .outputFiles[0].text;

const PIN = '123456';
/** A button drops a second press that comes sooner. */
const BETWEEN_PRESSES = 450;

/** On a busy machine the first screen takes its time. */
const ENTRANCE = 60_000;

/** What the browser itself tells about requests that have failed. */
const IS_OF_BROWSER = /^Failed to load resource|^WebSocket connection|net::ERR/;

/** A tap on what still moves may miss it. */
const isSame = (before: Look, now: Look): boolean =>
  before.size === now.size && JSON.stringify(before.targets) === JSON.stringify(now.targets);

export const openPhone = async (chrome: Browser, app: string, { scenario, language }: Person, height = 844) => {
  const sandbox = await startSandbox({ scenario, app });
  const context = await chrome.newContext({
    viewport: { width: 390, height },
    hasTouch: true,
    locale: language === 'th' ? 'th-TH' : 'en-GB',
    timezoneId: 'Asia/Bangkok',
    baseURL: sandbox.url,
    permissions: ['camera', 'microphone'],
  });
  // Some compilers wrap named functions in a helper that the page lacks.
  await context.addInitScript({ content: `globalThis.__name ??= (value) => value;${code}` });
  const page = await context.newPage();
  // What opens beside the app is no part of it.
  context.on('page', (other) => other !== page && void other.close().catch(() => undefined));
  page.on('filechooser', () => undefined);

  const errors: string[] = [];
  page.on('pageerror', ({ stack, message }) => errors.push(stack ?? message));
  page.on('console', (told) => {
    if (told.type() === 'error' && !IS_OF_BROWSER.test(told.text())) errors.push(told.text());
  });

  const loading = new Set<Request>();
  page.on('request', (request) => /fetch|xhr|script/.test(request.resourceType()) && loading.add(request));
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));

  const lookAt = async (): Promise<Look> => {
    for (let tries = 0; ; tries += 1) {
      try {
        return await page.evaluate(() => look());
      } catch (error) {
        // The page is loading anew.
        if (tries === 20) throw error;
        await pause(300);
      }
    }
  };

  /** Once nothing moves and nothing loads; some screens never stand still. */
  const settled = async (patience = 3000): Promise<Look> => {
    const end = Date.now() + patience;
    await pause(BETWEEN_PRESSES);
    let before = await lookAt();
    while (Date.now() < end) {
      await pause(150);
      const now = await lookAt();
      if (isSame(before, now) && !now.isLoading && !now.isWaiting && !loading.size) return now;
      before = now;
    }
    return before;
  };

  const tap = async ({ x, y }: Pick<Target, 'x' | 'y'>) => {
    await page.touchscreen.tap(x, y);
    await pause(60);
  };

  const enterPin = async ({ targets }: Look) => {
    for (const digit of PIN) {
      const key = targets.find(({ kind, label }) => kind === 'digit' && label === digit);
      if (key) await tap(key);
    }
  };

  const goBack = async (by: 'key' | 'arrow', { targets }: Look) => {
    const arrow = targets.findLast(({ kind }) => kind === 'back');
    if (by === 'arrow' && arrow) await tap(arrow);
    else await page.keyboard.press('Escape');
  };

  /** Opens the app and goes as far in as the person gets without a choice. */
  const enter = async (): Promise<Look> => {
    const newsAsked = () => sandbox.received('/user-api/announcements').length;
    const before = newsAsked();
    await page.goto('/');
    let now = await settled();
    for (const end = Date.now() + ENTRANCE; Date.now() < end; now = await settled()) {
      if (hasPinPad(now)) await enterPin(now);
      else if (now.covers.length) await goBack('key', now);
      else if (!['', 'StarterStack', 'Splash', 'PinCode'].includes(now.screen)) break;
    }
    // The news of the day lies over the first screen some time after that has come.
    for (let tries = 0; tries < 15 && newsAsked() === before; tries += 1) now = await settled();
    for (let tries = 0; tries < 3; tries += 1) {
      now = await settled();
      if (now.covers.length) await goBack('key', now);
    }
    return settled();
  };

  return {
    page,
    sandbox,
    settled,
    tap,
    enterPin,
    goBack,
    enter,
    /** The exceptions since the last question. */
    takeErrors: () => errors.splice(0),
    /** An answer is on its way. */
    isWaiting: () => loading.size > 0,
    /** Another day: the phone and the back ends are as the scenario has them. */
    start: async (): Promise<Look> => {
      sandbox.reset(scenario);
      await page.goto(`/sandbox/start?next=&language=${language}`);
      await page.getByText('Ready').waitFor();
      return enter();
    },
    close: async () => {
      await context.close();
      await sandbox.close();
    },
  };
};

export type Phone = Awaited<ReturnType<typeof openPhone>>;

export const hasPinPad = ({ targets }: Look): boolean =>
  [...PIN].every((digit) => targets.some(({ kind, label }) => kind === 'digit' && label === digit));

/** Counts the milliseconds in which no answer is on its way: a busy machine is no fault of the app. */
export const stopwatch = (...phones: Phone[]) => {
  let last = Date.now();
  let sum = 0;
  return (): number => {
    const now = Date.now();
    if (!phones.some((phone) => phone.isWaiting())) sum += now - last;
    last = now;
    return sum;
  };
};
