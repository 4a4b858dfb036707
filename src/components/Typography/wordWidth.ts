import { breakable } from './names';

/** How wide the letters of our type face are, as a share of its size: never less on the whole of a word. */
const WIDTHS: [RegExp, number][] = [
  [/[MW%@]/, 0.9],
  [/[mw]/, 0.8],
  [/[A-HJ-Z<>=~+]/, 0.63],
  [/[Iijlfrt.,:;'|()[\]/-]/, 0.37],
];
const OTHERS = 0.56;

/** Lines end at blanks and after a dash; Thai has a dictionary for it. */
const WORDS = /[^\s\u200B\u0E00-\u0E7F-]+-?/g;

/** The room that the longest word of a text needs. With less, phones break it. */
export const wordWidth = (text: string, size: number): number =>
  Math.max(
    0,
    ...(breakable(text).match(WORDS) ?? []).map((word) =>
      [...word].reduce((sum, letter) => sum + size * (WIDTHS.find(([which]) => which.test(letter))?.[1] ?? OTHERS), 0),
    ),
  );
