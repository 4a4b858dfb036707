import type { LabComparison, LabValue } from '@/services/types/health';
import { comparableOf, formatGraphFunction, historyOf } from './history';
import { checkAllowGraph, columnsOf, rowsOf } from './labTable';
import { commonRange, isMeasuredAlike } from './ranges';

const value = (name_en: string, result_value: string | number | null, more: Partial<LabValue> = {}): LabValue => ({
  name_en,
  result_value,
  ...more,
});

const labs: LabComparison = {
  '2023-06-01': { HEMATOLOGY: [value('Glucose', '5.4', { code: 'GLU', normal_result_value: 'old' })] },
  '2024-03-02': { URINE: [value('Colour', 'Yellow')] },
  '2024-01-05': {
    HEMATOLOGY: [
      value('Glucose', '6', { code: 'GLU', normal_result_value: 'new', pass_result: false }),
      value('CRP', '<0.5', { code: 'CRP' }),
    ],
  },
};

test('the newest results stand first, with a dash where a test was not done', () => {
  const columns = columnsOf(labs, 'LABCOMPARE');
  expect(columns.map(({ date }) => date)).toEqual(['2024-03-02', '2024-01-05', '2023-06-01']);
  expect(
    rowsOf(columns, 'HEMATOLOGY').map(({ name, cells }) => [name, ...cells.map((cell) => cell?.result_value)]),
  ).toEqual([
    ['Glucose', undefined, '6', '5.4'],
    ['CRP', undefined, '<0.5', undefined],
  ]);
  expect(columnsOf([{ checkup_no: '1', visit_date: '2024-01-05' }])).toEqual([{ date: '2024-01-05', groups: {} }]);
});

test('a row holds the results of every hospital, and one that is still to come hides none', () => {
  const columns = columnsOf([
    {
      checkup_no: '2',
      visit_date: '2025-01-05',
      labs: { Hematology: [value('Hb', '31'), value('Hb', '13'), value('Hb', '')] },
    },
    // A test without a name goes by its code.
    { checkup_no: '3', visit_date: '2023-01-05', labs: { Hematology: [value('', '7', { code: 'MCV' })] } },
    { checkup_no: '1', visit_date: '2024-01-05', labs: { HEMATOLOGY: [value('HB', '12')] } },
  ]);
  expect(
    rowsOf(columns, 'HEMATOLOGY').map(({ name, cells }) => [name, ...cells.map((cell) => cell?.result_value)]),
  ).toEqual([
    ['Hb', '13', '12', undefined],
    ['MCV', undefined, undefined, '7'],
  ]);
});

test.each([
  [['5.4', '6'], true],
  [['5.4', ' 6 . 1'], true],
  [['0', null], true],
  [[0, 7.1], true],
  [['5.4', '<0.5'], false],
  [['1,200'], false],
  [['Negative'], false],
  [[null], false],
])('results %j have a graph: %s', (results, allowed) =>
  expect(checkAllowGraph({ name: '', cells: results.map((result) => value('', result)) })).toBe(allowed),
);

const label = (date?: string | null) => date ?? '-';

test('the history of a lab test holds each result with its own verdict and range', () => {
  const history = historyOf({
    data: labs,
    keyD: 'LABCOMPARE',
    key: 'HEMATOLOGY',
    underGraph: 'Glucose',
  });
  expect(history.map(({ date, text, verdict, range }) => [date, text, verdict, range])).toEqual([
    ['2024-01-05', '6', false, 'new'],
    ['2023-06-01', '5.4', undefined, 'old'],
  ]);
  expect(formatGraphFunction(history, label)).toEqual([
    { x: '2023-06-01', y: 5.4 },
    { x: '2024-01-05', y: 6 },
  ]);
});

test('a test without a code keeps to its own name', () => {
  const data: LabComparison = { '2024-01-05': { G: [value('ALT', '20'), value('AST', '0')] } };
  const history = historyOf({ data, keyD: 'LABCOMPARE', key: 'G', underGraph: 'AST' });
  expect(formatGraphFunction(history, label)).toEqual([{ x: '2024-01-05', y: 0 }]);
});

const visit = (visit_date: string, vital?: Record<string, string>) => ({ checkup_no: visit_date, visit_date, vital });

test('vital signs: only what was measured, the blood pressure in two lines', () => {
  const data = [
    visit('2025-01-01', { weight: '65.2', sbp: '120', dbp: '80' }),
    visit('2024-01-01', { weight: '', sbp: '130', dbp: '' }),
    visit('2023-01-01', { weight: '64.8', sbp: '', dbp: '' }),
    visit('2022-01-01'),
  ];
  const weight = historyOf({ data, isVital: true, key: 'weight', unit: 'kg' });
  expect(weight.map(({ text }) => text)).toEqual(['65.2\u00a0kg', '64.8\u00a0kg']);
  expect(formatGraphFunction(weight, label).map(({ y }) => y)).toEqual([64.8, 65.2]);

  const pressure = historyOf({ data, isVital: true, key: 'sbp/dbp', unit: 'mmHg' });
  expect(pressure.map(({ text }) => text)).toEqual(['120/80\u00a0mmHg', '130/-\u00a0mmHg']);
  expect([0, 1].map((which) => formatGraphFunction(pressure, label, which).map(({ y }) => y))).toEqual([
    [130, 120],
    [NaN, 80],
  ]);
});

test('nought is a result', () => {
  const results = [value('CRP', 0, { pass_result: null }), value('CRP', '3')];
  const history = historyOf({
    data: results.map((result, at) => ({
      checkup_no: `${at}`,
      visit_date: `202${5 - at}-01-05`,
      labs: { LAB: [result] },
    })),
    key: 'LAB',
    underGraph: 'CRP',
  });
  expect(history.map(({ text }) => text)).toEqual(['0', '3']);
  expect(formatGraphFunction(history, label).map(({ y }) => y)).toEqual([3, 0]);
});

test.each([
  [['70 - 99 mg/dL', '70-99 mg/dl'], '70 - 99 mg/dL'],
  [['0.5 - 1.1 mg/dL', '60 - 110 umol/L'], undefined],
  [['0.5 - 1.1 mg/dL', null], undefined],
  [[], undefined],
])('the results with the ranges %j share the range %j', (ranges, common) => expect(commonRange(ranges)).toBe(common));

test.each<[string | null, string | null, boolean]>([
  // The same unit in another spelling, whatever the limits.
  ['60 - 110 umol/L', '62-115 µmol/L', true],
  ['5 - 40 U/L', '< 130 IU/L', true],
  ['4.5 - 11.0 10^3/uL', '4.0-10.0 x10^3/uL', true],
  ['4.5 - 11.0 10³/µL', '4.0-10.0 x 10^9/L', true],
  ['4.5 - 11.0 K/uL', '4.0-10.0 x103 cells/cu.mm', true],
  ['4.2 - 5.4 10^6/uL', '4.2 - 5.4 10¹²/L', true],
  ['< 200 mg/dL', 'Up to 190 mg%', true],
  ['12 - 16 g/dL', '12-16 gm%', true],
  ['0.27 - 4.2 µIU/mL', '0.4-4.0 mIU/L', true],
  ['3.5 - 5.1 mmol/L', '3.5-5.1 mEq/L', true],
  ['0.7 - 1.0 mmol/L', '1.4 - 2.1 mEq/L', false],
  // Another unit, named or not.
  ['< 0.5 mg/dL', '< 5 mg/L', false],
  ['< 0.5', '<5.0', false],
  ['0 - 0.5', '0.0 – 5.0 mg/L', false],
  ['12 - 16 g/dL', '120 - 160 g/L', false],
  ['150 - 400 10³/µL', '150000 - 400000 /µL', false],
  ['4.5 - 11.0', '4,500 - 11,000', false],
  ['< 200 mg/dL', '< 5.2 mmol/L', false],
  ['200 - 900 pg/mL', '148 - 664 pmol/L', false],
  ['8.5 - 10.5', '2.1 - 2.6', false],
  ['HbA1c < 5.7 %', '20 - 42 mmol/mol', false],
  // Only the limits have moved.
  ['< 130', '< 100 mg/dL', true],
  ['< 160', '< 55', true],
  ['HbA1c < 5.7 %', '4.0 - 6.0', true],
  ['≥ 60 mL/min/1.73 m²', '> 90', true],
  ['น้อยกว่า 200', 'ไม่เกิน 190 มก./ดล.', true],
  ['ชาย 13 - 17 หญิง 12 - 15', '12 - 16 g/dL', true],
  // Nobody knows.
  ['60 - 110 umol/L', null, true],
  ['Negative', '< 0.9', true],
  ['0', '0 - 2', true],
])('results with the ranges %j and %j are measured alike: %s', (one, other, isAlike) => {
  expect(isMeasuredAlike(one, other)).toBe(isAlike);
  expect(isMeasuredAlike(other, one)).toBe(isAlike);
});

const course = (...results: [result: string, range: string | null, code?: string][]) => {
  const data = results.map(([text, normal_result_value, code]) => ({
    G: [value('Test', text, { normal_result_value, code })],
  }));
  const dated = Object.fromEntries(data.map((groups, at) => [`${2020 + at}-01-05`, groups]));
  const history = historyOf({ data: dated, keyD: 'LABCOMPARE', key: 'G', underGraph: 'Test' });
  return formatGraphFunction(comparableOf(history), label).map(({ y }) => y);
};

test.each<[string, Parameters<typeof course>, number[]]>([
  [
    'another unit',
    [
      ['1.0', '0.5 - 1.1 mg/dL'],
      ['88', '60 - 110 umol/L'],
      ['90', '60 - 110 umol/L'],
    ],
    [88, 90],
  ],
  [
    'a falling value in two units',
    [
      ['1.2', '< 0.5'],
      ['0.9', '< 0.5'],
      ['6', '< 5'],
    ],
    [6],
  ],
  [
    'a tightened limit',
    [
      ['142', '< 130'],
      ['118', '< 130'],
      ['96', '< 100'],
    ],
    [142, 118, 96],
  ],
  [
    'a newest result without a range',
    [
      ['1.2', '< 0.5'],
      ['8', '< 5'],
      ['6', null],
    ],
    [8, 6],
  ],
  [
    'two codes of one test',
    [
      ['5.4', null, 'GLU'],
      ['5.9', null, 'GLU2'],
      ['6', null],
    ],
    [5.4, 5.9, 6],
  ],
])('the graph draws the newest result and what was measured alike: %s', (_, results, drawn) =>
  expect(course(...results)).toEqual(drawn),
);
