import type { Browser } from '@playwright/test';
import type { Look } from './page';
import { openPhone, type Person, type Phone } from './phone';
import { type Fault, judge } from './rules';
import { doStep, type Step } from './steps';

/** A person's way through the app, from its start on. */
export interface Course {
  /** The one whose page tells what can be done next, and what stands beside it. */
  phones: [Phone, ...Phone[]];
  now: () => Look;
  /** Does the step, waits until the page stands still, and tells what is wrong then. */
  take: (step: Step) => Promise<Fault | undefined>;
}

export const closeCourse = async ({ phones }: Course): Promise<void> => {
  for (const phone of phones) await phone.close();
};

export interface Place {
  chrome: Browser;
  /** The folder of a web build. */
  app: string;
}

/** What can't be done any more, as a tap on a message that has gone, is no fault of the app. */
export const trying = (doing: Promise<void>): Promise<void> =>
  doing.catch(({ message }: Error) => console.warn(`   Could not be done: ${message.split('\n')[0]}`));

/** One phone, on which the rules hold after every step. */
export const openAlone = async ({ chrome, app }: Place, person: Person): Promise<Course> => {
  const phone = await openPhone(chrome, app, person);
  let now = await phone.start();
  return {
    phones: [phone],
    now: () => now,
    take: async (step) => {
      const before = now;
      await trying(doStep(phone, before, step));
      const judged = await judge({ phone, before, step, now: await phone.settled() });
      ({ now } = judged);
      return judged.fault;
    },
  };
};
