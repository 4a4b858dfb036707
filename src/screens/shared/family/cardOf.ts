import type { Language } from '@/constants/languages';
import type { Giver, Member } from '@/services/types/family';
import { textOf } from '@/utils/textOf';

export type FamilyPerson = { type: 'family'; item: Member } | { type: 'caregiver'; item: Giver };

const GENDERS: Partial<Record<string, string>> = { male: 'common.gender.male', female: 'common.gender.female' };

const partsOf = (person: FamilyPerson) => {
  if (person.type === 'family') {
    const { member_user, relation, relation_other } = person.item;
    const profile = member_user?.profile;
    return { profile, names: [profile?.firstname, profile?.lastname], relation, other: relation_other };
  }
  // Caregivers go by the names that the person gave them, not by those of their accounts.
  const { giver_user, giver_firstname, giver_lastname, giver_relation, giver_relation_other } = person.item;
  return {
    profile: giver_user?.profile,
    names: [giver_firstname, giver_lastname],
    relation: giver_relation,
    other: giver_relation_other,
  };
};

/** What the card of a member or a caregiver says. */
export const cardOf = (person: FamilyPerson, language: Language) => {
  const { profile, names, relation, other } = partsOf(person);
  return {
    picture: profile?.profile_picture_uri,
    name: `${names[0] || '-'} ${names[1] || ''}`.trim(),
    relation: (relation?.type === 'other' ? other : textOf(relation, 'name', language)) || '-',
    gender: GENDERS[profile?.gender ?? ''] ?? '-',
    hospital: textOf(person.item.patient?.account, 'name', language) || '-',
  };
};
