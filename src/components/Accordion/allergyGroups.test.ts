/*
 * Checks how an allergy record becomes groups of entries: which groups appear and in what order,
 * which language each text is taken from, and what happens to entries without text.
 */
import { allergyGroups } from './allergyGroups';

/**
 * Thai comes first, English second; an omitted one is undefined, which the cases below set beside
 * an empty string.
 */
const both = (th?: string, en?: string) => ({ th, en });

test('shows the groups that have entries, in their fixed order', () => {
  // The record names the side effects first, so the expected order can't come from the record
  // itself.
  const record = { side_effects_info: [{ title: both('ไอ') }], allergies_info: [{ title: both('กุ้ง') }] };
  expect(allergyGroups(record, 'th').map(({ key }) => key)).toEqual(['allergies_info', 'side_effects_info']);
  expect(allergyGroups({ allergies_info: [], side_effects_info: null }, 'th')).toEqual([]);
  expect(allergyGroups(undefined, 'th')).toEqual([]);
});

// Title and detail choose their language separately, so one entry may mix the two.
test.each([
  ['the language of the app', 'en', { title: both('กุ้ง', 'Shrimp'), remark: both('ผื่น', 'Rash') }, 'Shrimp', 'Rash'],
  ['Thai for a text that has no English', 'en', { title: both('กุ้ง'), detail: both('', 'Rash') }, 'กุ้ง', 'Rash'],
  ['English when that is all there is', 'th', { title: both(undefined, 'Shrimp') }, 'Shrimp', ''],
  ['English when the Thai texts are empty', 'th', { title: both('', 'Shrimp'), detail: both('') }, 'Shrimp', ''],
  ['the English name above a Thai reaction', 'th', { title: both('', 'Shrimp'), detail: both('ผื่น') }, 'Shrimp', 'ผื่น'],
  ['a reaction that has no English', 'en', { title: both('กุ้ง', 'Shrimp'), detail: both('ผื่น', '') }, 'Shrimp', 'ผื่น'],
] as const)('an entry shows %s', (_case, language, entry, title, detail) => {
  const [group] = allergyGroups({ allergies_info: [entry] }, language);
  expect(group?.entries).toEqual([{ id: 'allergies_info-0', title, detail }]);
});

test('an entry without any text is left out', () => {
  // The id keeps the position in the record: the empty entry was 0, so the one left is 1, not 0.
  const [group] = allergyGroups({ allergies_info: [{}, { title: both('ก') }] }, 'th');
  expect(group?.entries.map(({ id }) => id)).toEqual(['allergies_info-1']);
});
