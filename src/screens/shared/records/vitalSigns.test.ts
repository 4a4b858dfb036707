/*
 * Checks which vital signs of a check-up come out, in what order and with what value text, and
 * which rows the comparison gets from the same small metadata list.
 */
import { nameVitalSigns, vitalRows } from './vitalSigns';

const entry = (key: string, name_th: string, name_en: string) => ({ key, name_th, name_en });
const metadata = [
  entry('hn', 'เอชเอ็น', 'HN'),
  entry('weight', 'น้ำหนัก', 'Weight'),
  entry('bp', 'ความดันโลหิต', 'Blood pressure'),
  entry('bloodgrouptype', 'กรุ๊ปเลือด', 'BloodGroup'),
];

const named = (record: Record<string, unknown>) =>
  nameVitalSigns(record, metadata, 'en').map(({ name, value }) => `${name} ${value}`);

// In the third case dbp stands before weight, so the pressure comes first; a weight of 0 counts as
// not measured and gives a dash.
test.each([
  [{ weight: 61.4, sbp: '118', dbp: 76 }, ['Weight 61.4', 'Blood pressure 118/76']],
  [{ sbp: '118' }, ['Blood pressure 118/-']],
  [{ dbp: '76', weight: 0 }, ['Blood pressure -/76', 'Weight -']],
  [{ summary_memo: 'fine', hn: '1-23', vn: '4', clinic: {}, unheard_of: 7 }, []],
])('the vital signs of %j are %j', (record, shown) => expect(named(record)).toEqual(shown));

test('nothing shows that the hospital does not name', () => {
  expect(nameVitalSigns({ weight: 60, sbp: 118, dbp: 76, hn: '1-23' }, undefined, 'en')).toEqual([]);
  expect(nameVitalSigns(undefined, metadata)).toEqual([]);
  expect(vitalRows(undefined, 'en')).toEqual([]);
});

// The entry hn falls out, and bp comes back under the key sbp/dbp, by which its unit mmHg is
// found.
test('the comparison has a row for each configured vital sign, found by its key wherever it stands', () => {
  expect(vitalRows(metadata, 'th').map(({ key, name, unit, hasGraph }) => [key, name, unit, hasGraph])).toEqual([
    ['weight', 'น้ำหนัก', 'kg', true],
    ['sbp/dbp', 'ความดันโลหิต', 'mmHg', true],
    ['bloodgrouptype', 'กรุ๊ปเลือด', '', false],
  ]);
});
