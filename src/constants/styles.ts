import { Dimensions, Platform, StatusBar } from 'react-native';

const window = Dimensions.get('window');

/** Between what a screen shows and its sides. */
export const EDGE = 20;

/** In a wide browser window the app stays as wide as a large phone. */
const WIDEST_PHONE = 430;

/** A phone may lie on its side when the app starts, but the app stands upright. */
const DIMENSIONS_WIDTH = Math.min(window.width, Platform.OS === 'web' ? WIDEST_PHONE : window.height);
const DIMENSIONS_HEIGHT = Platform.OS === 'web' ? window.height : Math.max(window.width, window.height);
/**
 * How wide each of so many tiles in a row is. A whole number: a thousandth of a point too much, and on a phone the last
 * one stands on the next line.
 */
export const tileWidth = (count: number, gap: number) =>
  Math.floor((DIMENSIONS_WIDTH - 2 * EDGE - (count - 1) * gap) / count);

const STATUSBAR_HEIGHT = Platform.OS === 'ios' ? 30 : (StatusBar.currentHeight ?? 0);

/**
 * The nominal sizes were chosen for a type face with small glyphs. The one that ships draws larger, so the whole
 * scale shrinks here, once. It does so in steps that the eye tells apart: up to which nominal size, drawn how large.
 */
const TYPE_STEPS = [
  [13, 12],
  [17, 13],
  [21, 16],
  [23, 17],
  [25, 19],
  [27, 20.5],
  [30, 22],
] as const;
const TYPE_SCALE = 0.78;

const fontSize = (nominal: number) =>
  TYPE_STEPS.find(([upTo]) => nominal <= upTo)?.[1] ?? Math.round(nominal * TYPE_SCALE * 2) / 2;

type SizeName = `S${number}`;
const SIZE = Object.fromEntries(Array.from({ length: 31 }, (_, i) => [`S${i + 10}`, fontSize(i + 10)])) as Record<
  SizeName,
  number
>;

const ios = Platform.OS === 'ios';

export const STYLES = {
  DIMENSIONS_WIDTH,
  /** As the first small phones: long words need less type or more lines. */
  IS_NARROW: DIMENSIONS_WIDTH < 360,
  DIMENSIONS_HEIGHT,
  STATUSBAR_HEIGHT,
  WHITE: {
    WHITE: '#FFFFFF',
    OLD_LACE: '#FFF6E5',
    GHOST: '#F8F8F8',
    AZURE: '#FAFFFF',
    SMOKE: '#F1F1F1',
    ALICE_BLUE: '#E6F4FF',
    ALICE_BLUE_2: '#F4F5F6',
    LIGHT_CYAN: '#E2F5F4',
  },
  GRAY: {
    GARY60: '#999999',
    GARY48: '#484848',
    DIM_GRAY: '#717171',
    GRAY20: '#333333',
    GRAY95: '#F2F2F2',
    BLACK_HAZE: '#F6F7F7',
    SPINDLE: '#BCCBD4',
    IRON: '#C4CBCC',
    LINK_WATER: '#C5C9D3',
    SILVER: '#BCBCBC',
    GAINSBORO: '#DFDFDF',
    GAINSBORO_PASTEL: '#DADADA',
    VERY_LIGHT: '#C9C9C9',
    MATTERHORN: '#555555',
    ECLIPSE: '#3C3C3C',
    DARK_SHADE: '#3F3F3F',
    PINK_SWAN: '#B6B6B6',
    GRAY65: '#A6A6A6',
    GRAYE5: '#E5E5E5',
    GRAY_LAMBO: '#829FB0',
    SHADOW_BACK: '#00000050',
  },
  BLACK: '#000000',
  YELLOW: { SUPERNOVA: '#FDBD41', GRANDIS: '#FFC66C', SIMILAR: '#F4C250' },
  ORANGE: {
    YELLOW: '#FFA840',
    CARROT: '#F6931D',
    CRUSTA: '#F37E48',
    BITTERSWEET: '#F87865',
    BITTERSWEET2: '#F8786533',
  },
  RED: { ORANGE: '#FE4428', DELETE: '#F87865', ROSE_WHITE: '#FDEEE7' },
  GREEN: {
    ALICE_BLUE: '#F7FAFC',
    GLACIER_BAY: '#E2F3F2',
    WHITE_ICE: '#D4F0E1',
    BERMUDA: '#80C9C4',
    CYLINDRICAL_GREEN: '#61C1BA',
    PERSIAN: '#00A59B',
    PERSIAN_2: '#00A59B33',
    SILVER_TREE: '#71CC98',
    ISLAMIC_GREEN: '#00B900',
    HEDGE_GARDEN: '#00A910',
    LAVENDER: '#EFFCEF',
  },
  BLUE: { JAGGED_ICE: '#C0E6E3', CERULEAN: '#0265AA' },
  QAR: { YELLOW: '#FCCA41', STEELBLUE: '#3C7FA0' },
  FAMILY: {
    ULTRALIGHT: ios ? 'DBOzoneX-UltraLight' : 'DBOzoneX-Light',
    ULTRALIGHT_IT: 'DBOzoneX-UltraLightItalic',
    LIGHT: ios ? 'DBOzoneX-Light' : 'DBOzoneX',
    LIGHT_IT: 'DBOzoneX-LightItalic',
    REGULAR: 'DBOzoneX',
    REGULAR_IT: 'DBOzoneX-Italic',
    MEDIUM: ios ? 'DBOzoneX-Medium' : 'DBOzoneX-Bold',
    MEDIUM_IT: 'DBOzoneX-MediumItalic',
    BOLD: 'DBOzoneX-Bold',
    BOLD_IT: 'DBOzoneX-BoldItalic',
  },
  WIGHT: { W100: 100, W200: 200, W300: 300, W400: 400, W500: 500, W600: 600, W700: 700, W800: 800, W900: 900 },
  SIZE,
  SHADOW_ICON: {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    elevation: 4,
  },
  SHADOW_HEADER: {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.05,
    shadowRadius: 2.62,
  },
} as const;
