import type { Language } from '@/constants/languages';
import { identityOf } from '@/screens/shared/display';
import type { Profile } from '@/services/types/core';
import { longDateText } from '@/utils/date';

export interface PersonalDataRow {
  id: number;
  title: string;
  /** A text or a translation key. */
  value: string;
}

const genderOf = ({ gender }: Profile): string =>
  gender ? `common.gender.${gender === 'male' ? 'male' : 'female'}` : '-';

export const personalData = (profile: Profile, language: Language): PersonalDataRow[] =>
  [
    { title: 'myProfile.fullName', value: [profile.firstname, profile.lastname].filter(Boolean).join(' ') },
    {
      title: 'myProfile.dateOfBirth',
      value: longDateText(profile.birth_date, language),
    },
    { title: 'myProfile.gender', value: genderOf(profile) },
    identityOf(profile),
    { title: 'myProfile.email', value: profile.email },
    { title: 'myProfile.phone', value: profile.mobile_no },
  ].map(({ title, value }, id) => ({ id, title, value: value || '-' }));
