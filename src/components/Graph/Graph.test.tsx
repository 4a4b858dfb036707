import { fireEvent, render, screen } from '@testing-library/react-native';
import { Default, type GraphProps } from './Default';
import { layoutOf, ticksOf } from './layout';

const main = [
  { x: '25 Sep 23', y: 75 },
  { x: '15 Jul 23', y: 71 },
  { x: '29 Oct 22', y: 78 },
];
const compare = [
  { x: '25 Sep 23', y: 105 },
  { x: '29 Oct 22', y: 119 },
];

const show = (props: GraphProps) => {
  render(<Default {...props} />);
  fireEvent(screen.getByRole('img'), 'layout', { nativeEvent: { layout: { width: 340 } } });
};
const touch = (locationX: number) =>
  fireEvent(screen.getByTestId('touches'), 'responderGrant', { nativeEvent: { locationX } });

test('a touch tells the values of the nearest date', () => {
  show({ mainData: main });
  expect(screen.queryByText('75')).toBeNull();
  touch(0);
  screen.getByText('75');
  touch(160);
  screen.getByText('71');
});

test('two series are told together, with a dash for what was not measured', () => {
  show({ mainData: main, compareData: compare });
  touch(300);
  screen.getByText('78/119');
  touch(150);
  screen.getByText('71/-');
});

test('dates keep their order where one series lacks the first, and a second result of a day shows too', () => {
  show({
    mainData: [
      { x: '2022', y: NaN },
      { x: '2023', y: 120 },
    ],
    compareData: [
      { x: '2022', y: 80 },
      { x: '2023', y: 76 },
      { x: '2023', y: 78 },
    ],
  });
  expect(screen.getByRole('img').props['aria-label']).toBe('2022: -/80, 2023: 120/76, 78');
});

test('without data a touch does nothing', () => {
  show({});
  touch(100);
  expect(screen.queryByText('-')).toBeNull();
});

test.each([
  [
    [70, 122],
    ['60', '80', '100', '120', '140'],
  ],
  [
    [4.2, 5.8],
    ['4.0', '4.5', '5.0', '5.5', '6.0'],
  ],
  [[4], ['4', '5']],
  [[], ['0', '1', '2', '3', '4', '5']],
])('the values %j stand on an axis with %j', (values, ticks) => expect(ticksOf(values)).toEqual(ticks));

test('labels never touch one another, and the chosen one always shows', () => {
  const points = Array.from({ length: 24 }, (_, x) => ({ x, y: x }));
  const { isLabelled, left, categories } = layoutOf(340, [points]);
  for (const selected of [0, 5, 23]) {
    const shown = categories.map((_, at) => at).filter((at) => isLabelled(at, selected));
    expect(shown).toContain(selected);
    const gaps = shown.slice(1).map((at, i) => left(at) - left(shown[i]));
    expect(Math.min(...gaps)).toBeGreaterThanOrEqual(72);
  }
});

test('large values have the room that they need', () => {
  const points = [{ x: 'a', y: 248000 }];
  const { valuesWidth, plotWidth } = layoutOf(340, [points]);
  expect(valuesWidth).toBeGreaterThanOrEqual(6 * 8);
  expect(plotWidth + valuesWidth).toBe(340);
});
