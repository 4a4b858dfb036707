import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '../base/Text';
import { breakable, type Piece, piecesOf } from './names';

/** It moves to the next line as a whole, and breaks only where it is longer than a line. */
const BLOCK = { display: 'inline-block', maxWidth: '100%' } as unknown as TextStyle;
/** Screen readers hear a blank around a block: what touches its neighbour is none. */
const LINE = { whiteSpace: 'nowrap' } as unknown as TextStyle;

const isBlank = (piece?: Piece) => !piece?.text.trim();

/** Keeps the words of a name whole where the line ends. */
export const wholeWords = (text: string): ReactNode =>
  piecesOf(text)?.map((piece, at, all) => {
    const isApart = isBlank(all[at - 1]) && isBlank(all[at + 1]);
    // A long word at the end begins on a line of its own before it breaks.
    const isKept = piece.isWhole || (isApart && at === all.length - 1);
    if (isBlank(piece) || !isKept) return piece.text;
    return (
      <Text key={at} style={isApart ? BLOCK : LINE}>
        {piece.text}
      </Text>
    );
  }) ?? breakable(text);
