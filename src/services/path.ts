import type { Id } from './types/core';

/** Can't come out of any id: a request whose address holds it is never sent. */
const NO_ID = '\0';

/** A segment of dots alone would climb out of its place, however it is encoded once. */
const segment = (value: Id | undefined): string => {
  const text = String(value ?? '');
  if (!text) return NO_ID;
  return /^\.{1,2}$/.test(text) ? text.replace(/\./g, '%252E') : encodeURIComponent(text);
};

/** Ids come from pushes and links too, so that none of them may change where a request goes. */
export const path = (texts: TemplateStringsArray, ...values: (Id | undefined)[]): string =>
  String.raw({ raw: texts }, ...values.map(segment));

/** Without its id the address would be another one: of all records, or of one called "undefined". */
export const lacksId = (address = ''): boolean => address.includes(NO_ID);
