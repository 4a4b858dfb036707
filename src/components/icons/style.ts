/*
 * Turns the loose props of icons and round frames into finished style objects. One call builds
 * three: for the picture, for the frame and for the layer inside the frame; callers take the ones
 * they need. Defaults come first and custom styles are merged over them.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';

type Size = number | `${number}%`;

export interface IconProps {
  width?: Size;
  height?: Size;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center';
  /** Replaces every visible pixel of the picture. */
  tintColor?: string | false;
  /** Degrees, clockwise. */
  rotate?: number | string | false;
  /**
   * Merged last, key by key: a `transform` given here replaces the one that carries `rotate`.
   */
  customStyle?: StyleProp<ImageStyle>;
}

export interface RoundStyleProps {
  roundWidth?: Size;
  roundHeight?: Size;
  roundPadding?: number;
  bgRoundColor?: string;
  roundRadius?: number;
  borderRoundWidth?: number;
  borderRoundColor?: string;
  opacity?: number;
  customRoundStyle?: StyleProp<ViewStyle>;
  bgSubRoundColor?: string;
}

/**
 * Computed once on loading, so it doesn't follow a later change of the window. A width of 400
 * gives 18.
 */
const SIZE = STYLES.DIMENSIONS_WIDTH * 0.045;

/** A size of 0 means "default"; only the custom styles can set one. */
export const style = (props: IconProps & RoundStyleProps) => {
  // Shared by the frame and its inner layer, so that their corners match.
  const borderRadius = props.roundRadius || 8;
  return {
    iconStyle: StyleSheet.flatten([
      {
        width: props.width || SIZE,
        height: props.height || SIZE,
        resizeMode: props.resizeMode || 'contain',
        tintColor: props.tintColor || undefined,
        transform: [{ rotate: `${props.rotate || 0}deg` }],
      },
      props.customStyle,
    ]) as ImageStyle,
    roundStyle: StyleSheet.flatten([
      {
        alignItems: 'center',
        justifyContent: 'center',
        padding: props.roundPadding || undefined,
        width: props.roundWidth || SIZE,
        height: props.roundHeight || SIZE,
        backgroundColor: props.bgRoundColor || undefined,
        borderRadius,
        borderWidth: props.borderRoundWidth || 1,
        borderColor: props.borderRoundColor || undefined,
        opacity: props.opacity || 1,
      },
      props.customRoundStyle,
    ]) as ViewStyle,
    subRoundStyle: {
      ...StyleSheet.absoluteFill,
      borderRadius,
      backgroundColor: props.bgSubRoundColor || undefined,
    } as ViewStyle,
  };
};
