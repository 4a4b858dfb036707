import { isJudged, isRefusal } from './isRefusal';
import type { ErrorBody } from './types/core';

const WORD = { success: false, error_code: 'PIN_INVALID' };
const PAGE = '<html>Forbidden</html>' as ErrorBody;

test.each([
  [401, WORD, true, true],
  [404, WORD, true, true],
  [400, undefined, true, true],
  [429, WORD, true, false],
  [408, WORD, false, false],
  [503, WORD, false, false],
  [undefined, WORD, true, true],
  [undefined, undefined, false, false],
  // Of whatever stands before the back end.
  [401, PAGE, false, false],
  [403, { message: 'Forbidden' } as ErrorBody, false, false],
  [404, undefined, false, false],
])('an answer of %s with %j refuses: %s, and has looked at what was sent: %s', (status, data, refuses, judges) => {
  const reply = { success: false, status, data } as const;
  expect([isRefusal(reply), isJudged(reply)]).toEqual([refuses, judges]);
});
