import { randomInt } from 'node:crypto';
import type { ConsentRecord } from '@/services/types/core';
import type { Giver, Invitation, Member, RelationType } from '@/services/types/family';
import type { SmartNavigation } from '@/services/types/home';
import { consentOf } from './consentOf';
import { hospitalOf } from '../data/hospitals';
import { found, ok, Refusal, type Routes, type SignedInCall } from '../routes';
import { ageOf } from '../time';
import { type HospitalRecord, kept, personNamed, type Person, type World } from '../world';

const relations: RelationType[] = [
  { type: 'father', name_th: 'บิดา', name_en: 'Father' },
  { type: 'mother', name_th: 'มารดา', name_en: 'Mother' },
  { type: 'child', name_th: 'บุตร', name_en: 'Child' },
  { type: 'spouse', name_th: 'คู่สมรส', name_en: 'Spouse' },
  { type: 'other', name_th: 'อื่นๆ', name_en: 'Other' },
];

interface Invited {
  code: string;
  from: Person['uuid'];
  patient: HospitalRecord;
  names: [firstname: string, lastname: string];
  /** The citizen id or passport number that the caregiver's account must have. */
  identity?: string;
  relation?: string;
  relationOther?: string;
  created_at: string;
  expired_at: string;
}

interface Family {
  /** The people whom somebody looks after, by that person's id. */
  members: Map<Person['uuid'], Member[]>;
  /** The people who look after somebody, by that person's id. */
  givers: Map<Person['uuid'], Giver[]>;
  invitations: Invited[];
  /** Which member each caregiver looks after, by the numbers that both sides know the link by. */
  links: Map<Giver['id'], Member>;
  /** When the owner of a member's record last said whether the caregiver may see it. */
  answered: Map<Member['id'], string>;
  lastId: number;
}

const relationOf = (type?: string) => relations.find((relation) => relation.type === type) ?? null;

const sharedPatient = (record: HospitalRecord) => {
  const age = ageOf(record.birth_date);
  return {
    id: record.id,
    hn: record.hn,
    account: hospitalOf(record.hospital),
    age_year: age.year,
    age_month: age.month,
    age_day: age.day,
  };
};

const recordNumbered = (world: World, id: number) => found(world.records.find((record) => record.id === id));

const add = <Item>(lists: Map<string, Item[]>, uuid: string, item: Item) =>
  lists.set(uuid, [...(lists.get(uuid) ?? []), item]);

const HOUR = 3_600_000;

const invitation = (about: Omit<Invited, 'created_at' | 'expired_at'>): Invited => ({
  ...about,
  created_at: new Date().toISOString(),
  expired_at: new Date(Date.now() + 24 * HOUR).toISOString(),
});

/** Both sides of one link: the owner of the record has a caregiver, who has a member. */
const link = (world: World, family: Family, invited: Invited, giver: Person, as: Partial<Member>) => {
  family.lastId += 2;
  const owner = world.people.find(({ uuid }) => uuid === invited.from)!;
  const patient = sharedPatient(invited.patient);
  const member: Member = {
    id: family.lastId,
    member_user: { profile: owner.profile },
    patient,
    has_current_family_consent: true,
    ...as,
  };
  add(family.members, giver.uuid, member);
  family.links.set(family.lastId + 1, member);
  if (member.has_current_family_consent) family.answered.set(member.id, new Date().toISOString());
  add<Giver>(family.givers, owner.uuid, {
    id: family.lastId + 1,
    giver_firstname: invited.names[0],
    giver_lastname: invited.names[1],
    giver_relation: relationOf(invited.relation),
    giver_relation_other: invited.relationOther ?? null,
    giver_user: { profile: giver.profile },
    patient,
  });
  return member;
};

/** With this code the person of the scenario "adult" gains somebody to look after. */
export const OPEN_INVITATION = 'AB12CD34';

const families = kept((world: World): Family => {
  const family: Family = {
    members: new Map(),
    givers: new Map(),
    invitations: [],
    links: new Map(),
    answered: new Map(),
    lastId: 600,
  };
  const [adult, parent, longNames, stranger, father, caregiver] = (
    ['adult', 'parent', 'longNames', 'stranger', 'father', 'caregiver'] as const
  ).map((name) => personNamed(world, name));
  const son = recordNumbered(world, 9032);
  [parent, father].forEach(({ uuid }, place) => {
    const id = 501 + place;
    family.answered.set(id, new Date().toISOString());
    add<Member>(family.members, uuid, {
      id,
      member_user: {
        profile: { firstname: son.firstname, lastname: son.lastname, gender: 'male', birth_date: son.birth_date },
      },
      relation: relations[2],
      patient: sharedPatient(son),
      has_current_family_consent: true,
    });
  });
  const invite = (from: Person, record: number, giver: Person, relation: string, relationOther?: string) =>
    invitation({
      code: OPEN_INVITATION,
      from: from.uuid,
      patient: recordNumbered(world, record),
      names: [giver.profile!.firstname!, giver.profile!.lastname!],
      identity: giver.profile!.cid!,
      relation,
      relationOther,
    });
  link(world, family, invite(parent, 9031, longNames, 'mother'), longNames, {
    relation: relations[2],
    has_current_family_consent: false,
  });
  link(world, family, invite(longNames, 9011, stranger, 'other', 'ผู้ช่วยพยาบาลประจำบ้านในวันธรรมดา'), stranger, {
    relation: relations[4],
  });
  link(world, family, invite(longNames, 9011, caregiver, 'child'), caregiver, { relation: relations[1] });
  link(world, family, invite(parent, 9031, father, 'spouse'), father, { relation: relations[3] });
  link(world, family, invite(longNames, 9011, father, 'child'), father, { relation: relations[1] });
  link(world, family, invite(stranger, 9051, father, 'other', 'พี่ชาย'), father, {
    relation: relations[4],
    relation_other: 'น้องสาว',
  });
  family.invitations.push(invite(stranger, 9051, adult, 'spouse'));
  return family;
});

export const membersOf = (world: World, person: Person): Member[] => families(world).members.get(person.uuid) ?? [];

/** What a bill, a visit or a place in a queue says about the member whose it is. The person's own say nothing. */
export const memberDetail = (
  world: World,
  person: Person,
  patientId: number,
): Pick<SmartNavigation, 'member_id' | 'member_detail'> => {
  const member = membersOf(world, person).find(({ patient }) => patient?.id === patientId);
  const { firstname, lastname, firstname_en, lastname_en } = recordNumbered(world, patientId);
  return member
    ? {
        member_id: member.id,
        member_detail: {
          user_patient: { patient: { firstname, lastname, firstname_en, lastname_en } },
          relation: member.relation,
        },
      }
    : {};
};

export const giversOf = (world: World, person: Person): Giver[] => families(world).givers.get(person.uuid) ?? [];

const familyConsentOf = (world: World, { id, has_current_family_consent }: Member): ConsentRecord => {
  const consented_at = families(world).answered.get(id);
  const approved = has_current_family_consent ? ('all' as const) : [];
  return consentOf({ consents: consented_at ? { family: { consented_at, approved } } : {} }, 'family');
};

const memberOfGiver = ({ world, person }: SignedInCall, giverId: unknown): Member => {
  const giver = found(giversOf(world, person).find(({ id }) => String(id) === String(giverId)));
  return found(families(world).links.get(giver.id));
};

/** The consent to what one caregiver sees. */
export const readGiverConsent = (call: SignedInCall): ConsentRecord =>
  familyConsentOf(call.world, memberOfGiver(call, call.query.giver_id));

export const answerGiverConsent = (call: SignedInCall, isApproved: boolean): ConsentRecord => {
  const member = memberOfGiver(call, call.body.giver_id);
  member.has_current_family_consent = isApproved;
  families(call.world).answered.set(member.id, new Date().toISOString());
  return familyConsentOf(call.world, member);
};

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const MOST_OPEN = 5;

export const family: Routes = {
  'GET /user-api/relation_types': () => ok<RelationType[]>(relations),

  'GET /user-api/users/me/members': ({ world, person }) => ok<Member[]>(membersOf(world, person)),
  'GET /user-api/users/me/members/{memberId}': ({ world, person, params }) => {
    const member = found(membersOf(world, person).find(({ id }) => String(id) === params.memberId));
    return ok<Member>({
      ...member,
      consent: familyConsentOf(world, member),
      dozedave: { dozedave_member: { point: 0 } },
    });
  },
  'POST /user-api/users/me/members': ({ world, person, body }) => {
    const family = families(world);
    const invited = family.invitations.find(({ code }) => code === body.code);
    if (!invited) throw new Refusal(404, '001_CODE_NOT_FOUND');
    if (invited.from === person.uuid) throw new Refusal(404, '002_CODE_NOT_FOUND');
    const { cid, passport } = person.profile ?? {};
    if (invited.identity !== cid && invited.identity !== passport) throw new Refusal(404, '003_CODE_NOT_FOUND');
    if (Date.parse(invited.expired_at) < Date.now()) throw new Refusal(400, '011_CODE_EXPIRED');
    if (membersOf(world, person).some(({ patient }) => patient?.id === invited.patient.id)) {
      throw new Refusal(400, '021_USER_PATIENT_DUPLICATED');
    }
    const relation = relationOf(body.relation_type);
    if (!relation || (relation.type === 'other' && !body.relation_other)) throw new Refusal(400, 'BAD_REQUEST');
    family.invitations.splice(family.invitations.indexOf(invited), 1);
    return ok(link(world, family, invited, person, { relation, relation_other: body.relation_other ?? null }));
  },
  'DELETE /user-api/users/me/members/{memberId}': ({ world, person, params }) => {
    families(world).members.set(
      person.uuid,
      membersOf(world, person).filter(({ id }) => String(id) !== params.memberId),
    );
    return ok({});
  },

  'GET /user-api/users/me/givers': ({ world, person }) => ok<Giver[]>(giversOf(world, person)),
  'GET /user-api/users/me/givers/{giverId}': ({ world, person, params }) =>
    ok<Giver>(found(giversOf(world, person).find(({ id }) => String(id) === params.giverId))),
  'DELETE /user-api/users/me/givers/{giverId}': ({ world, person, params }) => {
    families(world).givers.set(
      person.uuid,
      giversOf(world, person).filter(({ id }) => String(id) !== params.giverId),
    );
    return ok({});
  },
  'POST /user-api/patients/{patientId}/givers': ({ world, person, params, body }) => {
    const { invitations } = families(world);
    const patient = recordNumbered(world, Number(params.patientId));
    if (!person.patients.includes(patient.id)) throw new Refusal(403, 'FORBIDDEN');
    if (!body.giver_firstname || !body.giver_lastname) throw new Refusal(400, 'BAD_REQUEST');
    if (invitations.filter(({ from }) => from === person.uuid).length >= MOST_OPEN) {
      throw new Refusal(400, '031_MAX_ACCEPTED_PENDING_GIVER');
    }
    const invited = invitation({
      code: Array.from({ length: 8 }, () => LETTERS[randomInt(LETTERS.length)]).join(''),
      from: person.uuid,
      patient,
      names: [body.giver_firstname, body.giver_lastname],
      identity: body.giver_cid ?? body.giver_passport,
      relation: body.giver_relation_type,
      relationOther: body.giver_relation_other,
    });
    invitations.push(invited);
    const { code, created_at, expired_at } = invited;
    return ok<Invitation>({ code, created_at, expired_at });
  },
};
