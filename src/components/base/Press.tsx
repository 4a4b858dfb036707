import { type ReactNode, type Ref, useId } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { rememberPressed } from './focus';

export interface PressProps extends Omit<PressableProps, 'style' | 'hitSlop' | 'children'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle> | ((pressed: boolean) => StyleProp<ViewStyle>);
  /** Opacity while pressed; 1 does not dim. */
  dim?: number;
  /** How far outside its edges it still answers. */
  reach?: number | Insets;
  children?: ReactNode | ((pressed: boolean) => ReactNode);
}

/** What a finger needs to hit. */
export const SMALLEST_TARGET = 44;

/** The reach that makes a target of this size large enough. */
export const reachFor = (height: unknown, width: unknown = SMALLEST_TARGET): Insets => {
  const missing = (size: unknown) => (typeof size === 'number' ? Math.max(0, (SMALLEST_TARGET - size) / 2) : 0);
  const [v, h] = [missing(height), missing(width)];
  return { top: v, bottom: v, left: h, right: h };
};

const sides = (reach: number | Insets): Insets =>
  typeof reach === 'number' ? { top: reach, bottom: reach, left: reach, right: reach } : reach;

/** Browsers know no reach outside a view's edges: an unseen layer that sticks out takes the touches. */
const Reach = ({ top = 0, bottom = 0, left = 0, right = 0 }: Insets) => (
  <View style={[StyleSheet.absoluteFill, { top: -top, bottom: -bottom, left: -left, right: -right }]} />
);

/** In a browser the space bar presses by itself only what is a button, not a check control or a switch. */
const spaceBar = ({ role = 'button', disabled, onPress }: PressProps): object | undefined => {
  if (Platform.OS !== 'web' || role === 'button' || role === 'link' || disabled) return undefined;
  return {
    onKeyDown: (event: KeyboardEvent & GestureResponderEvent) => {
      if (event.key !== ' ') return;
      // Else the page scrolls.
      event.preventDefault();
      if (!event.repeat) onPress?.(event);
    },
  };
};

/** A browser's screen reader says of a button that it is pressed, never that it is selected. */
const chosenState = ({ role = 'button', 'aria-selected': isChosen }: PressProps): object | undefined =>
  Platform.OS === 'web' && role === 'button' && isChosen !== undefined
    ? { 'aria-pressed': isChosen, 'aria-selected': undefined }
    : undefined;

/** Only a browser tells what has pressed. */
type Tap = GestureResponderEvent['nativeEvent'] & { pointerType?: string };

const SECOND_TAP_MS = 400;
const NO_TAP = { time: -Infinity, x: 0, y: 0, on: '' };
let last = NO_TAP;

/** The second tap of a trembling finger falls on what the first has brought there: nobody has chosen that. */
const isSecondTap = (on: string, event?: GestureResponderEvent): boolean => {
  const { pageX: x, pageY: y, timestamp, pointerType } = (event?.nativeEvent ?? {}) as Partial<Tap>;
  // A keyboard or a screen reader presses without a place, and a mouse where it aims.
  if (!event || !x || !y || pointerType === 'mouse') {
    last = NO_TAP;
    return false;
  }
  // When the finger did it: a busy phone hands on a press later.
  const now = { time: timestamp ?? event.timeStamp, x, y, on };
  const isSecond =
    now.time - last.time < SECOND_TAP_MS && Math.hypot(x - last.x, y - last.y) < SMALLEST_TARGET && on !== last.on;
  last = isSecond ? { ...now, on: last.on } : now;
  return isSecond;
};

/** The pressable area of the kit: dims at once, answers the keyboard, and is a button to a screen reader. */
export const Press = ({ style, dim = 0.85, reach, children, ...props }: PressProps) => {
  const { onPress } = props;
  const id = useId();
  const widened = reach !== undefined && !props.disabled ? sides(reach) : undefined;
  return (
    <Pressable
      role="button"
      {...spaceBar(props)}
      {...props}
      {...chosenState(props)}
      onPress={
        onPress &&
        ((event) => {
          if (isSecondTap(id, event)) return;
          rememberPressed(event?.currentTarget);
          onPress(event);
        })
      }
      hitSlop={widened}
      style={({ pressed }) => [
        typeof style === 'function' ? style(pressed) : style,
        pressed && dim < 1 && { opacity: dim },
      ]}
    >
      {({ pressed }) => (
        <>
          {Platform.OS === 'web' && widened && <Reach {...widened} />}
          {typeof children === 'function' ? children(pressed) : children}
        </>
      )}
    </Pressable>
  );
};
