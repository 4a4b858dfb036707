import { type CaregiverForm, invitationOf, isComplete, typedCode } from './invitation';

test.each([
  ['ab12cd34', 'AB12CD34'],
  ['AB12-CD3', 'AB12CD3'],
  [' ab12 cd34\n', 'AB12CD34'],
  ['ฟAB๑๒CD345', 'AB12CD34'],
])('the code %j is taken as %p', (typed, code) => expect(typedCode(typed)).toBe(code));

const relation = { type: 'mother', name_en: 'Mother', relationOther: '' };
const form: CaregiverForm = {
  firstname: 'Mana',
  lastname: 'Rakrian',
  identity: 'cid',
  number: '1100500123451',
  relation,
};

test.each([
  ['all there', {}, true],
  ['a digit missing', { number: '110050012345' }, false],
  ['a passport', { identity: 'passport', number: 'AB1234' }, true],
  ['half a passport number', { identity: 'passport', number: 'AB123' }, false],
  ['no last name', { lastname: '' }, false],
  ['no relation', { relation: undefined }, false],
] as const)('an invitation with %s', (_, changes, expected) =>
  expect(isComplete({ ...form, ...changes })).toBe(expected),
);

test('an invitation names one document, and own words only where they were asked for', () => {
  const names = { giver_firstname: 'Mana', giver_lastname: 'Rakrian' };
  expect(invitationOf(form)).toEqual({ ...names, giver_cid: '1100500123451', giver_relation_type: 'mother' });
  const other = { type: 'other', relationOther: 'neighbour' };
  expect(invitationOf({ ...form, identity: 'passport', number: 'AB1234', relation: other })).toEqual({
    ...names,
    giver_passport: 'AB1234',
    giver_relation_type: 'other',
    giver_relation_other: 'neighbour',
  });
});
