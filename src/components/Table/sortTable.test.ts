import { sortTable } from './sortTable';

const rows = [
  { Name: 'b', Age: 10 },
  { Name: 'a', Age: 9 },
  { Name: 'c', Age: 9 },
];

test.each([
  ['Name', 'desc', 'cba'],
  ['Age', 'asc', 'acb'],
  ['Age', 'desc', 'bac'],
  ['TEST', 'asc', 'bac'],
] as const)('rows by %s, %s', (column, direction, expected) => {
  const sorted = sortTable(rows, column, direction);
  expect(sorted.map(({ Name }) => Name).join('')).toBe(expected);
});
