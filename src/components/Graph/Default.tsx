import { Fragment, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Circle, Line, Polyline, Rect, Svg } from 'react-native-svg';
import { STYLES } from '@/constants/styles';
import { Typography } from '../Typography';
import { layoutOf, type Point, within } from './layout';
import { BAND_WIDTH, HEIGHT, LABEL_WIDTH, PLOT_HEIGHT, TOOLTIP_CENTRE, TOOLTIP_WIDTH, TOP } from './sizes';

export interface GraphProps {
  /** A value that is no number only keeps the place of its category. */
  mainData?: Point[] | null;
  /** Any list, an empty one too, makes it a chart of two series. */
  compareData?: Point[] | null | false;
}

const COLORS = [STYLES.ORANGE.YELLOW, STYLES.GREEN.PERSIAN];
const LINE_HEIGHT = 20;

const styles = StyleSheet.create({
  ground: { alignSelf: 'stretch', height: HEIGHT, backgroundColor: STYLES.WHITE.WHITE },
  category: { position: 'absolute', top: TOP + PLOT_HEIGHT + 12, width: LABEL_WIDTH },
  value: { position: 'absolute', right: 0 },
  axis: { lineHeight: LINE_HEIGHT },
  tooltip: {
    position: 'absolute',
    top: TOOLTIP_CENTRE - 16,
    minHeight: 32,
    width: TOOLTIP_WIDTH,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.BLUE.CERULEAN,
  },
});

const AxisText = ({ title, textAlign }: { title: string; textAlign: 'left' | 'center' }) => (
  <Typography.Default
    title={title}
    numberOfLines={1}
    size={STYLES.SIZE.S16}
    color={STYLES.GRAY.DIM_GRAY}
    textAlign={textAlign}
    customStyle={styles.axis}
  />
);

/** One series, or two on the same axes. A touch marks the nearest category and tells its values. */
export const Default = ({ mainData, compareData }: GraphProps) => {
  const [width, setWidth] = useState(0);
  const [selected, setSelected] = useState(0);
  const [touched, setTouched] = useState(false);

  const given = [mainData ?? [], ...(compareData ? [compareData] : [])];
  const series = given.map((points) => points.filter(({ y }) => Number.isFinite(y)));
  const { categories, ticks, valuesWidth, plotWidth, spacing, left, top, nearest, isLabelled } = layoutOf(width, given);
  const valuesAt = (category: number) =>
    series
      .map((points) => points.flatMap(({ x, y }) => (x === categories[category] ? y : [])).join(', ') || '-')
      .join('/');

  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    if (!categories.length) return;
    setSelected(nearest(nativeEvent.locationX));
    setTouched(true);
  };

  return (
    <View
      style={styles.ground}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      accessible
      role="img"
      aria-label={categories.map((x, category) => `${x}: ${valuesAt(category)}`).join(', ')}
    >
      <Svg width={width} height={HEIGHT}>
        {ticks.map((tick) => (
          <Line
            key={tick}
            x1={0}
            x2={plotWidth}
            y1={top(Number(tick))}
            y2={top(Number(tick))}
            stroke={STYLES.GRAY.GAINSBORO}
            strokeDasharray="4,6"
          />
        ))}
        {selected < categories.length && (
          <Rect
            x={left(selected) - BAND_WIDTH / 2}
            y={TOP}
            width={BAND_WIDTH}
            height={PLOT_HEIGHT}
            fill={STYLES.GRAY.GAINSBORO_PASTEL}
            opacity={0.3}
          />
        )}
        {series.map((points, which) => {
          const places = points.map(({ x, y }) => [left(categories.indexOf(x)), top(y)] as const);
          return (
            <Fragment key={which}>
              <Polyline points={places.join(' ')} stroke={COLORS[which]} strokeWidth={2} fill="none" />
              {places.map(([cx, cy], at) => (
                // Dots that touch one another can't be told apart.
                <Circle key={at} cx={cx} cy={cy} r={within(spacing / 3, 3, 7)} fill={COLORS[which]} />
              ))}
            </Fragment>
          );
        })}
      </Svg>
      {ticks.map((tick) => (
        <View key={tick} style={[styles.value, { width: valuesWidth - 4, top: top(Number(tick)) - LINE_HEIGHT / 2 }]}>
          <AxisText title={tick} textAlign="left" />
        </View>
      ))}
      {categories.map(
        (x, category) =>
          isLabelled(category, selected) && (
            <View key={x} style={[styles.category, { left: left(category) - LABEL_WIDTH / 2 }]}>
              <AxisText title={String(x)} textAlign="center" />
            </View>
          ),
      )}
      {touched && selected < categories.length && (
        <View
          style={[styles.tooltip, { left: within(left(selected) - TOOLTIP_WIDTH / 2, 0, plotWidth - TOOLTIP_WIDTH) }]}
        >
          <Typography.Default title={valuesAt(selected)} color={STYLES.WHITE.WHITE} />
        </View>
      )}
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderGrant={touch}
        onResponderMove={touch}
        testID="touches"
      />
    </View>
  );
};
