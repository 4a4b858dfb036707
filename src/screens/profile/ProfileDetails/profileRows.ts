import type { Language } from '@/constants/languages';
import type { Profile } from '@/services/types/core';
import { longDateText } from '@/utils/date';
import type { ProfileEditType } from '../params';

export type ProfileInfoRow = { label: string; value: string } & (
  { key: ProfileEditType; is_edit: true } | { key: ProfileEditType | 'date'; is_edit: false }
);

const GENDERS: Record<string, string> = { male: 'common.gender.male', female: 'common.gender.female' };

const genderOf = ({ gender }: Profile): string =>
  gender ? (GENDERS[gender] ?? 'myProfile.genderType.unspecified') : '-';

/** The number of the document can be corrected until a hospital has proven it. */
export const profileRows = (profile: Profile, language: Language, isProven: boolean): ProfileInfoRow[] => {
  const { firstname, lastname, birth_date, cid, passport, mobile_no, email } = profile;
  const birthDate = longDateText(birth_date, language);
  return [
    {
      key: 'fullName',
      label: 'myProfile.fullName',
      value: `${firstname || '-'} ${lastname || ''}`,
      is_edit: true,
    },
    { key: 'date', label: 'myProfile.dateOfBirth', value: birthDate, is_edit: false },
    { key: 'gender', label: 'myProfile.gender', value: genderOf(profile), is_edit: true },
    cid
      ? { key: 'cid', label: 'myProfile.cid', value: cid, is_edit: !isProven }
      : { key: 'passport', label: 'myProfile.passport', value: passport || '-', is_edit: !!passport && !isProven },
    { key: 'mobile_no', label: 'myProfile.phone', value: mobile_no || '-', is_edit: true },
    { key: 'email', label: 'myProfile.email', value: email || '-', is_edit: true },
  ];
};
