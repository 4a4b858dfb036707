import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '../base/Text';
import { piecesOf } from './names';

const WHOLE = { display: 'inline-block', maxWidth: '100%' } as unknown as TextStyle;

/** Keeps the words of a name whole where the line ends. */
export const wholeWords = (text: string): ReactNode =>
  piecesOf(text)?.map((piece, at, { length }) =>
    // A long word at the end begins on a line of its own before it breaks.
    piece.text.trim() && (piece.isWhole || at === length - 1) ? (
      <Text key={at} style={WHOLE}>
        {piece.text}
      </Text>
    ) : (
      piece.text
    ),
  ) ?? text;
