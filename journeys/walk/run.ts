/**
 * Uses the app by itself, as nobody has thought of: presses and types at random, while messages are tapped, answers are
 * slow or lost, the phone is put away and the clinic calls. After each step it holds what the page shows against the
 * rules in rules.ts. Ends with an error if one was broken, and leaves the steps and a picture of it.
 *
 *   npm run walk -- --minutes 20
 *   npm run walk -- --minutes 60 --as parent --start "Profile|โปรไฟล์ > Family|ครอบครัว" --like Family
 *
 * --minutes 5        how long
 * --seed 3           the same chances again; else new ones, which are told
 * --as adult         the person and the moment; /sandbox lists them
 * --start "A > B"    labels that are pressed first each time the app starts; "นัดหมาย|Appointment" fits both languages
 * --like PATTERN     names of screens, or labels, to stay near: "Payment|MyCart"
 * --lang th|en       one language only
 * --app FOLDER       a finished web build, which several walks may share; without it one is made first
 * --out FOLDER       .cache/walk/SCENARIO-SEED
 */
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { browser } from '../browser';
import { createDiary } from './course';
import { walkAlone } from './one';

process.env.TZ = 'Asia/Bangkok';

const option = (name: string, otherwise: string): string => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? otherwise : process.argv[at + 1];
};

const pattern = (text: string) => new RegExp(text, 'i');

const main = async (): Promise<boolean> => {
  const seed = Number(option('seed', String(Date.now() % 1_000_000)));
  const scenario = option('as', 'adult');
  const diary = createDiary(option('out', `.cache/walk/${scenario}-${seed}`));
  const [start, like] = [option('start', ''), option('like', '')];
  // A build that is made anew meanwhile changes nothing here.
  const app = mkdtempSync(join(tmpdir(), 'walk-'));
  cpSync(option('app', 'dist/named'), app, { recursive: true });
  const chrome = await chromium.launch(browser());
  try {
    await walkAlone({
      chrome,
      app,
      diary,
      scenario,
      seed,
      languages: option('lang', 'th,en').split(','),
      end: Date.now() + Number(option('minutes', '5')) * 60_000,
      interests: {
        start: start.split(' > ').filter(Boolean).map(pattern),
        like: like ? pattern(like) : undefined,
      },
    });
    const { steps, screens, findings } = diary.sum();
    console.log(`\nSeed ${seed}: ${steps} steps over ${screens} screens, ${findings} findings`);
    return !findings;
  } finally {
    await chrome.close();
    rmSync(app, { recursive: true, force: true });
  }
};

main().then(
  (isSound) => process.exit(isSound ? 0 : 1),
  (error: Error) => {
    console.error(error);
    process.exit(1);
  },
);
