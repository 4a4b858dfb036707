import { STYLES } from '@/constants/styles';
import { handleColorResult, normalRange, testName } from './labValue';

test.each([
  [null, STYLES.BLACK],
  [true, STYLES.GREEN.SILVER_TREE],
  [false, STYLES.ORANGE.BITTERSWEET],
  [undefined, STYLES.ORANGE.BITTERSWEET],
])('a verdict of %p has the colour %s', (pass, color) => expect(handleColorResult(pass)).toBe(color));

test.each([
  ['70 - 99', '70-99'],
  ['<  200', '< 200'],
  ['Negative', 'Negative'],
  ['4.5 - 11.0 10^3/uL', '4.5-11.0 10^3/uL'],
  ['', '-'],
  [null, '-'],
])('the normal range %p shows as %s', (text, shown) => expect(normalRange(text)).toBe(shown));

test('a test name starts with its one capital', () => expect(testName('URIC ACID')).toBe('Uric acid'));
