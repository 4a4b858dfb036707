/** A course through the app: how it is walked, how one that has ended badly is kept, told and walked again. */
import { appendFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Look } from './page';
import type { Person, Phone } from './phone';
import { type Fault, judge } from './rules';
import { doStep, type Step, told } from './steps';

export interface Finding extends Person, Fault {
  seed: number;
  steps: Step[];
}

export const where = ({ stack, screen, covers, alert }: Look): string => {
  const open = covers.filter(({ isBeneath }) => !isBeneath).map(({ text }) => `[${text}]`);
  return [...stack.map(({ name }) => name).filter((name) => name !== screen), screen, ...open, alert && `{${alert}}`]
    .filter(Boolean)
    .join(' / ');
};

/** Does the step, waits until the page stands still, and holds it against the rules. */
export const take = async (phone: Phone, before: Look, step: Step): Promise<{ now: Look; fault?: Fault }> => {
  // What can't be done any more, as a message that has gone before the tap, is no fault of the app.
  await doStep(phone, before, step).catch(() => undefined);
  return judge({ phone, before, step, now: await phone.settled() });
};

/** Writes down what a run does and finds, in a folder of its own. */
export const createDiary = (folder: string) => {
  mkdirSync(folder, { recursive: true });
  const findings = new Map<string, number>();
  const screens = new Set<string>();
  let steps = 0;
  const write = (line: string) => appendFileSync(join(folder, 'log.txt'), `${line}\n`);

  return {
    begin: ({ scenario, language }: Person, now: Look): void =>
      write(`--- ${scenario} in ${language}  =>  ${where(now)}`),
    step: (step: Step, now: Look): void => {
      steps += 1;
      screens.add(now.screen);
      write(`${steps} ${told(step)}  =>  ${where(now)}`);
    },
    /** Each fault is told once, with a picture of every phone. */
    keep: async (finding: Finding, phones: Phone[]): Promise<void> => {
      const { rule, about, seed, scenario, language } = finding;
      const name = `${rule}: ${about.split('\n')[0].slice(0, 200)}`;
      write(`!!! ${rule}: ${about}`);
      findings.set(name, (findings.get(name) ?? 0) + 1);
      if (findings.get(name)! > 1) return;
      const file = join(folder, String(findings.size));
      writeFileSync(`${file}.json`, JSON.stringify(finding, null, 2));
      for (const [at, { page }] of phones.entries()) {
        await page.screenshot({ path: `${file}${at ? '-disturbed' : ''}.png` }).catch(() => undefined);
      }
      console.log(`\n${name}\n   ${file}.json and .png; ${scenario} in ${language}, seed ${seed}. The last steps:`);
      for (const step of finding.steps.slice(-8)) console.log(`   ${told(step)}`);
    },
    sum: () => ({ steps, screens: screens.size, findings: findings.size }),
  };
};

export type Diary = ReturnType<typeof createDiary>;
