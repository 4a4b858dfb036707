import { currencyFormat, formatNum, getIdYoutube } from './format';
import { regexEmail, regexPassport, regexPhone, regexPhoneToCall } from './patterns';

test.each([
  ['1,234.5', 2, '1,234.50'],
  [0, 2, '0.00'],
  [1500, undefined, '1,500'],
  [1234.5678, undefined, '1,234.568'],
  ['1,234,567.891', 2, '1,234,567.89'],
  [null, 2, undefined],
  ['', 2, undefined],
] as const)('writes the amount %p with %p decimals', (amount, digits, text) => {
  expect(currencyFormat(amount, digits)).toBe(text);
});

test('writes a number, and nothing for none', () => {
  expect([formatNum(12345), formatNum(0), formatNum()]).toEqual(['12,345', '0', '']);
});

test.each([
  ['https://www.youtube.com/watch?v=abcdefghijk&t=3', 'abcdefghijk'],
  ['https://m.youtube.com/watch?app=desktop&v=abcdefghijk', 'abcdefghijk'],
  ['https://youtu.be/abcdefghijk?si=x', 'abcdefghijk'],
  ['https://www.youtube.com/embed/abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/watch?v=short', null],
  ['https://example.com', null],
  [undefined, null],
])('finds the video of %p', (link, id) => {
  expect(getIdYoutube(link)).toBe(id);
});

test.each([
  [regexPhone, ['0812345678'], ['081234567', '08123456789', '6681234567']],
  [
    regexPhoneToCall,
    ['0812345678', '021234567', '+6581234567', '006581234567', '447700900123', '+3725012345'],
    ['', '081234567', '812345678', '08123456789', '02123456', '+65'],
  ],
  [regexPassport, ['AB1234', '1234567890123A'], ['1234567890123', 'AB123']],
  [regexEmail, ['a.b+c@mail.co.th', 'a@b.com', 'a@sorvana.hospital'], ['.a@b.com', '_a@b.com', 'a@b', 'a b@c.com']],
])('%p tells a right entry from a wrong one', (pattern, right, wrong) => {
  expect(right.filter((text) => pattern.test(text))).toEqual(right);
  expect(wrong.filter((text) => pattern.test(text))).toEqual([]);
});
