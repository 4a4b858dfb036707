import { nounceOf } from './nounce';
import { hearServerTime, serverNow } from './serverTime';

const NOW = Date.parse('2026-03-05T10:00:00Z');

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each<[string, unknown, unknown, number]>([
  ['the phone is an hour late', 'Thu, 05 Mar 2026 11:00:00 GMT', undefined, 3_600_000],
  ['the phone is ten minutes ahead', 'Thu, 05 Mar 2026 09:50:00 GMT', undefined, -600_000],
  ['the answer has only been on its way', 'Thu, 05 Mar 2026 09:49:59 GMT', undefined, -600_000],
  ['the answer was kept on the way', 'Thu, 05 Mar 2026 09:00:00 GMT', '3600', 0],
  ['a server says nothing', undefined, undefined, 0],
  ['a server says nonsense', 'soon', undefined, 0],
])('%s', (_case, date, age, ahead) => {
  hearServerTime(date, age);
  expect(serverNow() - NOW).toBe(ahead);
  // A signature that the server takes for an old one would sign its owner out.
  expect(nounceOf('somsri', 'phone')).toBe(`somsri|phone|${(NOW + ahead) / 1000}`);
});
