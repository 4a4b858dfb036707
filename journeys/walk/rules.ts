/** What holds after every step, whatever has happened. */
import type { Look } from './page';
import { type Phone, stopwatch } from './phone';
import { isHome, type Step, withoutNumbers } from './steps';

export interface Moment {
  phone: Phone;
  before: Look;
  step: Step;
  now: Look;
}

interface Rule {
  /** Milliseconds for which it may be broken: something still moves, or an answer is on its way. */
  patience: number;
  /** What is wrong, in a few words. */
  broken: (moment: Moment) => string | false | undefined;
}

/** Here something turns until the doctor comes. */
const WAITS_FOR_PEOPLE = /^(WaitingCall|ConfereceCall|Seach)/;

const NO_TEXT = /\b(undefined|NaN|Invalid Date)\b|\[object \w+\]|^null$/;
/** A text's own name stands where the text itself is missing. */
const NAME_OF_TEXT = /^[a-z]\w*(\.[a-zA-Z]\w*)+$/;
const ADDRESS = /\.(com|th|org|net|pdf|jpe?g|png)$/;

const open = ({ covers }: Look) => covers.filter(({ isBeneath }) => !isBeneath);

const wentBack = (step: Step) => 'does' in step && step.does === 'go back';

const RULES: Record<string, Rule> = {
  'the screen is blank': {
    patience: 5000,
    broken: ({ now }) => now.isBlank && now.screen,
  },
  'the loading cover stays': {
    patience: 15_000,
    broken: ({ now }) => now.isLoading && now.screen,
  },
  'something turns for ever': {
    patience: 15_000,
    broken: ({ now }) => now.isWaiting && !WAITS_FOR_PEOPLE.test(now.screen) && now.screen,
  },
  'nobody gets through to the screen, and nothing lies over it': {
    patience: 2000,
    broken: ({ now }) => now.isGroundShut && !now.isLoading && !open(now).length && now.screen,
  },
  'a window is open that nobody sees': {
    patience: 2000,
    broken: ({ now }) => !now.isLoading && open(now).find(({ isSeen }) => !isSeen)?.text,
  },
  'two windows want an answer at once': {
    patience: 2000,
    broken: ({ now }) =>
      open(now).length > 1 &&
      open(now)
        .map(({ text }) => text)
        .join(' | '),
  },
  'there is no way on': {
    patience: 5000,
    broken: ({ now }) => !now.targets.length && !now.isLoading && !WAITS_FOR_PEOPLE.test(now.screen) && now.screen,
  },
  'the keyboard is with what nobody can reach': {
    patience: 1500,
    broken: ({ now }) => now.lostFocus,
  },
  'a text is missing': {
    patience: 1500,
    broken: ({ now }) =>
      now.texts.find((text) => NO_TEXT.test(text) || (NAME_OF_TEXT.test(text) && !ADDRESS.test(text))),
  },
  'the way back leads on': {
    patience: 0,
    // The screen beneath may have moved on meanwhile, and stands in the place of the one that was left.
    broken: ({ before, step, now }) =>
      wentBack(step) && now.stack.length > Math.max(before.stack.length, 1) && `${before.screen} to ${now.screen}`,
  },
  'the way back does not end at home': {
    patience: 0,
    broken: ({ before, step, now }) =>
      'does' in step && step.does === 'go home' && !isHome(now) && `${before.screen} to ${now.screen}`,
  },
  'several connections to the clinic': {
    patience: 3000,
    broken: ({ phone }) => phone.sandbox.broker.clients() > 1 && String(phone.sandbox.broker.clients()),
  },
  'several meetings': {
    patience: 1500,
    broken: ({ now }) => now.meetings > 1 && String(now.meetings),
  },
};

export interface Fault {
  rule: string;
  about: string;
  /** Why it is none. The course ends with it all the same. */
  reason?: string;
}

export const nameOf = ({ rule, about }: Fault): string =>
  `${rule}: ${withoutNumbers(about.split('\n')[0].slice(0, 300))}`;

/** The first rule that stays broken for longer than it may, and what the page shows in the end. */
export const judge = async (moment: Moment): Promise<{ fault?: Fault; now: Look }> => {
  const { phone } = moment;
  let { now } = moment;
  const [error] = phone.takeErrors();
  if (error) return { fault: { rule: 'an exception', about: error }, now };
  let suspects = Object.entries(RULES);
  const waited = stopwatch(phone);
  for (;;) {
    const current = { ...moment, now };
    suspects = suspects.filter(([, { broken }]) => broken(current));
    // An alert waits for the person, and the app with it.
    if (!suspects.length || now.alert) return { now };
    const time = waited();
    const culprit = suspects.find(([, { patience }]) => patience <= time);
    if (culprit) return { fault: { rule: culprit[0], about: String(culprit[1].broken(current)) }, now };
    now = await phone.settled(400);
  }
};
