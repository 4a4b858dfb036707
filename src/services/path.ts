export type Id = string | number;

/** A segment of dots alone would climb out of its place, however it is encoded once. */
const segment = (value: Id): string =>
  /^\.{1,2}$/.test(String(value)) ? String(value).replace(/\./g, '%252E') : encodeURIComponent(value);

/** Ids come from pushes and links too, so that none of them may change where a request goes. */
export const path = (texts: TemplateStringsArray, ...values: Id[]): string =>
  String.raw({ raw: texts }, ...values.map(segment));
