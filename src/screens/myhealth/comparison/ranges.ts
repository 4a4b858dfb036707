type Range = string | null | undefined;

const plain = (text: Range): string => `${text ?? ''}`.replace(/\s/g, '').replace(/[µμ]/g, 'u').toLowerCase();

/** The range by which all results were judged, if there is one: beside any other result it would be wrong. */
export const commonRange = (ranges: Range[]): Range => (new Set(ranges.map(plain)).size === 1 ? ranges[0] : undefined);

const RAISED = '⁰¹²³⁴⁵⁶⁷⁸⁹';

/** Other ways to write the same: "µL", "10³", "cu.mm", "mg%". */
const spelledOut = (range: Range): string =>
  `${range ?? ''}`
    .toLowerCase()
    .replace(/[µμ]/g, 'u')
    .replace(/[⁰¹²³⁴-⁹]+/g, (power) => `^${[...power].map((digit) => RAISED.indexOf(digit)).join('')}`)
    .replace(/cu\.? ?mm|mm\^?3/g, 'ul')
    .replace(/gm? ?%/g, 'g/dl');

/** An amount in a volume: "mg/dL", "IU/L", "x10^3 cells/uL". */
const UNIT =
  /(?:(?:x ?10[\^*]?|10[\^*]) ?(\d+) ?)?(?:([munpfk]?)(g|mol|eq|i?u)m?|(k?)(?:cells?)?) ?\/ ?([dmunpf]?)l(?![a-z])/;
const POWERS: Partial<Record<string, number>> = { k: 3, d: -1, m: -3, u: -6, n: -9, p: -12, f: -15 };

/** What is counted in a litre, and by what power of ten: "ng/mL" and "µg/L" are one unit. */
const unitOf = (text: string): string | undefined => {
  const found = UNIT.exec(text);
  if (!found) return text.includes('%') ? '%' : undefined;
  const [, power = 0, prefix = '', what = '', thousand = '', volume] = found;
  const exponent = Number(power) + (POWERS[prefix || thousand] ?? 0) - (POWERS[volume] ?? 0);
  return `${what === 'iu' ? 'u' : what} ${exponent}`;
};

const NUMBER = String.raw`(\d{1,3}(?:,\d{3})+|\d*\.?\d+)`;
const LIMITS = new RegExp(`(?<![a-z\\d.,-])${NUMBER}(?: *(?:[-–—~]|to|ถึง) *${NUMBER})?`);

/** The lowest and the highest number that a range names. Nought and a missing one say nothing of the unit. */
const limitsOf = (text: string): [low: number, high: number] | undefined => {
  const [, first, second = first] = LIMITS.exec(text.replace(UNIT, '')) ?? [];
  const [low, high] = [first, second].map((number) => Number(number?.replaceAll(',', '')));
  return high > 0 ? [low || high, high] : undefined;
};

/** A limit that is tightened moves less, one in another unit mostly more. */
const FAR = 3;
/** In equivalents sodium counts once, as in moles, and calcium twice: its limits tell. */
const FAR_IN_EQUIVALENTS = 1.5;

/**
 * Whether two results can stand in one line, by what is normal for each: not where these ranges name different units, or,
 * as long as one of them names none, lie far apart.
 */
export const isMeasuredAlike = (one: Range, other: Range): boolean => {
  const [first, second] = [one, other].map(spelledOut);
  const [unit, otherUnit] = [unitOf(first), unitOf(second)];
  const areNamed = !!unit && !!otherUnit;
  if (unit === otherUnit && areNamed) return true;
  if (areNamed && unit.replace('eq', 'mol') !== otherUnit.replace('eq', 'mol')) return false;
  const [limits, others] = [limitsOf(first), limitsOf(second)];
  if (!limits || !others) return true;
  const far = areNamed ? FAR_IN_EQUIVALENTS : FAR;
  const isFarBelow = (low: number[], high: number[]) => low.every((limit, at) => limit * far <= high[at]);
  return !isFarBelow(limits, others) && !isFarBelow(others, limits);
};
