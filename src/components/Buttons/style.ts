import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type FlexStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { STYLES } from '@/constants/styles';

type Margin = number | `${number}%` | 'auto';

export interface BoxProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  /** 0 gives no frame. */
  borderWidth?: number;
  m?: Margin;
  mt?: Margin;
  mb?: Margin;
  ml?: Margin;
  mr?: Margin;
  ph?: number;
  pv?: number;
  justify?: FlexStyle['justifyContent'];
  align?: FlexStyle['alignItems'];
}

export interface ColorProps {
  disabled?: boolean;
  /** Looks disabled, and answers all the same. */
  isGrey?: boolean;
  backgroundColor?: string;
  borderColor?: string;
  /** Fill and frame while pressed. */
  onPressColor?: string;
  disabledColor?: string;
  /** Wins over the colours, but not over the size, corners, margins and spacing of the box. */
  customStyle?: StyleProp<ViewStyle>;
}

export interface ButtonProps extends BoxProps, ColorProps {
  title?: string | null;
  onPress: () => unknown;
  /** Further presses within this many milliseconds are dropped. */
  delay?: number;
  /** True draws the default arrow. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  rotateLeftIcon?: number | string;
  rotateRightIcon?: number | string;
  customStyleText?: StyleProp<TextStyle>;
  boxDisplay?: FlexStyle['display'];
  boxDirection?: FlexStyle['flexDirection'];
  boxGap?: number;
  accessibilityLabel?: string;
  testID?: string;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
export const HEIGHT = WIDTH * 0.125;

/** `height` is the least height: a long text makes the button grow. */
export const boxStyle = (props: BoxProps, width: DimensionValue, ph = 0): ViewStyle => {
  const margin = props.m || 0;
  return {
    width: props.width || width,
    height: 'auto',
    minHeight: props.height || HEIGHT,
    borderRadius: props.borderRadius || WIDTH * 0.02,
    borderWidth: props.borderWidth ?? 1,
    marginTop: props.mt || margin,
    marginBottom: props.mb || margin,
    marginLeft: props.ml || margin,
    marginRight: props.mr || margin,
    paddingLeft: props.ph || ph,
    paddingRight: props.ph || ph,
    paddingTop: props.pv || 0,
    paddingBottom: props.pv || 0,
    justifyContent: props.justify || 'center',
    alignItems: props.align || 'center',
  };
};

/** A title that stretches needs a row, and a group in it, that stretch too. */
export const stretches = ({ customStyleText }: ButtonProps): boolean => {
  const { flex, flexGrow, width } = StyleSheet.flatten(customStyleText) ?? {};
  return !!flex || !!flexGrow || width === '100%';
};

export const rowStyle = (props: ButtonProps): ViewStyle => ({
  display: props.boxDisplay || 'flex',
  flexDirection: props.boxDirection || 'row',
  gap: props.boxGap || 10,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 4,
  maxWidth: '100%',
  ...(stretches(props) && { alignSelf: 'stretch' }),
});

/** The fill and the frame: disabled first, then pressed, then idle. */
export const colors = (
  { disabled, isGrey, disabledColor, onPressColor, backgroundColor, borderColor }: ColorProps,
  pressed: boolean,
  defaults: { idle: string; pressed: string },
): ViewStyle => {
  const { VERY_LIGHT } = STYLES.GRAY;
  if (disabled || isGrey) {
    return { backgroundColor: disabledColor || VERY_LIGHT, borderColor: disabledColor || VERY_LIGHT };
  }
  if (pressed) {
    return {
      backgroundColor: onPressColor || defaults.pressed,
      borderColor: onPressColor || STYLES.ORANGE.CARROT,
    };
  }
  return { backgroundColor: backgroundColor || defaults.idle, borderColor: borderColor || STYLES.ORANGE.YELLOW };
};
