import { listFalse } from '@/screens/shared/records/listFalse';
import { packageService } from '@/services/packageService';
import type { VaccineRecord } from '@/services/types/health';
import { VaccinesService } from '@/services/VaccinesService';
import { doseOf, filterGroupByHealthName, timelineOf } from './history';
import { loadVaccines } from './loadVaccines';
import { riskQuery, toggleCheck, unanswered } from './riskConditions';
import { childMonths, suggestionGroups } from './suggestions';
import { fieldsOf } from './useAddVaccines';

const NONE = 7;

test('"none of these" and the conditions exclude each other', () => {
  const press = (...ids: number[]) =>
    ids
      .reduce(toggleCheck, unanswered)
      .filter(({ check }) => check)
      .map(({ id }) => id);
  expect(press()).toEqual([]);
  expect(press(0, 3, 5)).toEqual([0, 3, 5]);
  expect(press(0, 3, NONE)).toEqual([NONE]);
  expect(press(NONE, 3)).toEqual([3]);
  expect(press(NONE, NONE)).toEqual([]);
});

test('the conditions go out under their names, and always ask for fresh suggestions', () => {
  const asked = riskQuery([0, 5].reduce(toggleCheck, unanswered));
  expect(asked).toMatchObject({ pregnant: true, diabetes: true, esrd: false, force: true });
  expect(Object.entries(riskQuery(listFalse)).filter(([, value]) => value)).toEqual([['force', true]]);
});

test('suggestions stand by day, the earliest first, and by name whatever its case', () => {
  const due = (start_date: string, short_name: string) => ({ start_date, short_name });
  const suggestions = [due('2026-02-01', 'Zoster'), due('2025-01-01', 'hpv'), due('2025-01-01', 'Flu')];
  expect(suggestionGroups({ age: 54, suggestions }).groups).toMatchObject([
    { date: '2025-01-01', age: 54, list: [{ short_name: 'Flu' }, { short_name: 'hpv' }] },
    { date: '2026-02-01', list: [{ short_name: 'Zoster' }] },
  ]);
  expect(
    suggestionGroups({ age: 54, suggestions }, '1970-01-15').groups.map((group) => 'age' in group && group.age),
  ).toEqual([54, 56]);
  // Somebody of twelve gets the schedule, under the names of its ages.
  const young = suggestionGroups({ age: 12, suggestions });
  expect(young.patientType).toBe('child');
  expect(young.groups[0]).toMatchObject({ name_en: '7 Years' });
});

test('a child is told by its own record, not by that of whoever looks after it', () => {
  const patients = [{ id: '9', patient_type: 'child', patient_age_year: 2, patient_age_month: 3 }];
  expect(childMonths(null, patients, 9)).toBe(27);
  expect(childMonths({ id: 1 }, patients, 9)).toBeUndefined();
  expect(childMonths({ id: 1, patientType: { type: 'child', year: 1, month: 1 } }, [], 9)).toBe(13);
  expect(childMonths({ id: 1, patientType: { type: 'child', day: 5 } }, [], 9)).toBe(0);
});

describe('the load', () => {
  const failure = { success: false as const };
  const suggest = jest.spyOn(VaccinesService, 'GET_VACCINES_SUGGESTION');
  const history = jest.spyOn(VaccinesService, 'GET_VACCINES_HISTORY');
  const bought = jest.spyOn(VaccinesService, 'GET_BUY_VACCINE').mockResolvedValue({ success: true, data: [] });
  jest.spyOn(VaccinesService, 'GET_VACCINE_BY_STOCK_CODE').mockResolvedValue(failure);
  jest.spyOn(packageService, 'GET_LIST_PACKAGES').mockResolvedValue(failure);

  test.each([
    [
      'with its key',
      { success: true as const, data: { vaccine_suggestion_key: 'k' } },
      { vaccine_suggestion_key: 'k' },
    ],
    ['even without suggestions', failure, {}],
  ])('brings the history %s', async (_, reply, key) => {
    const had = { success: true as const, data: [{ history_id: 1 }] };
    suggest.mockResolvedValue(reply);
    history.mockResolvedValue(had);
    const { data } = await loadVaccines({ patientId: 5, memberId: 8, listQuiz: [] });
    expect(suggest).toHaveBeenLastCalledWith(5, { force: true, member_id: 8 });
    expect(history).toHaveBeenLastCalledWith(5, { ...key, member_id: 8 });
    expect(bought).toHaveBeenLastCalledWith(5, { force: true, ...key, member_id: 8 });
    expect(data).toMatchObject({ suggestions: reply, history: had });
  });
});

describe('the history', () => {
  const had = (used_date: string | undefined, more: VaccineRecord = {}): VaccineRecord => ({ used_date, ...more });

  test('tells of this year and the five before, the newest first, and hides nothing that has no date', () => {
    const records = ['2020-05-01', '2025-01-01', undefined, '2019-12-31', '2025-06-01'].map((date) => had(date));
    expect(
      timelineOf(records, 2025).map(({ year, lists }) => [year, ...lists.map(({ used_date }) => used_date)]),
    ).toEqual([
      [2025, '2025-06-01', '2025-01-01'],
      [2020, '2020-05-01'],
      [undefined, undefined],
    ]);
  });

  test('numbers the doses of one vaccine from the first; what is given once stands alone', () => {
    const hepatitis = { vitaro_en: 'Hepatitis B', max_dose: 3 };
    const flu = { vitaro_en: 'Influenza', max_dose: 1 };
    const records = [
      had('2012-02-01', hepatitis),
      had('2012-01-01', hepatitis),
      had('2024-01-01', flu),
      had('2024-01-01', flu),
      had('2025-01-01', flu),
      had('2011-01-01', { name_th: 'ไทฟอยด์' }),
    ];
    expect(filterGroupByHealthName(records).map(({ list }) => list.map(({ used_date }) => used_date))).toEqual([
      ['2025-01-01'],
      ['2024-01-01'],
      ['2012-01-01', '2012-02-01'],
      ['2011-01-01'],
    ]);
  });

  test.each<[VaccineRecord, unknown]>([
    [{ source: 'his', dose_no: 2, max_dose: 3 }, 2],
    [{ source: 'his', max_dose: 1 }, 1],
    // Nobody knows which of the three it was.
    [{ source: 'his', max_dose: 3 }, undefined],
    [{ source: 'vitaro', dose_count: 0 }, undefined],
    [{ source: 'vitaro', dose_count: 4 }, 4],
  ])('%j was dose %s', (record, dose) => expect(doseOf(record)).toBe(dose));
});

test('a record of one’s own sends what is filled in; an unchanged vaccine goes without an id', () => {
  const form = { nameHospital: 'A', nameVaccine: { name_en: 'Flu' }, vaccineSequence: '', note: '' };
  const dateVaccine = new Date(2025, 0, 5, 12);
  expect(fieldsOf({ ...form, dateVaccine })).toEqual({ hospital_name: 'A', make_date: '2025-01-05' });
  expect(fieldsOf({ ...form, nameVaccine: { id: 3 }, vaccineSequence: '2', note: 'x' })).toEqual({
    hospital_name: 'A',
    vaccine_group_id: 3,
    dose_no: 2,
    note: 'x',
  });
  // A wrong dose and a wrong note can be taken out again.
  expect(fieldsOf({ ...form, dateVaccine }, { dose_count: 3, note: 'y' })).toMatchObject({ dose_no: null, note: null });
});
