import { type ReactNode, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Ring } from '@/components/icons/Ring';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Icons } from '../icons';
import { Typography } from '../Typography';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

/** Wide enough for the longest word beside the chart, on a small phone too. */
const TITLES = Math.max(164, Math.round(STYLES.DIMENSIONS_WIDTH * 0.42));
/** Not a whole number of them fits: the cut one shows that there is more at the side. */
const COLUMN = 96;
const CHART = 32;

const styles = StyleSheet.create({
  table: { flex: 1 },
  line: { flexDirection: 'row' },
  head: { borderBottomWidth: 1, borderBottomColor: GRAY.GAINSBORO, backgroundColor: WHITE.ALICE_BLUE },
  dates: { flex: 1, overflow: 'hidden' },
  titles: { width: TITLES, borderRightWidth: 1, borderRightColor: GRAY.GAINSBORO },
  values: { flex: 1 },
  cell: { minHeight: 60, justifyContent: 'center' },
  /** Few columns share the whole width. Phones heed no `flexBasis` in a list that moves sideways. */
  column: { flexGrow: 1, flexShrink: 0, width: COLUMN, alignItems: 'center' },
  wide: { minWidth: '100%' },
  content: { flexGrow: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 10 },
  value: { paddingVertical: 8, paddingHorizontal: 6, alignItems: 'center' },
  name: { flex: 1 },
  chart: { width: CHART },
});

export interface ComparisonRow {
  name: string;
  /** Small below the name: what is normal. */
  note?: string | null;
  /** Shows how the values have changed over time. */
  onGraph?: () => void;
  /** One for each column. */
  cells: { content: ReactNode; /** What it says, in words. */ text: string }[];
}

export interface ComparisonTableProps {
  /** Stands above the names. */
  corner: string;
  columns: string[];
  rows: ComparisonRow[];
}

const Graph = ({ isShown }: { isShown: boolean }) => (
  <View style={styles.chart}>
    {isShown && (
      <Ring size={CHART} color={STYLES.GREEN.SILVER_TREE}>
        <Icons.Chart width={18} height={18} />
      </Ring>
    )}
  </View>
);

/** A long name or value makes its whole row higher, on both sides of the line. */
const useRowHeights = () => {
  const [heights, setHeights] = useState<Record<number, number>>({});
  return {
    heightOf: (row: number) => ({ minHeight: Math.max(60, heights[row] ?? 0) }),
    measure: (row: number) => (event: { nativeEvent: { layout: { height: number } } }) => {
      const height = Math.ceil(event.nativeEvent.layout.height);
      setHeights((before) => ((before[row] ?? 0) >= height ? before : { ...before, [row]: height }));
    },
  };
};

/**
 * Results side by side. The names stay in sight while the values move sideways, and the dates while everything moves
 * up and down.
 */
export const ComparisonTable = ({ corner, columns, rows }: ComparisonTableProps) => {
  const [moved] = useState(() => new Animated.Value(0));
  const { heightOf, measure } = useRowHeights();
  const ground = (row: number) => ({ backgroundColor: row % 2 ? WHITE.WHITE : GRAY.BLACK_HAZE });

  return (
    <View style={styles.table}>
      <View style={[styles.line, styles.head]}>
        <View style={[styles.titles, styles.title, styles.cell]}>
          <Typography.Default title={corner} size={SIZE.S21} fontFamily={FAMILY.BOLD} customStyle={styles.name} />
        </View>
        <View style={styles.dates}>
          <Animated.View
            style={[styles.line, styles.wide, { transform: [{ translateX: Animated.multiply(moved, -1) }] }]}
          >
            {columns.map((date, at) => (
              <View key={at} style={[styles.cell, styles.column]}>
                <Typography.Default title={date} size={SIZE.S20} fontFamily={FAMILY.BOLD} textAlign="center" />
              </View>
            ))}
          </Animated.View>
        </View>
      </View>
      <ScrollView>
        <View style={styles.line}>
          <View style={styles.titles}>
            {rows.map(({ name, note, onGraph }, row) => (
              <Press key={row} onPress={onGraph} disabled={!onGraph} style={[styles.cell, ground(row), heightOf(row)]}>
                <View style={styles.title} onLayout={measure(row)}>
                  <Graph isShown={!!onGraph} />
                  <View style={styles.name}>
                    <Typography.Default title={name} size={SIZE.S20} />
                    {!!note && <Typography.Default title={note} size={SIZE.S17} color={GRAY.DIM_GRAY} />}
                  </View>
                </View>
              </Press>
            ))}
          </View>
          <Animated.ScrollView
            horizontal
            style={styles.values}
            contentContainerStyle={styles.content}
            scrollEventThrottle={16}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: moved } } }], {
              useNativeDriver: Platform.OS !== 'web',
            })}
          >
            <View style={styles.content}>
              {rows.map(({ name, cells }, row) => (
                <View key={row} style={[styles.line, ground(row)]}>
                  {cells.map(({ content, text }, at) => (
                    <View
                      key={at}
                      accessible
                      role={Platform.OS === 'web' ? 'img' : undefined}
                      aria-label={`${name}, ${columns[at]}: ${text}`}
                      style={[styles.cell, styles.column, heightOf(row)]}
                    >
                      <View style={styles.value} onLayout={measure(row)}>
                        {content}
                      </View>
                    </View>
                  ))}
                </View>
              ))}
            </View>
          </Animated.ScrollView>
        </View>
      </ScrollView>
    </View>
  );
};
