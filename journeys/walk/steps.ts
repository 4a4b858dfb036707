/** What a person does next, and how. A step is plain data: it is kept with a finding, and done again. */
import { NEWCOMER, PIN } from '../../sandbox/data/people';
import { HAPPENINGS, type HappeningName } from './outside';
import type { Look, Target } from './page';
import { hasPinPad, type Phone } from './phone';
import type { Chances } from './random';

export type Disturbance =
  | { by: 'slow answers' }
  | { by: 'another app'; after: number }
  /** Before the step: what was begun is gone, and all else must be there again. */
  | { by: 'the end of the app' }
  /** It is read while the press still loads, and then left again. */
  | { by: 'a message'; data: Record<string, string> };

export type Step = (
  | { does: 'press'; label: string; nth: number }
  | { does: 'type'; label: string; nth: number; text: string }
  | { does: 'enter the PIN' }
  | { does: 'scroll'; by: number }
  | { does: 'go back' | 'go home'; by: 'key' | 'arrow' }
  | { meets: HappeningName; detail: unknown }
) & {
  /** Meets the second of two phones meanwhile. */
  disturbance?: Disturbance;
};

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const told = ({ disturbance, ...step }: Step): string => {
  if (disturbance) return `${told(step)} (meanwhile ${Object.values(disturbance).map(asText).join(' ')})`;
  if ('meets' in step) return `(${step.meets} ${asText(step.detail)})`;
  const { does, ...how } = step;
  return [does, ...Object.values(how).map((one) => (typeof one === 'string' ? `"${one}"` : one || ''))]
    .join(' ')
    .trim();
};

/** Clocks run on, and some numbers are made anew. */
export const withoutNumbers = (text: string) => text.replace(/\d+/g, '0');

/** Several things may have the same label. Walked again a minute later, a bill tells another time. */
const named = ({ targets }: Look, label: string): Target[] => {
  const same = targets.filter((one) => one.label === label);
  return same.length ? same : targets.filter((one) => withoutNumbers(one.label) === withoutNumbers(label));
};

/** Without any effect where the page no longer has what the step names. */
export const doStep = async (phone: Phone, now: Look, step: Step): Promise<void> => {
  if ('meets' in step) return HAPPENINGS[step.meets].happen(phone, step.detail as never);
  const { page } = phone;
  switch (step.does) {
    case 'enter the PIN':
      return phone.enterPin(now);
    case 'scroll':
      await page.mouse.move(195, 450);
      return page.mouse.wheel(0, step.by);
    case 'go back':
      return phone.goBack(step.by, now);
    case 'go home':
      return goHome(phone, step.by);
  }
  const target = named(now, step.label)[step.nth] ?? named(now, step.label)[0];
  if (!target) return undefined;
  if (step.does === 'press') return phone.tap(target);
  await page.mouse.click(target.x, target.y);
  await page.keyboard.press('ControlOrMeta+A');
  return page.keyboard.type(step.text);
};

/** The tabs with nothing above them, or a screen before the sign-in. */
export const isHome = ({ stack, screen, covers, alert }: Look): boolean =>
  !alert &&
  covers.every(({ isBeneath }) => isBeneath) &&
  (stack.at(-1)?.name === 'TabStack' || ['Login', 'LoginQAR', 'PinCode', 'ForceUpdate'].includes(screen));

const LONGEST_WAY = 30;

const goHome = async (phone: Phone, by: 'key' | 'arrow'): Promise<void> => {
  let before: Look | undefined;
  for (let count = 0; count < LONGEST_WAY; count += 1) {
    const now = await phone.settled();
    if (isHome(now)) return;
    // Some messages want to be read: they go by a press only.
    const isStuck = before?.screen === now.screen && before.covers.length === now.covers.length;
    const answer = isStuck && now.targets.findLast(({ kind }) => kind === 'outside' || now.alert);
    if (answer) await phone.tap(answer);
    else await phone.goBack(by, now);
    before = now;
  }
};

/** What somebody would type there, by what the field is called. */
const ANSWERS: [called: RegExp, answers: string[]][] = [
  [/บัตรประชาชน|หนังสือเดินทาง|citizen|passport/i, [NEWCOMER.cid, '1100500123523', 'AA1234567']],
  [/เบอร์|โทร|phone|mobile/i, ['0812345678', NEWCOMER.mobile_no, '0867890123', '0801112222', '12']],
  [/รหัสยืนยัน|OTP|code/i, [PIN, PIN, PIN, '000000']],
  [/อีเมล|mail/i, ['a@example.com', 'nattaporn@example.com', 'nobody']],
  [/ไปรษณีย์|postal|zip/i, ['10110']],
  [/ค้นหา|search/i, ['a', 'หัวใจ', 'zzz']],
];
const OTHERWISE = ['สมศรี', 'Test', '12', ' '];

/** These lead on in a form or a booking, and whatever they send counts most. */
const LEADS_ON =
  /^(ยืนยัน|ถัดไป|ต่อไป|บันทึก|ตกลง|ชำระ|ดำเนินการ|ส่ง|เพิ่ม|ยอมรับ|next|confirm|save|ok|pay|continue|submit|send|add|accept)/i;
const LEADS_OUT = /ออกจากระบบ|ลบบัญชี|log ?out|sign ?out|delete (my )?account/i;

export interface Interests {
  /** What is pressed first, one after the other. */
  start: RegExp[];
  /** Screens and labels to stay near. */
  like?: RegExp;
  /** Nothing from outside meets the person. */
  isCalm?: boolean;
}

/** What is not found then is not there. */
const MOST_TRIES = 8;

/** A developer's way out of the app's order. */
const NOBODY_PRESSES = /Dev Mode Only/;

/** Tries what it has not tried, and stays near what it is to like. */
export const createPerson = (chances: Chances, { start, like, isCalm }: Interests) => {
  const pressed = new Map<string, number>();
  /** Where each press has led. */
  const ways = new Map<string, string>();
  const keyOf = ({ screen }: Look, label: string) => `${screen} > ${label}`;

  /** Whether a press leads to a liked screen, by what is known of the ways from there. */
  const leadsToLiked = (key: string): boolean => {
    const known = new Set<string>();
    const open = [ways.get(key)];
    for (let screen = open.pop(); screen; screen = open.pop()) {
      if (like!.test(screen)) return true;
      if (known.has(screen)) continue;
      known.add(screen);
      if (known.size < 4) for (const [way, to] of ways) if (way.startsWith(`${screen} > `)) open.push(to);
    }
    return false;
  };

  const weigh = (now: Look, { label, kind }: Target): number => {
    if (NOBODY_PRESSES.test(label)) return 0;
    // How many of them count depends on the moment: two phones would differ by it.
    if (kind === 'digit') return isCalm ? 0 : 0.02;
    const key = keyOf(now, label);
    let weight = 1 / (1 + (pressed.get(key) ?? 0)) ** 1.2;
    if (LEADS_ON.test(label)) weight = Math.max(weight, 0.5) * 2;
    if (LEADS_OUT.test(label)) weight *= 0.1;
    if (kind === 'back' || kind === 'outside') weight = Math.max(weight * 0.3, 0.1);
    if (!like) return weight;
    const isNear = [now.screen, ...now.stack.map(({ name }) => name)].some((name) => like.test(name));
    if (like.test(label) || (!isNear && leadsToLiked(key))) return Math.max(weight, 0.3) * 10;
    return isNear && (kind === 'back' || kind === 'tab') ? weight * 0.3 : weight;
  };

  const meet = (phone: Phone, now: Look): Step | undefined => {
    const possible = Object.entries(HAPPENINGS).flatMap(([name, { often, choices }]) => {
      const details: unknown[] = choices(phone, now);
      return details.length ? [{ often, name: name as HappeningName, details }] : [];
    });
    const one = chances.weighed(possible, ({ often }) => often);
    return one && { meets: one.name, detail: chances.one(one.details) };
  };

  /** What is still to be pressed before the person is where the course begins. */
  let ahead: RegExp[] = [];
  let tries = 0;

  const lead = ({ targets, covers }: Look): Step => {
    const target = targets.find(({ label }) => ahead[0].test(label));
    if (target) {
      ahead.shift();
      return { does: 'press', label: target.label, nth: 0 };
    }
    tries += 1;
    if (tries > MOST_TRIES) ahead = [];
    // The news of the day may lie above it.
    return covers.length ? { does: 'go back', by: 'key' } : { does: 'scroll', by: 500 };
  };

  return {
    begin: (): void => {
      ahead = [...start];
      tries = 0;
    },
    choose: (phone: Phone, now: Look): Step => {
      if (hasPinPad(now) && chances.happens(0.8)) return { does: 'enter the PIN' };
      if (ahead.length) return lead(now);
      const met = !isCalm && chances.happens(0.2) && meet(phone, now);
      if (met) return met;
      if (chances.happens(0.03)) return { does: 'go home', by: chances.one(['key', 'arrow']) };
      if (chances.happens(0.08)) return { does: 'go back', by: 'key' };
      if (chances.happens(0.06)) return { does: 'scroll', by: chances.one([500, 500, -600]) };
      const target = chances.weighed(now.targets, (one) => weigh(now, one));
      if (!target) return { does: 'go back', by: 'key' };
      const { label, kind } = target;
      pressed.set(keyOf(now, label), (pressed.get(keyOf(now, label)) ?? 0) + 1);
      if (kind === 'back') return { does: 'go back', by: 'arrow' };
      const nth = named(now, label).indexOf(target);
      if (kind !== 'field') return { does: 'press', label, nth };
      const answers = ANSWERS.find(([called]) => called.test(label))?.[1] ?? OTHERWISE;
      return { does: 'type', label, nth, text: chances.one(answers) };
    },
    learn: (before: Look, step: Step, after: Look): void => {
      if ('does' in step && step.does === 'press') ways.set(keyOf(before, step.label), after.screen);
    },
  };
};
