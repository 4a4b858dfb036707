import { type DuesState, NO_DUES } from '@/store/dues';
import { randomFrom } from '@/testing/random';
import { followPayment, keptOf, type PaymentNews } from './followPayment';
import type { CheckOutEvent } from './PaymentCheckOut/checkOut';
import { hasMoney, type Outcome, outcomeOf } from './PaymentResult/outcome';

/** Two bills of one person and her order of a package, which is the third; the banks, and a phone with its screens. */
interface World {
  state: DuesState;
  clock: number;
  timers: { at: number; news: PaymentNews }[];
  hasNetwork: boolean;
  /** The app is locked, say: nobody can be told anything. */
  isLocked: boolean;
  /** What the banks know of each payment: those of bill 1 are 11, 12 … */
  payments: Record<number, 'open' | 'paid' | 'refused'>;
  /** The one in front comes last. */
  screens: { name: 'checkout' | 'result'; id: number; key: string }[];
  opened: number;
  /** What the person has heard or read of each bill since he or she began to pay it. */
  told: string[];
  /** When the app has asked about a payment. */
  asked: number[];
  isRepeating?: boolean;
}

const SECOND = 1000;
const ORDER = 3;
const RESULTS = { open: undefined, paid: 'paid', refused: 'error' } as const;

const paymentsOf = ({ payments }: World, id: number) =>
  Object.keys(payments)
    .map(Number)
    .filter((payment) => Math.floor(payment / 10) === id);
const isPaid = (world: World, id: number) => paymentsOf(world, id).some((one) => world.payments[one] === 'paid');
const dueOf = (id: number) => (id === ORDER ? { id, order: { id: 31, patientId: 9 } } : { id });
const billIn = ({ state }: World, id: number) => state.bills.find(({ due }) => due.id === id);

const hear = (world: World, id: unknown, outcome: Outcome, isSheet = false) => {
  const line = `${id} ${outcome}`;
  // Two pages may say that nobody knows yet.
  world.isRepeating ||= world.told.includes(line) && (isSheet || outcome !== 'unknown');
  world.told.push(line);
};

const tell = (world: World, news: PaymentNews): void => {
  const { now, todo } = followPayment(world.state, news);
  world.state = now;
  // Answers take a while.
  for (const task of todo.toSorted((one, other) => Number('payment' in one) - Number('payment' in other))) {
    if (task.to === 'wait') {
      world.timers.push({ at: world.clock + task.ms, news: task.then });
      continue;
    }
    const id = Number(task.due.id);
    if (task.to === 'tell' && !world.isLocked) {
      hear(world, id, task.outcome, true);
      tell(world, { what: 'seen', id });
    }
    if (task.to === 'read') {
      const key = isPaid(world, id) ? 'paid' : 'payment_pending';
      const invoice = { id, payment_status: { key }, receipt_no: 'R' };
      tell(world, { what: 'read', id, invoice: world.hasNetwork ? invoice : undefined });
    }
    if (task.to === 'ask') {
      world.asked.push(world.clock);
      const result = RESULTS[world.payments[Number(task.payment)]];
      if (world.hasNetwork) tell(world, { what: 'answered', id, payment: task.payment, result });
    }
  }
};

const close = (world: World, from = world.screens.length - 1) => {
  for (const { key, id } of world.screens.splice(from)) tell(world, { what: 'left', id, screen: key });
};
const show = (world: World, name: 'checkout' | 'result', id: number) => {
  const key = `${(world.opened += 1)}`;
  world.screens.push({ name, id, key });
  return key;
};

/** The checkout in front makes room for the result, and who reads that knows it. */
const draw = (world: World): void => {
  const shown = world.screens.at(-1);
  if (!shown) return;
  const { id, key, name } = shown;
  const bill = billIn(world, id);
  const outcome = bill?.screens[key]?.outcome;
  if (name === 'checkout' && outcome) {
    const screen = show(world, 'result', id);
    tell(world, { what: 'showing', due: dueOf(id), screen, claim: outcome });
    world.screens = world.screens.filter((one) => one !== shown);
    tell(world, { what: 'left', id, screen: key });
    draw(world);
  } else if (name === 'result' && bill?.end && !bill.end.isReading && !bill.end.isTold) {
    hear(world, id, outcomeOf(bill.end.claim, bill.end.invoice));
    tell(world, { what: 'seen', id });
  }
};

const pass = (world: World, ms: number) => {
  const end = world.clock + ms;
  for (;;) {
    const next = world.timers.sort((one, other) => one.at - other.at)[0];
    if (!next || next.at > end) break;
    world.timers.shift();
    world.clock = next.at;
    tell(world, next.news);
    draw(world);
  }
  world.clock = end;
};

const open = (world: World, id: number) => {
  world.told = world.told.filter((line) => !line.startsWith(`${id}`));
  tell(world, { what: 'opened', due: dueOf(id), screen: show(world, 'checkout', id) });
};
const openPage = (world: World) => {
  if (world.payments[31]) return;
  world.payments[31] = 'open';
  tell(world, { what: 'begun', due: dueOf(ORDER), payment: { id: 31, isCharged: true }, at: world.clock + 1 });
  open(world, ORDER);
};
const move = (world: World, ...events: CheckOutEvent[]) => {
  const { name, id, key } = world.screens.at(-1) ?? {};
  if (name !== 'checkout' || !id || !key) return;
  events.forEach((event) => tell(world, { what: 'moved', id, screen: key, event }));
};
const begin = (world: World, key: string) => {
  const shown = world.screens.at(-1);
  if (!world.hasNetwork || shown?.name !== 'checkout' || shown.id === ORDER) return;
  if (billIn(world, shown.id)?.screens[shown.key].step !== 'choosing') return;
  // The hospital takes no payment of a bill that is paid.
  if (isPaid(world, shown.id))
    return move(world, { type: 'finish', outcome: { is_success: 'true', isConfirmed: true } });
  // Before another payment the app asks what has become of the last one.
  const refused = billIn(world, shown.id)?.payments.find((one) => world.payments[Number(one.id)] === 'refused');
  if (refused) tell(world, { what: 'answered', id: shown.id, payment: Number(refused.id), result: 'error' });
  const id = shown.id * 10 + paymentsOf(world, shown.id).length + 1;
  world.payments[id] = 'open';
  tell(world, { what: 'begun', due: dueOf(shown.id), payment: { id, isCharged: key === 'credit_card' }, at: 1 });
  move(world, { type: 'choose', option: { key } }, { type: 'begin', payment: { id } });
};
const settleAt = (world: World, id: number, outcome: 'paid' | 'refused') => {
  const payment = paymentsOf(world, id).findLast((one) => world.payments[one] === 'open');
  if (payment) world.payments[payment] = outcome;
};

const steps = {
  'open 1': (world: World) => open(world, 1),
  'open 2': (world: World) => open(world, 2),
  'show code': (world: World) => begin(world, 'thai_qr'),
  'send card': (world: World) => begin(world, 'credit_card'),
  'pay 1': (world: World) => settleAt(world, 1, 'paid'),
  'pay 2': (world: World) => settleAt(world, 2, 'paid'),
  order: openPage,
  'page speaks': (world: World) =>
    world.screens.at(-1)?.id === ORDER && move(world, { type: 'begin', payment: { id: 31 } }),
  'pay order': (world: World) => settleAt(world, ORDER, 'paid'),
  'refuse 1': (world: World) => settleAt(world, 1, 'refused'),
  back: (world: World) => {
    const { name, id, key } = world.screens.at(-1) ?? {};
    if (name === 'checkout' && id && key && billIn(world, id)?.screens[key].step !== 'choosing' && id !== ORDER)
      move(world, { type: 'back' });
    else close(world);
  },
  'go home': (world: World) => close(world, 0),
  link: (world: World) => {
    const { id } = world.screens.at(-1) ?? {};
    if (!id || id === ORDER) return;
    tell(world, { what: 'showing', due: { id }, screen: show(world, 'result', id), claim: { is_success: 'true' } });
  },
  /** The system ends the app, and the person opens it again. */
  restart: (world: World) => {
    const kept = keptOf(world.state);
    Object.assign(world, { screens: [], timers: [], state: NO_DUES });
    tell(world, { what: 'returned', kept });
  },
  lock: (world: World) => void (world.isLocked = true),
  unlock: (world: World) => void (world.isLocked = false),
  'lose network': (world: World) => void (world.hasNetwork = false),
  'find network': (world: World) => void (world.hasNetwork = true),
  return: (world: World) => tell(world, { what: 'returned' }),
  seconds: (world: World) => pass(world, 4 * SECOND),
  'a minute': (world: World) => pass(world, 61 * SECOND),
  'an hour': (world: World) => pass(world, 3600 * SECOND),
};
type Step = keyof typeof steps;

const start = (): World => ({
  state: NO_DUES,
  clock: 0,
  timers: [],
  hasNetwork: true,
  isLocked: false,
  payments: {},
  screens: [],
  opened: 0,
  told: [],
  asked: [],
});
const take = (world: World, step: Step) => {
  steps[step](world);
  draw(world);
};

it.each<[string, Step[], string[]]>([
  ['a code is paid while it is in sight', ['open 1', 'show code', 'pay 1', 'seconds', 'seconds'], ['1 paid']],
  [
    '… or after the person has gone home',
    ['open 1', 'show code', 'go home', 'pay 1', 'seconds', 'seconds'],
    ['1 paid'],
  ],
  [
    '… or over the code of another bill',
    ['open 1', 'show code', 'go home', 'open 2', 'show code', 'pay 1', 'seconds', 'seconds'],
    ['1 paid'],
  ],
  [
    '… or after another look at its methods',
    ['open 1', 'show code', 'go home', 'open 1', 'go home', 'pay 1', 'seconds', 'seconds'],
    ['1 paid'],
  ],
  [
    '… while the phone slept',
    ['open 1', 'show code', 'go home', 'lose network', 'pay 1', 'an hour', 'find network', 'return', 'seconds'],
    ['1 paid'],
  ],
  [
    'a message leads to the methods of the same bill, and back to its code',
    ['open 1', 'show code', 'open 1', 'back', 'pay 1', 'seconds', 'seconds'],
    ['1 paid'],
  ],
  [
    'a message leads to another bill while the first is paid',
    ['open 1', 'show code', 'open 2', 'pay 1', 'seconds', 'back', 'seconds'],
    ['1 paid'],
  ],
  ['… and home from there', ['open 1', 'show code', 'open 2', 'pay 1', 'seconds', 'go home', 'seconds'], ['1 paid']],
  [
    'somebody does not wait for the result',
    ['open 1', 'show code', 'pay 1', 'seconds', 'go home', 'seconds'],
    ['1 paid'],
  ],
  [
    'a card is refused after its screen has gone',
    ['open 1', 'send card', 'go home', 'refuse 1', 'seconds', 'seconds'],
    ['1 failed'],
  ],
  [
    '… which the next try finds out, and that one is paid',
    ['open 1', 'send card', 'go home', 'open 1', 'refuse 1', 'send card', 'go home', 'seconds', 'pay 1', 'a minute'],
    ['1 paid'],
  ],
  ['nobody answers about a card', ['open 1', 'send card', 'go home', 'lose network', 'an hour'], ['1 unknown']],
  [
    '… and the money comes while somebody has gone home from the result',
    ['open 1', 'send card', 'lose network', 'a minute', 'go home', 'find network', 'pay 1', 'a minute'],
    ['1 paid'],
  ],
  [
    'a card is refused, and the app ends again before anybody has unlocked it',
    ['open 1', 'send card', 'lock', 'restart', 'refuse 1', 'a minute', 'restart', 'unlock', 'seconds'],
    ['1 failed'],
  ],
  [
    '… or while somebody is at the doctor for long, beside a code that may still be paid',
    [
      'open 1',
      'show code',
      'back',
      'send card',
      'go home',
      'lock',
      'refuse 1',
      'an hour',
      'unlock',
      'seconds',
      'seconds',
    ],
    ['1 failed'],
  ],
  ['a code that nobody pays', ['open 1', 'show code', 'go home', 'refuse 1', 'an hour'], []],
  [
    'a link comes before the money',
    ['open 1', 'show code', 'link', 'a minute', 'go home', 'pay 1', 'seconds', 'seconds'],
    ['1 unknown', '1 paid'],
  ],
  ["an order is paid on the provider's page", ['order', 'page speaks', 'pay order', 'a minute'], ['3 paid']],
  ['… and a message has led away before the app knows', ['order', 'pay order', 'go home', 'a minute'], ['3 paid']],
  ['… or even before the money', ['order', 'go home', 'a minute', 'pay order', 'a minute'], ['3 unknown', '3 paid']],
])('%s', (_, course, expected) => {
  const world = start();
  course.forEach((step) => take(world, step));
  expect(world.told).toEqual(expected);
});

it.each<[string, Step[], number[]]>([
  ['a bill', ['open 1', 'show code', 'seconds', 'seconds', 'seconds'], [3, 6, 9, 12]],
  ['a bill whose methods are in sight again', ['open 1', 'show code', 'back', 'a minute'], []],
  ['a bill whose card was refused', ['open 1', 'send card', 'refuse 1', 'seconds', 'seconds', 'seconds'], [3]],
  ['an order once its page speaks', ['order', 'page speaks', 'seconds', 'seconds', 'seconds'], [4.5, 9]],
  ['an order whose page stays silent', ['order', 'seconds', 'seconds', 'seconds', 'seconds', 'seconds'], [16.5]],
])('asks for %s in its own rhythm', (_, course, expected) => {
  const world = start();
  course.forEach((step) => take(world, step));
  expect(world.asked.map((at) => at / SECOND)).toEqual(expected);
});

/** What is wrong with the world after this step, if anything. */
const fault = (before: World, step: Step, world: World): string | undefined => {
  const says = ({ told }: World, id: number, holds: (outcome: Outcome) => boolean) =>
    told.some((line) => line.startsWith(`${id}`) && holds(line.slice(2) as Outcome));
  if (world.isRepeating) return 'told twice';
  if ([1, 2, ORDER].some((id) => says(world, id, hasMoney) && !isPaid(world, id))) return 'told without money';
  const shown = world.screens.at(-1);
  const isOpen = shown?.name === 'checkout' && !billIn(world, shown.id)?.screens[shown.key].outcome;
  if (isOpen && says(world, shown.id, hasMoney)) return 'asked for money that has come';

  const later = structuredClone(world);
  Object.assign(later, { hasNetwork: true, isLocked: false });
  take(later, 'go home');
  take(later, 'an hour');
  take(later, 'return');
  take(later, 'an hour');
  if (later.timers.length) return 'goes on for ever';
  // Whoever waits for a payment hears how it has ended, and of money in any case.
  const settled = Object.keys(world.payments)
    .map(Number)
    .find((one) => world.payments[one] !== before.payments[one]);
  const bill = billIn(before, Math.floor((settled ?? 0) / 10));
  const payment = bill?.payments.find(({ id }) => id === settled);
  const id = Number(bill?.due.id);
  if (payment && step.startsWith('pay') && !says(later, id, hasMoney)) return 'paid in vain';
  if (payment?.isCharged && step.startsWith('refuse') && !says(later, id, (outcome) => outcome !== 'unknown'))
    return 'refused in silence';
  return undefined;
};

it('holds in hundreds of courses that nobody has thought of', () => {
  const names = Object.keys(steps) as Step[];
  for (let seed = 1; seed <= 200; seed += 1) {
    const random = randomFrom(seed);
    const world = start();
    const course: Step[] = [];
    while (course.length < 40) {
      const step = names[Math.floor(random() * names.length)];
      const before = structuredClone(world);
      take(world, step);
      course.push(step);
      const wrong = fault(before, step, world);
      if (wrong) throw new Error(`${wrong} (seed ${seed}): ${course.join(', ')}`);
    }
  }
});
