/*
 * Checks the part that middleOf cuts out, by numbers.
 */
import { middleOf } from './crop';

const SQUARE = { width: 512, height: 512 };

// In the tall picture 401 - 300 leaves 101 rows, and half of that is rounded down to 50. The small
// one is never enlarged here.
test.each([
  ['a wide picture', { width: 1000, height: 600 }, SQUARE, { originX: 200, originY: 0, width: 600, height: 600 }],
  ['a tall picture', { width: 300, height: 401 }, SQUARE, { originX: 0, originY: 50, width: 300, height: 300 }],
  [
    'a small one',
    { width: 3, height: 4 },
    { width: 300, height: 400 },
    { originX: 0, originY: 0, width: 3, height: 4 },
  ],
])('the middle of %s', (_, picture, wanted, expected) => {
  expect(middleOf(picture, wanted)).toEqual(expected);
});
