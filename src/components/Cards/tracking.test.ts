import { statusKey, stepsOf, type TrackedRequest } from './tracking';

const AT = '2025-03-05T07:00:00Z';
const record = (...reached: (keyof TrackedRequest)[]): TrackedRequest =>
  Object.fromEntries(['created_at', ...reached].map((field) => [field, AT]));

test.each([
  [record(), 'cd', 'allocate_at'],
  [record('allocate_at'), 'cd', 'pickup_at'],
  [record('allocate_at', 'pickup_at'), 'cd', 'pickup_at'],
  [record('pickup_at'), 'cd', 'pickup_at'],
  [record('allocate_at', 'pickup_at', 'success_at'), 'cd', 'success_at_cd'],
  [record('success_at'), 'email', 'success_at_email'],
  [record('success_at', 'fail_at'), 'email', 'success_at_email'],
  [record('allocate_at', 'fail_at'), 'cd', 'fail_at'],
  [record('fail_at'), 'email', 'fail_at_email'],
  [record('success_at', 'cancelled_at'), 'cd', 'cancelled_at'],
  [false, undefined, 'allocate_at'],
] as const)('the status of %p by %s is %s', (request, type, key) => {
  expect(statusKey(request, type).split('.').pop()).toBe(key);
});

/** "+" is reached, "-" not, "x" cancelled; between the steps the bars. */
const draw = (request: TrackedRequest | false) => {
  const { steps, bars } = stepsOf(request);
  const mark = (on: boolean) => (on ? '+' : '-');
  return steps
    .map(({ active, cancelled }, i) => (i ? mark(bars[i - 1]) : '') + (cancelled ? 'x' : mark(active)))
    .join('');
};

test.each([
  ['cd', record(), '+----'],
  ['cd', record('allocate_at'), '+-+--'],
  ['cd', record('allocate_at', 'pickup_at'), '+++--'],
  ['cd', record('allocate_at', 'pickup_at', 'success_at'), '+++++'],
  ['cd', record('allocate_at', 'pickup_at', 'fail_at'), '+++-x'],
  ['cd', record('cancelled_at'), '++++x'],
  ['cd', record('cancelled_at', 'success_at'), '+++++'],
  ['email', record(), '+--'],
  ['email', record('success_at'), '+++'],
  ['email', record('cancelled_at'), '++x'],
  ['email', record('fail_at'), '+--'],
])('the steps by %s of %p are %s', (type, request, steps) => {
  expect(draw({ ...request, type })).toBe(steps);
});

test('without a record no step is reached', () => {
  expect(draw(false)).toBe('---');
});
