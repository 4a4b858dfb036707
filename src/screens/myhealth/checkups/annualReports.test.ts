import type { AnnualReport } from '@/services/types/health';
import { listReports, reportsOf } from './annualReports';

const row = (key: string, years: number[] | null): AnnualReport => ({
  key,
  group: 'sv',
  patient: {
    hn: key,
    checkup_reports:
      years && Object.fromEntries(years.map((year) => [year, { report_date: `${year}-05-01`, name: `${year}` }])),
  },
});

test('each hospital with reports stands once, without those of a friend; without any report the hospitals stay', () => {
  const [first, again, none] = [row('sv1', [2024]), row('sv1', [2023]), row('bm1', null)];
  expect(listReports([none, first, again], {})).toEqual([first]);
  expect(listReports([none], {})).toEqual([none]);

  const friend = { id: 2, hn: 'sv1', account: { key: 'sv1', group: 'sv' as const } };
  expect(listReports([first, row('bm1', [2024])], { others: [friend] })).toEqual([row('bm1', [2024])]);
});

test('the five newest reports, though the server lists them from the oldest', () => {
  const years = [2018, 2019, 2020, 2021, 2022, 2023, 2024];
  expect(reportsOf(row('sv1', years)).map(({ name }) => name)).toEqual(['2024', '2023', '2022', '2021', '2020']);
  expect(reportsOf(row('bm1', null))).toEqual([]);
});
