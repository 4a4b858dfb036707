/** Writes down what a run does and finds, in a folder of its own. */
import { appendFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Course } from './course';
import type { Look } from './page';
import type { Person } from './phone';
import { type Fault, nameOf } from './rules';
import { type Step, told } from './steps';

/** All that it takes to walk there again. */
export interface Finding extends Person, Fault {
  phones: number;
  seed: number;
  steps: Step[];
}

const where = ({ stack, screen, covers, alert }: Look): string => {
  const open = covers.filter(({ isBeneath }) => !isBeneath).map(({ text }) => `[${text}]`);
  const names = stack.map(({ name }) => name).filter((name, at) => at < stack.length - 1 || name !== screen);
  return [...names, screen, ...open, alert && `{${alert}}`].filter(Boolean).join(' / ');
};

export const createDiary = (folder: string) => {
  mkdirSync(folder, { recursive: true });
  const known = new Set<string>();
  const screens = new Set<string>();
  let steps = 0;
  let faults = 0;
  const write = (line: string) => appendFileSync(join(folder, 'log.txt'), `${line}\n`);

  return {
    begin: ({ scenario, language }: Person, now: Look): void =>
      write(`--- ${scenario} in ${language}  =>  ${where(now)}`),
    step: (step: Step, now: Look): void => {
      steps += 1;
      screens.add(now.screen);
      write(`${steps} ${told(step)}  =>  ${where(now)}`);
    },
    /** Keeps a picture of every phone, and names the file; a fault that is known already has one. */
    keep: async (finding: Finding, { phones }: Course): Promise<string | undefined> => {
      const name = nameOf(finding);
      write(`!!! ${name}`);
      if (known.has(name)) return undefined;
      known.add(name);
      const file = join(folder, String(known.size));
      writeFileSync(`${file}.json`, JSON.stringify(finding, null, 2));
      for (const [at, { page }] of phones.entries()) {
        await page.screenshot({ path: `${file}${at ? '-disturbed' : ''}.png` }).catch(() => undefined);
      }
      return `${file}.json`;
    },
    /** What does not happen again may be chance, or a busy machine. */
    tell: (finding: Finding, file: string, isSure: boolean): void => {
      if (!isSure) return console.log(`\nOnce only: ${nameOf(finding)}\n   ${file}`);
      faults += 1;
      const { scenario, language, seed, steps: all } = finding;
      console.log(
        `\n${nameOf(finding)}\n   ${file} and .png; ${scenario} in ${language}, seed ${seed}. The last steps:`,
      );
      for (const step of all.slice(-8)) console.log(`   ${told(step)}`);
    },
    sum: () => ({ steps, screens: screens.size, faults }),
  };
};

export type Diary = ReturnType<typeof createDiary>;
