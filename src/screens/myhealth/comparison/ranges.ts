type Range = string | null | undefined;

const plain = (text: Range): string => (text ?? '').replace(/\s/g, '').replace(/[µμ]/g, 'u').toLowerCase();

/** The range by which all results were judged, if there is one: beside any other result it would be wrong. */
export const commonRange = (ranges: Range[]): Range => (new Set(ranges.map(plain)).size === 1 ? ranges[0] : undefined);

/** Up to the last number that is not part of the unit, as 10^3/uL is. */
const NUMBERS = /^.*(?:^|[\s<>=≤≥–~-])\d[\d.,]*(?![\d.,^³⁶⁹*])/;

const unitOf = (range: Range): string => plain(range?.replace(NUMBERS, ''));

/** The lowest and the highest number of a range that names both. */
const limitsOf = (range: Range) =>
  /^\s*([\d.]+)\s*[-–]\s*([\d.]+)\s*$/
    .exec(range ?? '')
    ?.slice(1)
    .map(Number);

/**
 * Whether two results were measured in the same unit, by what is normal for each. Where the ranges name no unit, those of
 * the same test overlap, and those in different units lie far apart.
 */
export const isMeasuredAlike = (one: Range, other: Range): boolean => {
  if (unitOf(one) || unitOf(other)) return unitOf(one) === unitOf(other);
  const [first, second] = [limitsOf(one), limitsOf(other)];
  if (!first || !second) return plain(one) === plain(other);
  return first[0] <= second[1] && second[0] <= first[1];
};
