type Range = string | null | undefined;

const plain = (text: Range): string => (text ?? '').replace(/\s/g, '').replace(/[µμ]/g, 'u').toLowerCase();

/** The range by which all results were judged, if there is one: beside any other result it would be wrong. */
export const commonRange = (ranges: Range[]): Range => (new Set(ranges.map(plain)).size === 1 ? ranges[0] : undefined);

/** Up to the last number that is not part of the unit, as 10^3/uL is. */
const NUMBERS = /^.*(?:^|[\s<>=≤≥–~-])\d[\d.,]*(?![\d.,^³⁶⁹*])/;

/** In what a result was measured: the unit of its normal range. A range without one tells it apart as a whole. */
export const measureOf = (range: Range): string => plain(range?.replace(NUMBERS, '')) || plain(range);
