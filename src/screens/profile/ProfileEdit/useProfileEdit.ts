import { useEffect, useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { ApiResult, Profile } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { changeProfile } from '@/store/loaders/changeProfile';
import { getUserMe } from '@/store/loaders/getUserMe';
import type { Loader } from '@/store/types';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexCID, regexEmail, regexPassport } from '@/utils/patterns';
import type { ProfileEditType } from '../params';

const SENT = [
  'firstname',
  'lastname',
  'gender',
  'email',
  'mobile_no',
  'profile_picture_base64',
  'preferred_language',
] as const satisfies (keyof Profile)[];

type Field = (typeof SENT)[number] | 'cid' | 'passport';

const FIELDS: Record<ProfileEditType, Field[]> = {
  fullName: ['firstname', 'lastname'],
  gender: ['gender'],
  cid: ['cid'],
  passport: ['passport'],
  mobile_no: ['mobile_no'],
  email: ['email'],
};

const RULES: Partial<Record<Field, { pattern: RegExp; error: string }>> = {
  email: { pattern: regexEmail, error: 'โปรดระบุอีเมลให้ถูกต้อง' },
  cid: { pattern: regexCID, error: 'login.plsEnterCid' },
  passport: { pattern: regexPassport, error: 'login.errors.passport' },
};

const problemOf = (form: Profile, field: Field): string | false => {
  if (!form[field]?.trim()) return 'required';
  const rule = RULES[field];
  return !!rule && !rule.pattern.test(form[field] ?? '') && rule.error;
};

const bodyOf = (form: Profile): Profile =>
  Object.fromEntries(SENT.filter((field) => form[field]).map((field) => [field, form[field]]));

/**
 * Everything else that is known goes along with what has changed. It is asked for anew: what another device or the
 * hospital's desk has changed meanwhile must stay.
 */
const save =
  (typed: Profile): Loader<ApiResult> =>
  async (dispatch) => {
    const latest = await dispatch(getUserMe());
    return latest.success
      ? dispatch(changeProfile({ ...bodyOf({ ...latest.data.profile, ...typed }), ...typed }))
      : latest;
  };

export const useProfileEdit = () => {
  const { type = 'fullName' } = useParams<'ProfileEdit'>();
  const { profile } = useAppSelector(userState).user;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  // Only what is typed stays here: the record may be refreshed underneath.
  const [typed, setTyped] = useState<Profile>({});
  const [isTold, setTold] = useState(false);
  const form: Profile = { ...profile, ...typed };

  useEffect(() => void dispatch(getUserMe()), [dispatch]);

  const handleFormSubmit = async () => {
    if (FIELDS[type].some((field) => problemOf(form, field))) {
      setTold(true);
      return;
    }
    const reply = await request(() => dispatch(save(typed)));
    if (reply?.success) navigation.goBack();
  };

  return {
    type,
    form,
    toggleCheck: (gender: Profile['gender']) => setTyped({ gender }),
    field: (name: Exclude<Field, 'gender'>) => ({
      value: form[name],
      onChangeText: (text: string) => setTyped((before) => ({ ...before, [name]: text })),
      error: isTold && problemOf(form, name),
    }),
    handleFormSubmit,
  };
};

export type ProfileEditForm = ReturnType<typeof useProfileEdit>;
