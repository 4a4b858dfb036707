export type Direction = 'asc' | 'desc';

/** Numbers by value, texts by character codes. Rows of equal value keep their order. */
export const sortTable = <Row extends object>(rows: readonly Row[], column: string, direction: Direction): Row[] => {
  const sign = direction === 'asc' ? 1 : -1;
  const value = (row: Row) => (row as Record<string, string | number | undefined>)[column];
  return [...rows].sort((a, b) => {
    const [left, right] = [value(a), value(b)];
    if (left === undefined || right === undefined || left === right) return 0;
    return left < right ? -sign : sign;
  });
};
