import type { Profile } from '@/services/types/core';
import { summaryOf } from './ConfirmUserHospital';

test.each<[Profile, 'th' | 'en', string[]]>([
  [{}, 'th', ['-', '-', '-', '-', '-', '-']],
  [{ lastname: 'Rakrian', gender: 'female' }, 'en', ['- Rakrian', '-', 'หญิง', '-', '-', '-']],
  [
    { firstname: 'มานะ', lastname: 'รักเรียน', birth_date: '1997-10-08' },
    'th',
    ['มานะ รักเรียน', '08 ตุลาคม 2540', '-', '-', '-', '-'],
  ],
  [
    { firstname: 'Mana', birth_date: '1997-10-08', gender: 'male' },
    'en',
    ['Mana', '08 October 1997', 'ชาย', '-', '-', '-'],
  ],
])('%j in %s', (profile, language, values) => {
  expect(summaryOf(profile, language).map(([, value]) => value)).toEqual(values);
});
