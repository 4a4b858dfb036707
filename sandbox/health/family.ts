import type { Giver, Member, RelationType } from '@/services/types/family';
import { consentOf } from './consents';
import { hospitalOf } from '../data/hospitals';
import { found, ok, Refusal, type Routes } from '../routes';
import { ageOf } from '../time';
import { kept, personNamed, type Person, type World } from '../world';

const relations: RelationType[] = [
  { type: 'father', name_th: 'บิดา', name_en: 'Father' },
  { type: 'mother', name_th: 'มารดา', name_en: 'Mother' },
  { type: 'child', name_th: 'บุตร', name_en: 'Child' },
  { type: 'spouse', name_th: 'คู่สมรส', name_en: 'Spouse' },
  { type: 'other', name_th: 'อื่นๆ', name_en: 'Other' },
];

/** The people whom somebody looks after, by that person's id. */
const members = kept((world: World) => {
  const lists = new Map<Person['uuid'], Member[]>();
  const son = world.records.find(({ id }) => id === 9032)!;
  const age = ageOf(son.birth_date);
  lists.set(personNamed(world, 'parent').uuid, [
    {
      id: 501,
      member_user: {
        profile: { firstname: son.firstname, lastname: son.lastname, gender: 'male', birth_date: son.birth_date },
      },
      relation: relations[2],
      patient: {
        id: son.id,
        hn: son.hn,
        account: hospitalOf(son.hospital),
        age_year: age.year,
        age_month: age.month,
        age_day: age.day,
      },
      has_current_family_consent: true,
    },
  ]);
  return lists;
});

export const membersOf = (world: World, person: Person): Member[] => members(world).get(person.uuid) ?? [];

const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const family: Routes = {
  'GET /user-api/relation_types': () => ok<RelationType[]>(relations),

  'GET /user-api/users/me/members': ({ world, person }) => ok<Member[]>(membersOf(world, person)),
  'GET /user-api/users/me/members/{memberId}': ({ world, person, params }) => {
    const member = found(membersOf(world, person).find(({ id }) => String(id) === params.memberId));
    return ok<Member>({ ...member, consent: consentOf(person, 'family'), dozedave: { dozedave_member: { point: 0 } } });
  },
  'POST /user-api/users/me/members': () => {
    throw new Refusal(400, 'CODE_INVALID');
  },
  'DELETE /user-api/users/me/members/{memberId}': ({ world, person, params }) => {
    members(world).set(
      person.uuid,
      membersOf(world, person).filter(({ id }) => String(id) !== params.memberId),
    );
    return ok({});
  },

  'GET /user-api/users/me/givers': () => ok<Giver[]>([]),
  'GET /user-api/users/me/givers/{giverId}': missing,
  'DELETE /user-api/users/me/givers/{giverId}': missing,
  'POST /user-api/patients/{patientId}/givers': missing,

  'GET /user-api/patients/{patientId}/consents/{key}': ({ person }) => ok(consentOf(person, 'health')),
};
