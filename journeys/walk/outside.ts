/** What happens from outside while a person uses the app: to the phone, at the hospital, on the way between them. */
import type { Rule } from '../../sandbox';
import { appointmentsIn } from '../../sandbox/health/appointments';
import { membersOf } from '../../sandbox/health/family';
import { billing, payAtDesk, settle } from '../../sandbox/health/invoices';
import type { Person } from '../../sandbox/world';
import type { Look } from './page';
import { pause, type Phone } from './phone';

interface Happening<Detail = any> {
  /** Compared with the others. */
  often: number;
  /** What it may be about at this moment. With nothing to choose from it can't happen. */
  choices: (phone: Phone, now: Look) => Detail[];
  happen: (phone: Phone, detail: Detail) => Promise<void> | void;
}

/** Keeps the type of each one's detail between its two functions. */
const happening = <Detail>(one: Happening<Detail>) => one;

type MessageData = Record<string, string>;

const signedIn = ({ sandbox }: Phone): Person | undefined => {
  const { sessions, people } = sandbox.world();
  const session = [...sessions.values()].at(-1);
  return people.find(({ uuid }) => uuid === session?.person);
};

const billsOf = (phone: Phone) => {
  const person = signedIn(phone);
  return billing(phone.sandbox.world()).bills.filter(({ owner }) => owner === person);
};

const isInside = ({ stack }: Look): boolean => stack.some(({ name }) => name === 'TabStack');

/** One of every kind that the hospitals send, about records that this person has, and about one that has gone. */
export const messagesFor = (phone: Phone, now: Look): MessageData[] => {
  const person = signedIn(phone);
  if (!person || !isInside(now)) return [];
  const world = phone.sandbox.world();
  const members = membersOf(world, person);
  const appointments = appointmentsIn(world).flatMap(({ appointment_id, patient_id }): MessageData[] => {
    const about = { click_action: 'OPEN_APPOINTMENT', click_id: String(appointment_id) };
    if (person.patients.includes(patient_id)) return [about];
    const member = members.find(({ patient }) => patient?.id === patient_id);
    return member ? [{ ...about, patient_id: String(patient_id), member_id: String(member.id) }] : [];
  });
  return [
    {},
    { click_action: 'OPEN_HOME' },
    { click_action: 'OPEN_FAMILY_GIVER' },
    { click_action: 'OPEN_FAMILY_MEMBER' },
    { click_action: 'OPEN_APPOINTMENT', click_id: '1' },
    ...appointments.slice(0, 4),
    ...billsOf(phone)
      .slice(0, 3)
      .map(({ invoice, member_id }) => ({
        click_action: 'OPEN_INVOICE',
        click_id: String(invoice.id),
        ...(member_id && { member_id: String(member_id) }),
      })),
  ];
};

const send = async ({ sandbox, page }: Phone, data: MessageData) => {
  const title = `Message ${Object.values(data).join(' ')}`;
  await sandbox.push({ notification: { title }, data });
  // The newest lies above the others.
  const message = page.getByRole('alert').getByRole('button', { name: title, exact: true }).first();
  await message.waitFor({ timeout: 10_000 });
  return message;
};

export const readMessage = async (phone: Phone, data: MessageData): Promise<void> => {
  const message = await send(phone, data);
  // On a busy machine the press may have opened it long before it counts as done.
  await message.click({ timeout: 20_000 });
};

/** Whoever looks at another app leaves this one running. */
export const lookAway = async ({ page }: Phone, milliseconds: number): Promise<void> => {
  const become = (isHidden: boolean) =>
    page.evaluate((hidden) => {
      const set = (name: string, value: unknown) =>
        Object.defineProperty(document, name, { configurable: true, get: () => value });
      set('hidden', hidden);
      set('visibilityState', hidden ? 'hidden' : 'visible');
      document.dispatchEvent(new Event('visibilitychange'));
    }, isHidden);
  await become(true);
  await pause(milliseconds);
  await become(false);
};

const hasVisit = ({ sandbox }: Phone): boolean => sandbox.received('POST /patient-api/clinics/*/visits').length > 0;

const ON_THE_WAY: Rule[] = [
  { path: '*-api/*', delay: 2500, times: 3 },
  { path: '*-api/*', lost: true, times: 1 },
  { path: '*-api/*', cut: true, times: 2 },
  { path: '*-api/*', status: 500, times: 1 },
];

export const HAPPENINGS = {
  'a message is tapped': happening({ often: 7, choices: messagesFor, happen: readMessage }),
  'a message is left alone': happening({
    often: 1,
    choices: messagesFor,
    happen: async (phone, data) => void (await send(phone, data)),
  }),
  'the next answers': happening({
    often: 6,
    choices: () => ON_THE_WAY,
    happen: ({ sandbox }, rule) => sandbox.refuse(rule),
  }),
  'the person looks at another app': happening({ often: 2, choices: () => [300, 3000], happen: lookAway }),
  'the app ends and is opened again': happening({
    often: 1,
    choices: () => [true],
    happen: async (phone) => void (await phone.enter()),
  }),
  'the clinic says': happening({
    often: 6,
    choices: (phone) => (hasVisit(phone) ? ['PATIENT_CALLING', 'PATIENT_HOLDING', 'PATIENT_FINISHED'] : []),
    happen: ({ sandbox }, state) => sandbox.moveVisit(state),
  }),
  'the line to the clinic breaks for a while': happening({
    often: 2,
    choices: (phone) => (hasVisit(phone) ? [500, 5000] : []),
    happen: async ({ sandbox }, milliseconds) => {
      sandbox.broker.setReachable(false);
      await pause(milliseconds);
      sandbox.broker.setReachable(true);
    },
  }),
  'a bill is paid at the desk': happening({
    often: 0.5,
    choices: (phone) =>
      billsOf(phone)
        .filter(({ invoice }) => invoice.payment_status?.key === 'payment_pending')
        .map(({ invoice }) => invoice.id),
    happen: (phone, id) => {
      const bill = billsOf(phone).find(({ invoice }) => invoice.id === id);
      if (bill) payAtDesk(phone.sandbox.world(), bill);
    },
  }),
  'the bank says': happening({
    often: 4,
    choices: ({ sandbox }) => {
      const isOpen = billing(sandbox.world()).payments.some(({ paid_at, error_code }) => !paid_at && !error_code);
      return isOpen ? (['paid', 'declined', 'cancelled'] as const) : [];
    },
    happen: ({ sandbox }, outcome) => {
      const world = sandbox.world();
      settle(world, String(billing(world).payments.at(-1)!.id), outcome);
    },
  }),
  "the bank's link is tapped": happening({
    often: 0.5,
    choices: (_, now) => (isInside(now) ? ['success=true', 'success=false', 'success=true&dozedave=1'] : []),
    happen: ({ page }, query) =>
      page.evaluate((link) => {
        location.hash = '';
        location.hash = link;
      }, `vitaro://payment?${query}`),
  }),
  'the session ends': happening({
    often: 0.3,
    choices: (phone) => (signedIn(phone) ? [true] : []),
    happen: ({ sandbox }) => sandbox.endSessions(),
  }),
};

export type HappeningName = keyof typeof HAPPENINGS;
