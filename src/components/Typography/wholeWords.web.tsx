import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '../base/Text';
import { isName } from './isName';

/** It moves to the next line as a whole, and breaks only if it is longer than a line. */
const WHOLE = { display: 'inline-block', maxWidth: '100%' } as unknown as TextStyle;

/** A browser breaks Thai where its dictionary finds words, and so in the middle of names that it does not know. */
export const wholeWords = (text: string): ReactNode =>
  isName(text)
    ? text.split(/( +|(?<=[–-]))/).map((word, at) =>
        word.trim() ? (
          <Text key={at} style={WHOLE}>
            {word}
          </Text>
        ) : (
          word
        ),
      )
    : text;
