import { STYLES } from '@/constants/styles';

const { GRAY, GREEN, ORANGE, QAR, RED, YELLOW } = STYLES;

const AMBER = '#A55A00';
const GOLD = '#8A6100';
const CRIMSON = '#D0250A';
const TEAL = '#007A72';
const LEAF = '#007D0C';

/**
 * Colours that are made for fills, frames and icons, and too pale for words: each has a twin of its own hue that
 * can be read on white and on the light grounds (a contrast of 4.5 and more).
 */
const TWINS = new Map<unknown, string>([
  [ORANGE.YELLOW, AMBER],
  [ORANGE.CARROT, AMBER],
  [YELLOW.SUPERNOVA, GOLD],
  [YELLOW.GRANDIS, GOLD],
  [YELLOW.SIMILAR, GOLD],
  [QAR.YELLOW, GOLD],
  [ORANGE.CRUSTA, '#BB4209'],
  [ORANGE.BITTERSWEET, CRIMSON],
  [RED.ORANGE, CRIMSON],
  [GREEN.PERSIAN, TEAL],
  [GREEN.BERMUDA, TEAL],
  [GREEN.CYLINDRICAL_GREEN, TEAL],
  [GREEN.SILVER_TREE, '#2A784B'],
  [GREEN.ISLAMIC_GREEN, LEAF],
  [GREEN.HEDGE_GARDEN, LEAF],
  [QAR.STEELBLUE, '#35708D'],
  [GRAY.GRAY_LAMBO, '#4F6E80'],
  ...[
    GRAY.GARY60,
    GRAY.GRAY65,
    GRAY.SILVER,
    GRAY.PINK_SWAN,
    GRAY.VERY_LIGHT,
    GRAY.SPINDLE,
    GRAY.IRON,
    GRAY.LINK_WATER,
    GRAY.GAINSBORO_PASTEL,
  ].map((pale): [string, string] => [pale, GRAY.DIM_GRAY]),
]);

export const textColor = <Color>(color: Color): Color | string => TWINS.get(color) ?? color;
