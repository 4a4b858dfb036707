import type { Id } from './types/core';

/** A segment of dots alone would climb out of its place, however it is encoded once. */
const segment = (value: Id | undefined): string => {
  const text = String(value);
  return /^\.{1,2}$/.test(text) ? text.replace(/\./g, '%252E') : encodeURIComponent(text);
};

/** Ids come from pushes and links too, so that none of them may change where a request goes. */
export const path = (texts: TemplateStringsArray, ...values: (Id | undefined)[]): string =>
  String.raw({ raw: texts }, ...values.map(segment));
