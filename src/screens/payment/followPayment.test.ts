import { type DuesState, NO_DUES } from '@/store/dues';
import { randomFrom } from '@/testing/random';
import { followPayment, type PaymentNews } from './followPayment';
import type { CheckOutEvent } from './PaymentCheckOut/checkOut';
import { hasMoney, type Outcome, outcomeOf } from './PaymentResult/outcome';

/** Two bills of one person and her order of a package, which is the third; the banks, and a phone with its screens. */
interface World {
  state: DuesState;
  clock: number;
  timers: { at: number; news: PaymentNews }[];
  hasNetwork: boolean;
  /** What the banks know of each payment: those of bill 1 are 11, 12 … */
  payments: Record<number, 'open' | 'paid' | 'refused'>;
  /** The one in front comes last. */
  screens: { name: 'checkout' | 'result'; id: number; isRead?: boolean }[];
  /** What the person has heard or read of each bill since he or she began to pay it. */
  told: string[];
  /** When the app has asked about a payment. */
  asked: number[];
  isRepeating?: boolean;
}

const SECOND = 1000;
const PAID = '2026-03-05T10:00:00Z';

const paymentsOf = ({ payments }: World, id: number) =>
  Object.keys(payments)
    .map(Number)
    .filter((payment) => Math.floor(payment / 10) === id);
const isPaid = (world: World, id: number) => paymentsOf(world, id).some((one) => world.payments[one] === 'paid');
const ORDER = 3;
const aboutOrder = { bill: { id: ORDER }, order: { id: 31, patientId: 9 } };
const billIn = ({ state }: World, id: number) => state.bills.find(({ due }) => due.id === id);

const tell = (world: World, news: PaymentNews): void => {
  const { now, todo } = followPayment(world.state, news);
  world.state = now;
  for (const task of todo) {
    if (task.to === 'wait') world.timers.push({ at: world.clock + task.ms, news: task.then });
    if (task.to === 'tell') {
      const line = `${task.bill.id} ${task.outcome}`;
      world.isRepeating ||= world.told.includes(line);
      world.told.push(line);
    }
    if (task.to === 'read') {
      const key = isPaid(world, Number(task.id)) ? 'paid' : 'payment_pending';
      const invoice = { id: task.id, payment_status: { key }, receipt_no: 'R' };
      tell(world, { what: 'read', ...task, invoice: world.hasNetwork ? invoice : undefined });
    }
    if (task.to === 'ask') world.asked.push(world.clock);
    if (task.to !== 'ask' || !world.hasNetwork) continue;
    for (const { id: payment } of task.payments) {
      const result = { open: undefined, paid: PAID, refused: 'error' }[world.payments[Number(payment)]];
      if (result || task.order) tell(world, { what: 'answered', ...task, payment, result });
    }
  }
};

const close = (world: World, from = 0) => {
  for (const { name, id } of world.screens.splice(from))
    tell(world, { what: name === 'checkout' ? 'left' : 'closed', id });
};

/** The screen of the order says how it stands. */
const see = (world: World, outcome: Outcome) => {
  const claim = { is_success: { paid: 'true', failed: 'false' }[outcome as string] ?? '', isConfirmed: true };
  tell(world, { what: 'showing', ...aboutOrder, claim });
  world.told.push(`${ORDER} ${outcome}`);
  close(world, world.screens.length - 1);
};

/** The checkout in front makes room for the result, and who reads that knows it. */
const draw = (world: World): void => {
  const shown = world.screens.at(-1);
  const bill = shown && billIn(world, shown.id);
  if (!shown || !bill) return;
  const { id } = shown;
  if (id === ORDER && bill.course.outcome) {
    see(world, outcomeOf(bill.course.outcome));
  } else if (shown.name === 'checkout' && bill.course.outcome) {
    tell(world, { what: 'showing', bill: { id }, claim: bill.course.outcome });
    close(world, world.screens.length - 1);
    world.screens.push({ name: 'result', id });
  } else if (shown.name === 'result' && !shown.isRead && bill.result && !bill.result.isReading) {
    shown.isRead = true;
    world.told.push(`${id} ${outcomeOf(bill.result.claim, bill.result.invoice)}`);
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
  world.screens.push({ name: 'checkout', id });
  world.told = world.told.filter((line) => !line.startsWith(`${id}`));
  tell(world, { what: 'opened', bill: { id } });
};
const openPage = (world: World) => {
  if (world.payments[31]) return;
  world.payments[31] = 'open';
  world.screens.push({ name: 'checkout', id: ORDER });
  tell(world, { what: 'opened', ...aboutOrder, order: { ...aboutOrder.order, isSilent: true } });
};
const move = (world: World, ...events: CheckOutEvent[]) => {
  const shown = world.screens.at(-1);
  if (shown?.name === 'checkout') events.forEach((event) => tell(world, { what: 'moved', id: shown.id, event }));
};
const begin = (world: World, key: string) => {
  const shown = world.screens.at(-1);
  if (!world.hasNetwork || shown?.name !== 'checkout' || billIn(world, shown.id)?.course.step !== 'choosing') return;
  // The hospital takes no payment of a bill that is paid.
  if (isPaid(world, shown.id))
    return move(world, { type: 'finish', outcome: { is_success: 'true', isConfirmed: true } });
  const id = shown.id * 10 + paymentsOf(world, shown.id).length + 1;
  world.payments[id] = 'open';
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
  'page speaks': (world: World) => tell(world, { what: 'spoke', id: ORDER }),
  'pay order': (world: World) => settleAt(world, ORDER, 'paid'),
  'refuse 1': (world: World) => settleAt(world, 1, 'refused'),
  back: (world: World) => {
    if (world.screens.at(-1)?.id === ORDER) see(world, 'unknown');
    else if (billIn(world, world.screens.at(-1)?.id ?? 0)?.course.step === 'choosing')
      close(world, world.screens.length - 1);
    else move(world, { type: 'back' });
  },
  'go home': (world: World) => close(world),
  link: (world: World) => {
    const { id } = world.screens.at(-1) ?? {};
    if (!id || id === ORDER) return;
    world.screens.push({ name: 'result', id });
    tell(world, { what: 'showing', bill: { id }, claim: { is_success: 'true' } });
  },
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
  payments: {},
  screens: [],
  told: [],
  asked: [],
});
const take = (world: World, step: Step) => {
  steps[step](world);
  draw(world);
};

it.each<[string, Step[], string[]]>([
  ['a code is paid while it is in sight', ['open 1', 'show code', 'pay 1', 'seconds', 'seconds'], ['1 paid']],
  ['… or after the person has gone home', ['open 1', 'show code', 'go home', 'pay 1', 'seconds'], ['1 paid']],
  [
    '… or over the code of another bill',
    ['open 1', 'show code', 'go home', 'open 2', 'show code', 'pay 1', 'seconds'],
    ['1 paid'],
  ],
  [
    '… or after another look at its methods',
    ['open 1', 'show code', 'go home', 'open 1', 'go home', 'pay 1', 'seconds'],
    ['1 paid'],
  ],
  [
    '… while the phone slept',
    ['open 1', 'show code', 'go home', 'lose network', 'pay 1', 'an hour', 'find network', 'return'],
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
  ['… and home from there', ['open 1', 'show code', 'open 2', 'pay 1', 'seconds', 'go home'], ['1 paid']],
  [
    'somebody does not wait for the result',
    ['open 1', 'show code', 'pay 1', 'seconds', 'go home', 'seconds'],
    ['1 paid'],
  ],
  [
    'a card is refused after its screen has gone',
    ['open 1', 'send card', 'go home', 'refuse 1', 'seconds'],
    ['1 failed'],
  ],
  ['nobody answers about a card', ['open 1', 'send card', 'go home', 'lose network', 'an hour'], ['1 unknown']],
  [
    '… and the money comes while somebody has gone home from the result',
    ['open 1', 'send card', 'lose network', 'a minute', 'go home', 'find network', 'pay 1', 'a minute'],
    ['1 paid'],
  ],
  ['a code that nobody pays', ['open 1', 'show code', 'go home', 'refuse 1', 'an hour'], []],
  [
    'a link comes before the money',
    ['open 1', 'show code', 'link', 'a minute', 'go home', 'pay 1', 'seconds'],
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
  ['an order once its page speaks', ['order', 'page speaks', 'seconds', 'seconds', 'seconds'], [4.5, 9]],
  ['an order whose page stays silent', ['order', 'seconds', 'seconds', 'seconds', 'seconds', 'seconds'], [16.5]],
])('asks for %s in its own rhythm', (_, course, expected) => {
  const world = start();
  course.forEach((step) => take(world, step));
  expect(world.asked.map((at) => at / SECOND)).toEqual(expected);
});

/** What is wrong with the world after this step, if anything. */
const fault = (before: World, step: Step, world: World): string | undefined => {
  const saysMoney = ({ told }: World, id: number) =>
    told.some((line) => line.startsWith(`${id}`) && hasMoney(line.slice(2) as Outcome));
  if (world.isRepeating) return 'told twice';
  if ([1, 2, ORDER].some((id) => saysMoney(world, id) && !isPaid(world, id))) return 'told without money';

  const later = structuredClone(world);
  later.hasNetwork = true;
  take(later, 'go home');
  take(later, 'an hour');
  take(later, 'return');
  if (later.timers.length) return 'goes on for ever';
  // Who comes back to the app hears of all money that it has been waiting for.
  const paid = Object.keys(world.payments)
    .map(Number)
    .find((one) => world.payments[one] !== before.payments[one]);
  const bill = billIn(before, Math.floor((paid ?? 0) / 10));
  const isAwaited = !bill?.course.outcome && bill?.course.payments.some((one) => one.id === paid);
  if (step.startsWith('pay') && isAwaited && !saysMoney(later, Number(bill?.due.id))) return 'paid in vain';
  return undefined;
};

it('holds in hundreds of courses that nobody has thought of', () => {
  const names = Object.keys(steps) as Step[];
  for (let seed = 1; seed <= 300; seed += 1) {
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
