import type { Browser } from '@playwright/test';
import { type Diary, take } from './course';
import { openPhone, type Person } from './phone';
import { chancesFrom } from './random';
import type { Fault } from './rules';
import { createPerson, type Interests, type Step } from './steps';

export interface Walk {
  chrome: Browser;
  /** The folder of a web build. */
  app: string;
  diary: Diary;
  scenario: string;
  languages: string[];
  interests: Interests;
  seed: number;
  /** When it ends, by the clock. */
  end: number;
}

/** Then the app starts anew, so that every finding has a beginning. */
const LONGEST_COURSE = 60;

/** One phone, on which the rules hold after every step. */
export const walkAlone = async ({ chrome, app, diary, scenario, languages, interests, seed, end }: Walk) => {
  const chances = chancesFrom(seed);
  const walker = createPerson(chances, interests);
  while (Date.now() < end) {
    const person: Person = { scenario, language: chances.one(languages) };
    const phone = await openPhone(chrome, app, person);
    const steps: Step[] = [];
    let fault: Fault | undefined;
    let now = await phone.start();
    walker.begin();
    diary.begin(person, now);
    while (!fault && Date.now() < end && steps.length < LONGEST_COURSE) {
      const before = now;
      const step = walker.choose(phone, now);
      ({ now, fault } = await take(phone, before, step));
      steps.push(step);
      walker.learn(before, step, now);
      diary.step(step, now);
    }
    if (fault) await diary.keep({ ...fault, ...person, seed, steps }, [phone]);
    await phone.close();
  }
};
