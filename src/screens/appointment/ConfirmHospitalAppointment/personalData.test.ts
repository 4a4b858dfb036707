import type { Language } from '@/constants/languages';
import type { Profile } from '@/services/types/core';
import { personalData } from './personalData';

test.each<[Language, Profile, string[]]>([
  [
    'th',
    { firstname: 'ณัฐพร', lastname: 'ศรีสุวรรณ', birth_date: '1984-03-09', gender: 'female', cid: '1100500123451' },
    ['ณัฐพร ศรีสุวรรณ', '09 มีนาคม 2527', 'common.gender.female', '1100500123451', '-', '-'],
  ],
  [
    'en',
    { lastname: 'Whitfield', birth_date: '1975-12-04', gender: 'male', passport: 'GB1', email: 'j@example.com' },
    ['Whitfield', '04 December 1975', 'common.gender.male', 'GB1', 'j@example.com', '-'],
  ],
  ['en', {}, ['-', '-', '-', '-', '-', '-']],
])('personal data in %s', (language, profile, values) => {
  expect(personalData(profile, language).map(({ value }) => value)).toEqual(values);
});
