/**
 * Two phones on which two people do the same, but one of them is disturbed again and again. In the end both must show
 * the same, and their hospitals must have been sent the same.
 */
import type { Received } from '../../sandbox';
import { type Course, type Place, trying } from './course';
import { lookAway, messagesFor, readMessage } from './outside';
import type { Look } from './page';
import { openPhone, pause, type Person, type Phone, stopwatch } from './phone';
import type { Chances } from './random';
import type { Fault } from './rules';
import { type Disturbance, doStep, isHome, withoutNumbers } from './steps';

const SLOW = { path: '*-api/*', delay: 2200, times: 3 };

/** A message that leads home ends what the person does. */
const leadsAside = ({ click_action = 'OPEN_HOME', click_id }: Record<string, string>) =>
  click_action !== 'OPEN_HOME' && click_id !== '1';

/** Where the app opens. */
const isAtStart = (now: Look): boolean =>
  ['TabStack', 'HomeStack'].includes(now.screen) && now.stack.length === 1 && isHome(now);

export const chooseDisturbance = (chances: Chances, phone: Phone, now: Look): Disturbance | undefined => {
  if (chances.happens(0.3)) return undefined;
  if (isAtStart(now) && chances.happens(0.3)) return { by: 'the end of the app' };
  const messages = messagesFor(phone, now).filter(leadsAside);
  if (messages.length && chances.happens(0.6)) return { by: 'a message', data: chances.one(messages) };
  return chances.one([{ by: 'slow answers' }, { by: 'another app', after: chances.one([50, 400]) }]);
};

/** Reads it, and leaves the screen to which it has led. */
const readAndReturn = async (phone: Phone, { stack }: Look, data: Record<string, string>): Promise<void> => {
  await readMessage(phone, data);
  let now = await phone.settled(6000);
  const read = now.stack.at(-1)!;
  const isThere = () => now.stack.some(({ key }) => key === read.key);
  if (stack.some(({ key }) => key === read.key)) return;
  for (let tries = 0; tries < 4 && isThere(); tries += 1) {
    await phone.goBack('key', now);
    now = await phone.settled();
  }
};

const disturb = async (phone: Phone, before: Look, disturbance: Disturbance): Promise<void> => {
  if (disturbance.by === 'another app') {
    await pause(disturbance.after);
    await lookAway(phone, 1000);
  }
  if (disturbance.by === 'a message') {
    await pause(450);
    await readAndReturn(phone, before, disturbance.data);
  }
};

/** A card's token is made of the moment; a clinic gives each patient who waits another name. */
const MADE_ANEW = /\d{13}|"client_id":"\w+",/g;

/** Sign-ins and what the app reports by itself differ with what a person has looked at. */
const BY_ITSELF = /\/(login|logout|logoutOtherToken|refresh|notifications|sessions|rsa|oauth)\b/;

const sentBy = ({ sandbox }: Phone): string[] =>
  sandbox
    .received()
    .filter(({ service, method, path }) => service !== 'pages' && method !== 'GET' && !BY_ITSELF.test(path))
    .map(({ method, path, body }: Received) => `${method} ${path} ${JSON.stringify(body)?.replace(MADE_ANEW, '')}`);

const shownBy = ({ stack, screen, covers, entered, texts, alert, isLoading }: Look) => ({
  screens: [...stack.map(({ name }) => name), screen],
  windows: [
    ...covers.filter(({ isBeneath }) => !isBeneath).map(({ text }) => withoutNumbers(text)),
    alert ?? '',
    // The texts may be there a moment before anybody can press beneath it.
    isLoading ? 'the loading modal' : '',
  ],
  entered,
  texts: texts.map(withoutNumbers),
});

const lacks = (some: string[], others: string[]) => some.filter((one) => !others.includes(one));

const difference = (phones: Phone[], looks: Look[]): string | undefined => {
  const [calm, disturbed] = phones.map((phone, at) => ({ 'has sent': sentBy(phone), ...shownBy(looks[at]) }));
  for (const part of Object.keys(calm) as (keyof typeof calm)[]) {
    const [missing, added] = [lacks(calm[part], disturbed[part]), lacks(disturbed[part], calm[part])];
    const isSame = part === 'texts' ? !missing.length && !added.length : `${calm[part]}` === `${disturbed[part]}`;
    if (!isSame) return `${part}: ${missing.join(' | ') || '-'} became ${added.join(' | ') || '-'}`;
  }
  return undefined;
};

const PATIENCE = 8000;

/** Where a phone may differ once a message has been read on it, by what the other one shows. */
const REASONS: { reason: string; holds: (calm: Look) => boolean }[] = [
  {
    reason: 'the sheets of this screen close with every way out of it',
    holds: ({ screen, covers }) => screen === 'AppointmentStep8' && covers.some(({ isBeneath }) => !isBeneath),
  },
];

export const openPair = async ({ chrome, app }: Place, person: Person): Promise<Course> => {
  // High ones: a list that has been left may come back at its beginning.
  const open = () => openPhone(chrome, app, person, 1400);
  const phones: [Phone, Phone] = [await open(), await open()];
  let looks = await Promise.all(phones.map((phone) => phone.start()));

  const compare = async (disturbance?: Disturbance): Promise<Fault | undefined> => {
    for (const waited = stopwatch(...phones); ;) {
      looks = await Promise.all(phones.map((phone) => phone.settled()));
      const about = difference(phones, looks);
      if (!about) return undefined;
      if (waited() > PATIENCE) {
        const hasLeft = disturbance?.by === 'a message';
        const { reason } = REASONS.find(({ holds }) => hasLeft && holds(looks[0])) ?? {};
        return { rule: 'the disturbed phone differs', about, reason };
      }
    }
  };

  return {
    phones,
    now: () => looks[0],
    take: async (step) => {
      const [calm, disturbed] = phones;
      const { disturbance } = step;
      if (disturbance?.by === 'the end of the app') {
        // The app opens with its first screen at the top.
        await doStep(calm, looks[0], { does: 'scroll', by: -5000 });
        looks = await Promise.all([calm.settled(), disturbed.enter()]);
      } else if (disturbance && disturbance.by !== 'another app') disturbed.sandbox.refuse(SLOW);
      const [first, second] = looks;
      await Promise.all([
        trying(doStep(calm, first, step)),
        trying(doStep(disturbed, second, step).then(() => disturbance && disturb(disturbed, second, disturbance))),
      ]);
      const fault = await compare(disturbance);
      disturbed.sandbox.accept();
      const [error] = phones.flatMap((phone) => phone.takeErrors());
      return error ? { rule: 'an exception', about: error } : fault;
    },
  };
};
