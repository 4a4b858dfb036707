import { plainText } from './plainText';

test.each([
  ['Heart &amp; Vessel Clinic', 'Heart & Vessel Clinic'],
  ['Children&#039;s &quot;Sunday&quot; clinic', 'Children\'s "Sunday" clinic'],
  ['&amp;lt; 40', '&lt; 40'],
  ['R&D; M&M', 'R&D; M&M'],
])('%s reads %s', (sent, shown) => expect(plainText(sent)).toBe(shown));
