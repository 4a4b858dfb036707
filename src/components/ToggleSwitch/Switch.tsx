import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press, reachFor } from '../base/Press';

export interface SwitchProps {
  isOn: boolean;
  onFlip: (isOn: boolean) => void;
  /** What a screen reader calls it. */
  label?: string;
  bar: { width: number; height: number; color: string };
  circle: { size: number; color: string };
  /** How far the circle stops from the ends of the bar. */
  offset: number;
  /** Drawn on the part of the bar that the circle leaves free. */
  beside?: ReactNode;
  /** Drawn in the circle. */
  inside?: ReactNode;
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'center' },
  centred: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});

const useSlide = (isOn: boolean, travel: number) => {
  const [place] = useState(() => new Animated.Value(isOn ? travel : 0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const slide = Animated.timing(place, { toValue: isOn ? travel : 0, duration: 150, useNativeDriver });
    slide.start();
    return () => slide.stop();
  }, [isOn, travel, place]);
  return place;
};

/** A bar with a circle at one of its ends. It stands where `isOn` says; whoever draws it keeps the position. */
export const Switch = ({ isOn, onFlip, label, bar, circle, offset, beside, inside }: SwitchProps) => {
  const free = bar.width - circle.size - 2 * offset;
  const place = useSlide(isOn, free);
  const circleStyle: StyleProp<ViewStyle> = {
    left: offset,
    width: circle.size,
    height: circle.size,
    borderRadius: circle.size / 2,
    backgroundColor: circle.color,
  };
  return (
    <Press
      role="switch"
      aria-checked={isOn}
      aria-label={label}
      reach={reachFor(bar.height)}
      onPress={() => onFlip(!isOn)}
      style={[
        styles.bar,
        { width: bar.width, height: bar.height, borderRadius: bar.height * 0.75, backgroundColor: bar.color },
      ]}
    >
      <View style={[styles.centred, { width: free }, isOn ? { left: offset } : { right: offset }]}>{beside}</View>
      <Animated.View style={[styles.centred, circleStyle, { transform: [{ translateX: place }] }]}>
        {inside}
      </Animated.View>
    </Press>
  );
};
