/** A slot is a pattern for one typed character, or a fixed character that appears by itself. */
export type Mask = readonly (RegExp | string)[];

/** Thai keyboards have digits of their own. */
const inArabicDigits = (text: string): string => text.replace(/[๐-๙]/g, (digit) => `${digit.charCodeAt(0) - 0x0e50}`);

const fitToSlots = (typed: string[], slots: Mask): string => {
  let fitted = '';
  for (const slot of slots as RegExp[]) {
    const at = typed.findIndex((character) => slot.test(character));
    if (at < 0) break;
    fitted += typed[at];
    typed.splice(0, at + 1);
  }
  return fitted;
};

/**
 * A fixed character that stands in the text parts it: whoever corrects the month of 12/27 leaves the year alone.
 * Otherwise it appears before the next typed character, so that it never stands in the way of deleting.
 */
export const fitToMask = (text: string, mask: Mask): string => {
  const end = mask.findIndex((slot) => typeof slot === 'string');
  if (end < 0) return fitToSlots([...inArabicDigits(text)], mask);
  const fixed = mask[end] as string;
  const [first, ...others] = text.split(fixed);
  const typed = [...inArabicDigits(first)];
  const before = fitToSlots(typed, mask.slice(0, end));
  const after = fitToMask(others.length ? others.join(fixed) : typed.join(''), mask.slice(end + 1));
  return after || others.length ? `${before}${fixed}${after}` : before;
};

export const digitsOf = (text: string): string => inArabicDigits(text).replace(/\D/g, '');

/** Of a passport or an invitation. */
export const lettersAndDigitsOf = (text: string): string =>
  inArabicDigits(text)
    .replace(/[^a-z\d]/gi, '')
    .toUpperCase();

/**
 * A phone number as Thailand writes it, whether it is typed, pasted or filled in: +66 81 234 5678 is 0812345678. One of
 * another country stays whole.
 */
export const phoneOf = (text: string): string =>
  inArabicDigits(text)
    .replace(/[^\d+]/g, '')
    .replace(/(?!^)\+/g, '')
    .replace(/^(?:\+|00)660?(?=[1-9])|^660?(?=[1-9]\d{8}$)/, '0');
