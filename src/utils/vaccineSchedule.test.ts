/*
 * Checks which child schedule an age selects, how server details and built-in names end up in an
 * entry, and when the incoming groups are handed back. The tests share one fixture, whose first
 * group describes Influenza alone.
 */
import { filterVaccineChild1, filterVaccineChild4, filterVaccineChildViaAge } from './vaccineSchedule';

const groups = [{ list: [{ short_name: 'Influenza', vaccine_detail: { name_en: 'Flu shot' } }] }, { list: [] }];

test.each([
  [-1, 'Baby'],
  [0, 'Baby'],
  [0.9, 'Baby'],
  [1, '6 Months'],
  [1.5, '12 Months'],
  [6.9, '12 Months'],
  [7, '7 Years'],
  [15, '7 Years'],
])('at the age of %p the schedule begins with "%s"', (age, first) => {
  expect(filterVaccineChildViaAge(groups, age)[0]).toMatchObject({ name_en: first });
});

// toBe demands the very same array, not an equal copy. 16 is the first whole age past the limit of
// 15.
test('leaves the suggestions of a grown person alone', () => {
  expect(filterVaccineChildViaAge(groups, 16)).toBe(groups);
  expect(filterVaccineChildViaAge(groups, undefined)).toBe(groups);
  expect(filterVaccineChildViaAge([], 3)).toEqual([]);
});

test('takes the details from the server, and names of its own where the server has none', () => {
  const [influenza] = filterVaccineChildViaAge(groups, 7)[0].list ?? [];
  expect(influenza.vaccine_detail).toEqual({ short_name: 'Influenza', name_en: 'Flu shot' });
  expect(filterVaccineChild1()[0].list[0].vaccine_detail).toEqual({
    short_name: 'BCG',
    name_th: 'วัคซีนป้องกันโรควัณโรค',
    name_en: 'Bacillus Calmette-Guerin vaccine',
  });
});

// Index 5 is the band of 11 to 12 years. The spelling with spaces must still reach the entry that
// the table stores without them.
test('knows the spellings of the vaccine at 11 years', () => {
  const bands = filterVaccineChild4([{ short_name: 'Tdap / TdaP', vaccine_detail: { name_en: 'Booster' } }]);
  expect(bands[5].list[0].vaccine_detail.name_en).toBe('Booster');
});
