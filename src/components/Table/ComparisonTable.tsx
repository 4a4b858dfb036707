import { type ReactNode, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Ring } from '@/components/icons/Ring';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { within } from '../Graph/layout';
import { Icons } from '../icons';
import { Typography } from '../Typography';
import { wordWidth } from '../Typography/wordWidth';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const CHART = 28;
const GAP = 6;
const SIDE = 8;
const BESIDE_NAME = CHART + GAP + 2 * SIDE + 1;
/** The names leave room for more than one column of values. */
const TITLES = { least: Math.max(156, Math.round(WIDTH * 0.42)), most: Math.max(164, Math.round(WIDTH * 0.5)) };
/** Not a whole number of the narrowest fits: the cut one shows that there is more at the side. */
const COLUMN = { least: 96, most: Math.round(WIDTH * 0.45) };
/** What stands round a value. */
const BESIDE_VALUE = 32;

const styles = StyleSheet.create({
  table: { flex: 1 },
  line: { flexDirection: 'row' },
  head: { borderBottomWidth: 1, borderBottomColor: GRAY.GAINSBORO, backgroundColor: WHITE.ALICE_BLUE },
  dates: { flex: 1, overflow: 'hidden' },
  titles: { borderRightWidth: 1, borderRightColor: GRAY.GAINSBORO },
  values: { flex: 1 },
  cell: { minHeight: 60, justifyContent: 'center' },
  /** Few columns share the whole width. Phones heed no `flexBasis` in a list that moves sideways. */
  column: { flexGrow: 1, flexShrink: 0, alignItems: 'center' },
  wide: { minWidth: '100%' },
  content: { flexGrow: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: GAP, paddingVertical: 8, paddingHorizontal: SIDE },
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
  cells: {
    content: ReactNode;
    /** The value alone. */ text: string;
    /** What it says besides, in words. */ about?: string;
  }[];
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

/** Wide enough for the longest word of each, as far as the window allows. */
const widthsOf = (rows: ComparisonRow[]) => {
  const names = rows.map(({ name }) => wordWidth(name, SIZE.S20) + BESIDE_NAME);
  const values = rows.flatMap(({ cells }) => cells.map(({ text }) => wordWidth(text, SIZE.S21) + BESIDE_VALUE));
  return {
    titles: within(Math.ceil(Math.max(0, ...names)), TITLES.least, TITLES.most),
    column: within(Math.ceil(Math.max(0, ...values)), COLUMN.least, COLUMN.most),
  };
};

/** Where a word needs more than all the room that there is, the whole name stands smaller. */
const nameSize = (name: string, titles: number) =>
  SIZE.S20 * Math.min(1, (titles - BESIDE_NAME) / wordWidth(name, SIZE.S20));

/**
 * Results side by side. The names stay in sight while the values move sideways, and the dates while everything moves
 * up and down.
 */
export const ComparisonTable = ({ corner, columns, rows }: ComparisonTableProps) => {
  const [moved] = useState(() => new Animated.Value(0));
  const { heightOf, measure } = useRowHeights();
  const widths = widthsOf(rows);
  const column = [styles.column, { width: widths.column }];
  const titles = [styles.titles, { width: widths.titles }];
  const ground = (row: number) => ({ backgroundColor: row % 2 ? WHITE.WHITE : GRAY.BLACK_HAZE });

  return (
    <View style={styles.table}>
      <View style={[styles.line, styles.head]}>
        <View style={[titles, styles.title, styles.cell]}>
          <Typography.Default title={corner} size={SIZE.S21} fontFamily={FAMILY.BOLD} customStyle={styles.name} />
        </View>
        <View style={styles.dates}>
          <Animated.View
            style={[styles.line, styles.wide, { transform: [{ translateX: Animated.multiply(moved, -1) }] }]}
          >
            {columns.map((date, at) => (
              <View key={at} style={[styles.cell, column]}>
                <Typography.Default title={date} size={SIZE.S20} fontFamily={FAMILY.BOLD} textAlign="center" />
              </View>
            ))}
          </Animated.View>
        </View>
      </View>
      <ScrollView>
        <View style={styles.line}>
          <View style={titles}>
            {rows.map(({ name, note, onGraph }, row) => (
              <Press key={row} onPress={onGraph} disabled={!onGraph} style={[styles.cell, ground(row), heightOf(row)]}>
                <View style={styles.title} onLayout={measure(row)}>
                  <Graph isShown={!!onGraph} />
                  <View style={styles.name}>
                    <Typography.Default title={name} size={nameSize(name, widths.titles)} />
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
                  {cells.map(({ content, text, about }, at) => (
                    <View
                      key={at}
                      accessible
                      role={Platform.OS === 'web' ? 'img' : undefined}
                      aria-label={`${name}, ${columns[at]}: ${[text, about].filter(Boolean).join(', ')}`}
                      style={[styles.cell, column, heightOf(row)]}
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
