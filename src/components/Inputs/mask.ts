/** A slot is a pattern for one typed character, or a fixed character that appears by itself. */
export type Mask = readonly (RegExp | string)[];

/** Fixed characters appear only before a typed one, so that they never stand in the way of deleting. */
export const fitToMask = (text: string, mask: Mask): string => {
  const typed = [...text];
  let fitted = '';
  let fixed = '';
  for (const slot of mask) {
    if (typeof slot === 'string') {
      fixed += slot;
      continue;
    }
    let next = typed.shift();
    while (next !== undefined && !slot.test(next)) next = typed.shift();
    if (next === undefined) break;
    fitted += fixed + next;
    fixed = '';
  }
  return fitted;
};

/** A number from the clipboard or the address book brings dashes, blanks and the country's code along. */
export const digitsOf = (text: string): string => text.replace(/^\s*\+66\D*0?/, '0').replace(/\D/g, '');
