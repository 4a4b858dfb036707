import { useRef, useState } from 'react';
import { phoneOf } from '@/components/Inputs/mask';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { currentLanguage } from '@/lang';
import { hasProvenRecord } from '@/screens/shared/hospitals/hasProvenRecord';
import { type Field, type Gender, type Person, usePersonForm } from '@/screens/shared/personForm';
import type { Profile, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSyncID } from '@/store/hospitalLink';
import { type SignInState, signInState } from '@/store/signIn';
import { userState } from '@/store/user';
import { formatDate } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexCID, regexPassport, regexPhone } from '@/utils/patterns';
import { settleMarketing } from '../marketingConsent';
import type { AuthParams } from '../params';
import type { IdentityPerson } from '@/services/types/signIn';

const { AUTH_STACK, MYPROFILE_STACK } = ROUTER_PATH;

type Given = Partial<AuthParams['FormRegister']>;

const GENDERS: Gender[] = ['male', 'female'];

const isNumber = (text?: string | null): text is string => !!text && (regexCID.test(text) || regexPassport.test(text));

/** What is known already, from the form before this one, from the profile or from the sign-in. */
export const personFrom = ({ valueCidPass, valueEmailPhone, valueDob, valueUser = {} }: Given): Person => {
  const { profile, ...entered } = valueUser as Partial<User> & IdentityPerson;
  const id = [valueCidPass, profile?.cid, profile?.passport].find(isNumber) ?? '';
  const isAddress = !!valueEmailPhone?.includes('@');
  return {
    idKind: !id || regexCID.test(id) ? 'cid' : 'passport',
    id,
    phone: phoneOf(entered.phone || profile?.mobile_no || (!isAddress && valueEmailPhone) || ''),
    email: entered.email || profile?.email || (isAddress && valueEmailPhone) || '',
    gender: GENDERS.find((gender) => gender === entered.gender || gender === profile?.gender),
    birthDate: valueDob ? formatDate(valueDob, 'YYYY-MM-DD', 'en') : (profile?.birth_date ?? ''),
    firstname: profile?.firstname || entered.firstname || '',
    lastname: profile?.lastname || entered.lastname || '',
  };
};

/**
 * Only what was received is certain enough to stay. What is empty is always open, and so are the number of the document
 * and the birth date until a hospital has proven them: with a wrong digit no hospital ever would.
 */
export const lockedFields = (
  { id, phone, email, gender, birthDate, firstname, lastname }: Person,
  {
    flow,
    skipCreate,
    previewOnly,
    isProven,
  }: Pick<Given, 'skipCreate' | 'previewOnly'> & Pick<SignInState, 'flow'> & { isProven?: boolean },
): Partial<Record<Field, boolean>> => ({
  id: !!isProven && !!id,
  phone: flow === 'phone' && regexPhone.test(phone),
  email: flow === 'email' && !!email,
  birthDate: !skipCreate && !!isProven && !!birthDate,
  gender: !!previewOnly && !!gender,
  firstname: !!previewOnly && !!firstname,
  lastname: !!previewOnly && !!lastname,
});

const bodyOf = ({ idKind, id, email, birthDate, phone, firstname, lastname, gender }: Person): Profile => ({
  ...(id && { [idKind]: id }),
  ...(email && { email }),
  birth_date: birthDate,
  mobile_no: phone,
  firstname,
  lastname,
  gender,
  preferred_language: currentLanguage(),
});

const NEEDED: Field[] = ['phone', 'gender', 'birthDate', 'firstname', 'lastname'];

export const useFormRegister = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const given = useParams<'FormRegister'>();
  const form = usePersonForm(() => personFrom(given));
  const { person } = form;
  const isProven = hasProvenRecord(useAppSelector(userState).user.patients);
  const { flow } = useAppSelector(signInState);
  const [locked] = useState(() => lockedFields(form.initial, { ...given, flow, isProven }));
  const received = form.initial.id;
  // Nobody has to have a number, but one that was begun must be whole.
  const needed: Field[] = (person.id || received) && !locked.id ? ['id', ...NEEDED] : NEEDED;

  const exists = useRef(!given.skipCreate);
  const saved = useRef('');

  /** What is saved stays saved: if a later step fails, only that is tried again. */
  const save = async (): Promise<{ success: boolean }> => {
    const body = bodyOf(person);
    if (saved.current === JSON.stringify(body)) return { success: true };
    const reply = await (exists.current ? userService.UPDATE_USER_PROFILE : userService.CREATE_USER_PROFILE)(body);
    if (reply.success) {
      exists.current = true;
      saved.current = JSON.stringify(body);
    }
    return reply;
  };

  const updateUserProfile = async () => {
    const { patients } = (given.valueUser ?? {}) as Partial<User>;
    const reply = await request(async () => {
      const profile = await save();
      return profile.success && patients?.length ? settleMarketing(person.birthDate) : profile;
    });
    if (!reply?.success) return;
    dispatch(setSyncID(false));
    // With the right number a hospital may know the person after all.
    if (received && person.id !== received && !given.skipCreate) {
      const { valueEmailPhone, valueUser } = given;
      const corrected = { valueCidPass: person.id, valueDob: person.birthDate, isFormSent: true };
      navigation.replace(AUTH_STACK.SEARCH_DATA, { ...corrected, valueEmailPhone, valueUser });
      return;
    }
    navigation.navigate(AUTH_STACK.SUCCESS_REGISTER);
    // Above the result: it goes back there once it is answered.
    if ('isToAsk' in reply && reply.isToAsk) navigation.navigate(MYPROFILE_STACK.MARKETING_POLICY, { isBack: false });
  };

  return {
    form,
    locked,
    isComplete: form.isComplete(needed),
    tellMissing: () => void form.tellMissing(needed),
    updateUserProfile,
  };
};
