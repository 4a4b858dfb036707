import { DIGIT_WIDTH, EDGE, LABEL_WIDTH, PLOT_HEIGHT, TOP, VALUES_WIDTH } from './sizes';

export interface Point {
  x: string | number;
  y: number;
}

export const within = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));

const ROUND = [1, 2, 5, 10];
const TICKS = 5;

/** Round numbers around the values, from the lowest up, for an axis that a person can read. */
export const ticksOf = (values: number[]): string[] => {
  const known = values.filter(Number.isFinite);
  const low = known.length ? Math.min(...known) : 0;
  const high = known.length ? Math.max(...known) : TICKS;
  const wanted = (high - low || Math.abs(high) || 1) / TICKS;
  const power = 10 ** Math.floor(Math.log10(wanted));
  const step = power * (ROUND.find((size) => size * power >= wanted) ?? 10);
  const first = Math.floor(low / step);
  const last = Math.max(first + 1, Math.ceil(high / step));
  const digits = Math.max(0, -Math.floor(Math.log10(step)));
  return Array.from({ length: last - first + 1 }, (_, i) => ((first + i) * step).toFixed(digits));
};

/** Where everything stands in a chart of this width. */
export const layoutOf = (width: number, series: Point[][]) => {
  const points = series.flat();
  // Every x once, in the order in which the series name them.
  const categories = [...new Set(points.map(({ x }) => x))];
  const ticks = ticksOf(points.map(({ y }) => y));
  const [lowest, highest] = [Number(ticks[0]), Number(ticks.at(-1))];
  const valuesWidth = Math.max(VALUES_WIDTH, 4 + DIGIT_WIDTH * Math.max(...ticks.map(({ length }) => length)));
  const plotWidth = Math.max(0, width - valuesWidth);
  const spacing = Math.max(1, plotWidth - 2 * EDGE) / Math.max(1, categories.length - 1);
  const labelEvery = Math.ceil(LABEL_WIDTH / spacing);
  return {
    categories,
    ticks,
    valuesWidth,
    plotWidth,
    spacing,
    left: (category: number) => EDGE + category * spacing,
    top: (value: number) => TOP + PLOT_HEIGHT * (1 - (value - lowest) / (highest - lowest)),
    nearest: (left: number) => within(Math.round((left - EDGE) / spacing), 0, categories.length - 1),
    /** The chosen category always keeps its label; the others give way to it and to one another. */
    isLabelled: (category: number, selected: number) =>
      category === selected || (category % labelEvery === 0 && Math.abs(category - selected) >= labelEvery),
  };
};
