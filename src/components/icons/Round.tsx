import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type RoundStyleProps, style } from './style';

export interface RoundProps extends RoundStyleProps {
  /** Draws the inner layer, under the content. */
  subRound?: boolean;
  component?: ReactNode;
  children?: ReactNode;
}

/** The coloured frame around a picture, a drawing or a count; with nothing inside, a dot or a ring. */
export const Round = (props: RoundProps) => {
  const { roundStyle, subRoundStyle } = style(props);
  return (
    <View style={roundStyle}>
      {props.subRound && <View style={subRoundStyle} />}
      {props.component || props.children}
    </View>
  );
};
