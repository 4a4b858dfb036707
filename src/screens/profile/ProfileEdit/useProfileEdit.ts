import { useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { Profile } from '@/services/types/core';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setProfile, userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexEmail } from '@/utils/patterns';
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

type Field = (typeof SENT)[number];

const FIELDS: Record<ProfileEditType, Field[]> = {
  fullName: ['firstname', 'lastname'],
  gender: ['gender'],
  mobile_no: ['mobile_no'],
  email: ['email'],
};

const problemOf = (form: Profile, field: Field): string | false => {
  if (!form[field]?.trim()) return 'required';
  return field === 'email' && !regexEmail.test(form.email ?? '') && 'โปรดระบุอีเมลให้ถูกต้อง';
};

/** Everything that is known goes along with what has changed. */
const bodyOf = (form: Profile): Profile =>
  Object.fromEntries(SENT.filter((field) => form[field]).map((field) => [field, form[field]]));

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

  const handleFormSubmit = async () => {
    if (FIELDS[type].some((field) => problemOf(form, field))) {
      setTold(true);
      return;
    }
    const reply = await request(() => userService.UPDATE_USER_PROFILE(bodyOf(form)));
    if (!reply?.success) return;
    dispatch(setProfile(reply.data));
    navigation.goBack();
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
