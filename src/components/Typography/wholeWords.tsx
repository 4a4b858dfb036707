import { breakable, piecesOf } from './names';

/** No width and no ink: it only keeps the letters at its sides on one line. */
const TOGETHER = '\uFEFF';
/** No width either: a line may end here. */
const APART = '\u200B';

const together = (word: string) => word.replace(/(?<=[\u0E00-\u0E7F])(?=[ก-ฮเ-ไ])/g, TOGETHER);

/** Keeps the words of a name whole where the line ends. */
export const wholeWords = (text: string) =>
  piecesOf(text)
    ?.map((piece) => (piece.isWhole ? together(piece.text) : piece.text))
    .join(APART) ?? breakable(text);
