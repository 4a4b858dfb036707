import { randomFrom } from '../../src/testing/random';

/** Chances that are the same for the same seed. */
export const chancesFrom = (seed: number) => {
  const next = randomFrom(seed);
  return {
    happens: (chance: number): boolean => next() < chance,
    one: <Value>(list: readonly Value[]): Value => list[Math.floor(next() * list.length)],
    /** Those that weigh more come more often. */
    weighed: <Value>(list: readonly Value[], weight: (value: Value) => number): Value | undefined => {
      const weights = list.map(weight);
      let at = next() * weights.reduce((sum, one) => sum + one, 0);
      return list.find((_, index) => (at -= weights[index]) <= 0) ?? list.at(-1);
    },
  };
};

export type Chances = ReturnType<typeof chancesFrom>;
