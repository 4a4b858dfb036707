import { readdirSync, readFileSync } from 'fs';
import { join, relative } from 'path';
import { lang } from '.';
import th from './th';

const SOURCES = join(__dirname, '..');

/** Names of files that look like keys. */
const FILES = ['appointment.ics'];

const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
  .map((name) => join(SOURCES, name));

const KEY = new RegExp(`(['"\`])((?:${Object.keys(th).join('|')})\\.[\\w.]*)(\\1|\\$\\{)`, 'g');

it('finds a text for every key that the code names', () => {
  const known = Object.keys(lang.th.translation);
  /** A key may be the start of longer ones, whose last part the code adds while running. */
  const isKnown = (key: string) => known.includes(key) || known.some((one) => one.startsWith(key.replace(/\.?$/, '.')));
  const used = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(KEY)].map(([, , key]) => ({ key, file: relative(SOURCES, file) })),
  );
  const unknown = used.filter(({ key }) => !isKnown(key) && !FILES.includes(key));

  expect(used.length).toBeGreaterThan(0);
  expect(unknown).toEqual([]);
});
