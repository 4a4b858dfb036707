import { readdirSync, readFileSync } from 'fs';
import { join, relative } from 'path';
import { lang } from '.';
import th from './th';

const SOURCES = join(__dirname, '..');

/** Starts of keys whose last part the code adds while running. */
const COMPOSED = [
  'appointment.',
  'appointment.status.',
  'appointment.statusTitle.',
  'appointment.zone.',
  'home.hotmenu.',
  'myProfile.genderType.',
  'myhealth.allergy.',
  'myhealth.myImage.deliveryCard.status.',
  'payment.paymentMethods.',
];

const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
  .map((name) => join(SOURCES, name));

const KEY = new RegExp(`(['"\`])((?:${Object.keys(th).join('|')})\\.[\\w.]*)(\\1|\\$\\{)`, 'g');

it('finds a text for every key that the code names', () => {
  const known = { ...lang.th.translation };
  const used = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(KEY)].map(([, , key]) => ({ key, file: relative(SOURCES, file) })),
  );
  const unknown = used.filter(({ key }) => !(key in known) && !COMPOSED.includes(key));

  expect(used.length).toBeGreaterThan(0);
  expect(unknown).toEqual([]);
});
