import { isName } from './isName';

/** So many consonants fit into every line; a longer word must be free to break. */
const LONGEST = 10;

/** No width and no ink: it only keeps the letters at its sides on one line. */
const TOGETHER = '\uFEFF';

const together = (word: string) => {
  const starts = word.match(/[ก-ฮ]/g) ?? [];
  return starts.length > LONGEST ? word : word.replace(/(?<=[\u0E00-\u0E7F])(?=[ก-ฮเ-ไ])/g, TOGETHER);
};

/** A phone breaks Thai where its dictionary finds words, and so in the middle of names that it does not know. */
export const wholeWords = (text: string) =>
  isName(text)
    ? text
        .split(/(?<=[ –-])/)
        .map(together)
        .join('')
    : text;
