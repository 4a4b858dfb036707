/** No line ends within it: a date or a phone number is read as one. */
export const keepTogether = (text: string): string => text.replace(/ /g, '\u00A0').replace(/-/g, '\uFEFF-\uFEFF');
