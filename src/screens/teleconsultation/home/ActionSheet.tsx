import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { offsetUnder, staysLifted } from './sheetOffset';

const HEIGHT = STYLES.DIMENSIONS_HEIGHT;

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: '0px -2px 8px 0px rgba(0, 0, 0, 0.1)',
  },
  grip: { alignSelf: 'center', width: 88, height: 28, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 44, height: 5, borderRadius: 3, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
});

export interface ActionSheetHandle {
  lower: () => void;
}

export interface ActionSheetProps {
  /** Stands above the content; a drag on it always moves the sheet. */
  head?: ReactNode;
  children: ReactNode;
  /** How far the sheet lies below the top when nobody has lifted it. */
  initialHeight?: number;
  /** How far it can be lifted. */
  maxHeight?: number;
  onExpandChange?: (isExpanded: boolean) => void;
  handle?: Ref<ActionSheetHandle>;
}

/** A sheet over a picture. A finger, the wheel or a press on its grip lifts it. */
export const ActionSheet = (props: ActionSheetProps) => {
  const { initialHeight: rest = HEIGHT * 0.25, maxHeight = HEIGHT * 0.3, onExpandChange } = props;
  const { top } = useSafeAreaInsets();
  const { t } = useText();
  const highest = Math.max(top, rest - maxHeight);
  const [offset] = useState(() => new Animated.Value(rest));
  // Once lifted, a drag on the content scrolls it.
  const [isLifted, setLifted] = useState(false);

  const moveTo = (toValue: number) => {
    setLifted(toValue < rest);
    onExpandChange?.(toValue < rest);
    Animated.spring(offset, { toValue, damping: 20, useNativeDriver: false }).start();
  };

  useImperativeHandle(props.handle, () => ({ lower: () => moveTo(rest) }));

  const drag = () =>
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onUpdate((move) => {
        const next = offsetUnder(move, { rest, highest });
        if (next === rest) {
          moveTo(rest);
        } else {
          offset.setValue(next);
          onExpandChange?.(true);
        }
      })
      .onEnd((move) => {
        const last = offsetUnder(move, { rest, highest });
        moveTo(staysLifted(last, HEIGHT) ? last : rest);
      });

  const onWheel = ({ deltaY }: { deltaY: number }) => {
    if (!isLifted && deltaY > 0) moveTo(highest);
  };

  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]} {...{ onWheel }}>
      <GestureDetector gesture={drag()}>
        <View>
          <Press
            onPress={() => moveTo(isLifted ? rest : highest)}
            reach={8}
            aria-label={t(isLifted ? 'app.control.lower' : 'app.control.raise')}
            aria-expanded={isLifted}
            style={styles.grip}
          >
            <View style={styles.bar} />
          </Press>
          {props.head}
        </View>
      </GestureDetector>
      <GestureDetector gesture={drag().enabled(!isLifted)}>
        <View style={{ flex: 1 }}>{props.children}</View>
      </GestureDetector>
    </Animated.View>
  );
};
