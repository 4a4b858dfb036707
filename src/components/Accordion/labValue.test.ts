/*
 * Checks the helpers that turn raw laboratory fields into a verdict, a visibility flag and
 * readable texts, with the mixed forms in which the values arrive.
 */
import { isShown, normalRange, testName, verdictOf } from './labValue';

// An unknown flag such as "H" gives undefined rather than false, so it isn't shown as a bad
// result.
test.each([
  ['5.4', true, true],
  [0, false, false],
  ['5.4', null, undefined],
  ['5.4', undefined, undefined],
  ['5.4', 1, true],
  ['5.4', 0, false],
  ['5.4', '0', false],
  ['5.4', 'H', undefined],
  // Still to come: there is nothing to judge.
  ['', false, undefined],
  [null, undefined, undefined],
])('the result %j with the verdict %j is within the normal range: %j', (result, pass, verdict) =>
  expect(verdictOf(result, pass)).toBe(verdict),
);

// A missing flag hides the value here, whereas a missing verdict stays undefined.
test('a value shows where the hospital says so, in whatever way', () => {
  expect([true, 1, '1', false, 0, undefined].map((is_active) => isShown({ is_active }))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
});

// Only a hyphen with a blank on both sides closes up; the blank before the unit stays.
test.each([
  ['70 - 99', '70-99'],
  ['<  200', '< 200'],
  ['Negative', 'Negative'],
  ['4.5 - 11.0 10^3/uL', '4.5-11.0 10^3/uL'],
  ['', '-'],
  [null, '-'],
])('the normal range %p shows as %s', (text, shown) => expect(normalRange(text)).toBe(shown));

test('a test name starts with its one capital', () => expect(testName('URIC ACID')).toBe('Uric acid'));
