import { textOf } from './textOf';

test.each([
  ['Penicillin', 'Penicillin'],
  [' ', 'เพนิซิลลิน'],
  ['-', 'เพนิซิลลิน'],
  [null, 'เพนิซิลลิน'],
])('an English reader finds %j as %j', (title_en, shown) =>
  expect(textOf({ title_th: 'เพนิซิลลิน', title_en }, 'title', 'en')).toBe(shown),
);

test('a dash stays where no language has more', () =>
  expect(textOf({ title_th: '', title_en: '-' }, 'title', 'th')).toBe('-'));
