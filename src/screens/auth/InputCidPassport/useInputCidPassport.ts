import { useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { currentLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { type Field, type IdKind, type Person, usePersonForm } from '@/screens/shared/personForm';
import type { Profile } from '@/services/types/core';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { endHospitalLink, setSyncID, linkState } from '@/store/hospitalLink';
import { useWayOut } from '@/store/loaders/signInMarks';
import { openModalLogout } from '@/store/modal';
import { type SignInState, signInState } from '@/store/signIn';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import type { IdentityPerson } from '@/services/types/signIn';

const { AUTH_STACK } = ROUTER_PATH;

const FOR_PROFILE: Field[] = ['id', 'gender', 'birthDate', 'firstname', 'lastname'];
const FOR_SKIPPING: Field[] = ['id', 'phone', 'gender', 'birthDate'];

/** The server is told of every contact that was entered; an empty one clears what the sign-in did not prove. */
export const profileOf = (person: Person, flow: SignInState['flow']): Profile => {
  const { idKind, id, phone, email, birthDate, firstname, lastname, gender } = person;
  const isSocial = flow === 'google' || flow === 'apple';
  return {
    preferred_language: currentLanguage(),
    birth_date: birthDate,
    ...((phone || isSocial) && { mobile_no: phone }),
    ...((email || flow === 'email') && { email }),
    [idKind]: id,
    firstname,
    lastname,
    gender,
  };
};

export const useInputCidPassport = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { inputEmailPhone = '', nameSocial } = useParams<'InputCidPassport'>();
  const { user } = useAppSelector(userState);
  const { isSyncHospital } = useAppSelector(linkState);
  const [{ flow }] = useState(useAppSelector(signInState));
  useWayOut(() => dispatch(endHospitalLink()));

  const isAddress = inputEmailPhone.includes('@');
  const form = usePersonForm(() => ({
    idKind: 'cid',
    id: '',
    phone: isAddress ? '' : inputEmailPhone,
    birthDate: '',
    firstname: nameSocial?.firstname || '',
    lastname: nameSocial?.lastname || '',
    email: isAddress ? inputEmailPhone : '',
  }));
  const { person } = form;

  /** Whoever presses the wrong kind finds the number again on the way back. */
  const numbers = useRef<Partial<Record<IdKind, string>>>({});
  const chooseKind = (idKind: IdKind) => {
    numbers.current[person.idKind] = person.id;
    form.change({ idKind, id: numbers.current[idKind] ?? '' });
  };

  const handOver = () => {
    const { id, birthDate, firstname, lastname, phone, email, gender } = person;
    const valueUser: IdentityPerson = { firstname, lastname, phone, email, gender };
    return { valueCidPass: id, valueDob: birthDate, valueUser };
  };

  const CreateUser = async () => {
    const reply = await request(() => userService.CREATE_USER_PROFILE(profileOf(person, flow)));
    if (!reply?.success) return;
    dispatch(setSyncID(false));
    navigation.navigate(AUTH_STACK.SEARCH_DATA, { ...handOver(), valueEmailPhone: inputEmailPhone });
  };

  const disableSkipBtn = () => {
    if (form.tellMissing(FOR_SKIPPING)) return;
    const valueEmailPhone = inputEmailPhone || person.phone;
    navigation.navigate(AUTH_STACK.FORM_REGISTER, { ...handOver(), valueEmailPhone, skipCreate: true });
  };

  const handlePressBack = async () => {
    if (isSyncHospital) return;
    const isRemembered = !!(await storage.getItem('user_uuid').catch(() => null));
    if (!isRemembered) navigation.goBack();
    // The app has nothing to show to somebody whom no hospital could know.
    else if (!user.profile?.cid && !user.profile?.passport) {
      dispatch(openModalLogout());
    }
  };

  return {
    form,
    locked: { phone: flow === 'phone' && !!inputEmailPhone, email: flow === 'email' && !!inputEmailPhone },
    chooseKind,
    isComplete: form.isComplete(FOR_PROFILE),
    tellMissing: () => void form.tellMissing(FOR_PROFILE),
    CreateUser,
    disableSkipBtn,
    handlePressBack,
  };
};
