/** Names that no dictionary knows, alone or inside a longer word. */
const OWN = 'ซอร์วานา|เบลโมรา';

/** At a blank or a line's end, after a dash, and around a name of our own. */
const BETWEEN = new RegExp(`([ \\n]+|(?<=[–-])|(?=${OWN})|(?<=${OWN})(?![–-]))`);

/** So many consonants fit into every line; a longer word must be free to break. */
const LONGEST = 7;

export interface Piece {
  text: string;
  /** It moves to the next line as a whole. */
  isWhole: boolean;
}

/**
 * Phones and browsers break Thai where their dictionary finds words, and so in the middle of names that it lacks.
 * A text that is short enough for a name comes back in pieces, the others not at all.
 */
export const piecesOf = (text: string): Piece[] | undefined => {
  if (text.length > 60 || !/[\u0E00-\u0E7F]/.test(text)) return undefined;
  const pieces = text.split(BETWEEN).filter(Boolean);
  if (pieces.length === 1) return undefined;
  return pieces.map((piece) => ({ text: piece, isWhole: (piece.match(/[ก-ฮ]/g)?.length ?? LONGEST) <= LONGEST }));
};

/** A line may also end between two long words, as in "AMOXICILLIN/CLAVULANATE": otherwise it ends within one of them. */
export const breakable = (text: string): string => text.replace(/(?<=[a-z]{4})\/(?=[a-z]{4})/gi, '/\u200B');
