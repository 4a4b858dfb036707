/**
 * Uses the app by itself, as nobody has thought of: presses and types at random, while messages are tapped, answers are
 * slow or lost, the phone is put away and the clinic calls. After each step it holds what the page shows against the
 * rules in rules.ts. Where one is broken, it walks there again, and ends with an error if that breaks it again. The steps
 * and a picture are kept.
 *
 *   npm run walk -- --minutes 20
 *   npm run walk -- --minutes 60 --as parent --start "Profile|โปรไฟล์ > Family|ครอบครัว" --like Family
 *   npm run walk -- --minutes 20 --phones 2
 *   npm run walk -- --replay .cache/walk/adult-3/1.json --shorten
 *
 * --phones 2         two people do the same, and one of them is disturbed: both must show and send the same (pair.ts)
 * --replay FILE      walks a finding again, to see whether it is mended
 * --shorten          looks for fewer steps that lead there, and keeps them beside it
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
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { browser } from '../browser';
import { openCourse, shorten, walkAgain } from './again';
import { closeCourse, type Place } from './course';
import { createDiary, type Diary, type Finding } from './diary';
import { chooseDisturbance } from './pair';
import type { Person } from './phone';
import { chancesFrom } from './random';
import { type Fault, nameOf } from './rules';
import { createPerson, type Step, told } from './steps';

process.env.TZ = 'Asia/Bangkok';

const option = (name: string, otherwise = ''): string => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? otherwise : process.argv[at + 1];
};

const pattern = (text: string) => new RegExp(text, 'i');

const SCENARIO = option('as', 'adult');
const SEED = Number(option('seed', String(Date.now() % 1_000_000)));
const PHONES = Number(option('phones', '1'));
const LIKE = option('like');
const REPLAY = option('replay');

/** Then the app starts anew, so that every finding has a beginning. */
const LONGEST_COURSE = 60;

const walk = async (place: Place, diary: Diary): Promise<void> => {
  const end = Date.now() + Number(option('minutes', '5')) * 60_000;
  const chances = chancesFrom(SEED);
  const walker = createPerson(chances, {
    start: option('start').split(' > ').filter(Boolean).map(pattern),
    like: LIKE ? pattern(LIKE) : undefined,
    // What happens to both alike tells nothing.
    isCalm: PHONES === 2,
  });
  while (Date.now() < end) {
    const person: Person = { scenario: SCENARIO, language: chances.one(option('lang', 'th,en').split(',')) };
    const course = await openCourse(place, person, PHONES);
    const steps: Step[] = [];
    let fault: Fault | undefined;
    walker.begin();
    diary.begin(person, course.now());
    while (!fault && Date.now() < end && steps.length < LONGEST_COURSE) {
      const before = course.now();
      const step = walker.choose(course.phones[0], before);
      if (PHONES === 2) step.disturbance = chooseDisturbance(chances, course.phones[1], before);
      fault = await course.take(step);
      steps.push(step);
      walker.learn(before, step, course.now());
      diary.step(step, course.now());
    }
    const finding = fault && !fault.reason && { ...fault, ...person, phones: PHONES, seed: SEED, steps };
    const file = finding && (await diary.keep(finding, course));
    await closeCourse(course);
    if (!file) continue;
    const again = await walkAgain(place, finding);
    diary.tell(finding, file, !!again && nameOf(again) === nameOf(finding));
  }
  const { steps, screens, faults } = diary.sum();
  console.log(`\nSeed ${SEED}: ${steps} steps over ${screens} screens, ${faults} faults`);
};

const replay = async (place: Place, file: string): Promise<boolean> => {
  const finding: Finding = JSON.parse(readFileSync(file, 'utf8'));
  let again = await walkAgain(place, finding);
  if (again && process.argv.includes('--shorten')) {
    again = await shorten(again, (steps) => walkAgain(place, finding, steps));
    writeFileSync(file.replace(/\.json$/, '-short.json'), JSON.stringify(again, null, 2));
  }
  console.log(again ? `${again.rule}: ${again.about}` : `Not any more: ${finding.rule}`);
  for (const step of again?.steps ?? []) console.log(`   ${told(step)}`);
  return !again;
};

const main = async (): Promise<boolean> => {
  // A build that is made anew meanwhile changes nothing here.
  const app = mkdtempSync(join(tmpdir(), 'walk-'));
  cpSync(option('app', 'dist/named'), app, { recursive: true });
  const chrome = await chromium.launch(browser());
  try {
    if (REPLAY) return await replay({ chrome, app }, REPLAY);
    const diary = createDiary(option('out', `.cache/walk/${SCENARIO}-${SEED}`));
    await walk({ chrome, app }, diary);
    return !diary.sum().faults;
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
