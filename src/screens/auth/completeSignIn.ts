import { ROUTER_PATH } from '@/constants/routerPath';
import { storage } from '@/platform/storage';
import { enterApp } from '@/screens/shared/pin/enterApp';
import { spentPin } from '@/screens/shared/pin/spentPin';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import type { ApiResult, ConsentRecord, Patient, User } from '@/services/types/core';
import { clearSignInMarks } from '@/store/loaders/signInMarks';
import { getUserMe } from '@/store/loaders/getUserMe';
import type { AppDispatch, Loader } from '@/store/types';
import { setForgetPin } from '@/store/signIn';
import { setQarGetMerge } from '@/store/user';
import { getCurrentPatientId, resetUserPersist, setCurrentPatientId } from '@/store/userPersist';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import type { AuthParams } from './params';

const { AUTH_STACK } = ROUTER_PATH;

const USER_ID = 'user_uuid';

/**
 * Stores whose PIN the next start asks for. Somebody without a birth date is not remembered, and the id of
 * whoever used this device before must not stay either.
 */
export const rememberUser = async ({ uuid, profile }: User): Promise<void> => {
  if ((await storage.getItem(USER_ID)) === uuid) return;
  const forget = () => storage.removeItem(USER_ID);
  // On a full phone, the next start asks for the sign-in again.
  if (profile?.birth_date) await storage.setItem(USER_ID, uuid).catch(forget);
  else await forget();
};

/** Into the app, by way of the birth date where none is on record: the phone remembers nobody without it. */
export const enterKnown =
  (navigation: AppNavigation, user: Partial<User>, way?: 'replace') =>
  (dispatch: AppDispatch): void => {
    const { profile } = user;
    if (profile?.birth_date) dispatch(enterApp(navigation, user, way));
    else navigation.replace(AUTH_STACK.FORM_REGISTER, { valueUser: { profile } });
  };

/** Only the first code counts, and an answer that could not be read is none. */
export const isTermAccepted = (reply?: ApiResult<ConsentRecord>): boolean =>
  !!reply?.success && !!reply.data?.document?.consented_at && reply.data.codes?.[0]?.is_approved === true;

/** Keeps the patient whom the person looked at last, as long as he or she is still linked. */
export const pickCurrentPatient =
  (patients?: Patient[] | null): Loader =>
  async (dispatch, getState) => {
    const { current_patient_id: current } = getCurrentPatientId(getState());
    if (current && patients?.some(({ id }) => id === current)) return;
    if (patients?.length) dispatch(setCurrentPatientId(patients[0].id));
    else if (current) dispatch(resetUserPersist());
  };

export interface SignInDetails extends Pick<AuthParams['ConSent'], 'inputEmailPhone' | 'nameSocial'> {
  /** Which contact of the profile the hospital choice and the registration form are given. */
  hospitalContact?: 'mobile_no' | 'email';
  formContact?: 'mobile_no' | 'email';
  /** The telemedicine brand may know the person under several logins and offers to join them. */
  offerMerge?: boolean;
}

const isEmpty = (record?: object | null): boolean => !record || !Object.keys(record).length;

const openMergeOrApp =
  (navigation: AppNavigation, user: User): Loader =>
  async (dispatch) => {
    const reply = await LoginService.GET_MERGE();
    dispatch(setQarGetMerge(reply));
    if (user.patients?.length && reply.success && reply.data?.length)
      navigation.navigate('AccountSyncProgress', { step: 0 });
    else dispatch(enterKnown(navigation, user));
  };

/** Opens what the person still has to do, or else the app. */
export const openNextScreen =
  (navigation: AppNavigation, user: User, accepted: boolean, details: SignInDetails = {}): Loader =>
  async (dispatch) => {
    const { patients, profile } = user;
    const { inputEmailPhone, nameSocial, hospitalContact = 'mobile_no', formContact = 'mobile_no' } = details;
    const identity = profile?.cid || profile?.passport;

    if (!accepted) {
      navigation.navigate(AUTH_STACK.CONSENT, { inputEmailPhone, ...(nameSocial && { nameSocial }) });
    } else if (!patients?.length && isEmpty(profile)) {
      navigation.navigate(AUTH_STACK.INPUT_CID_PASSPORT, { inputEmailPhone });
    } else if (!patients?.length) {
      navigation.navigate(AUTH_STACK.CHOOSE_HOSPITAL, {
        valueCidPass: identity || '',
        valueEmailPhone: profile?.[hospitalContact] || '',
        valueDob: profile?.birth_date || '',
        refresh: true,
      });
    } else if (!profile?.firstname && !profile?.lastname) {
      navigation.replace(AUTH_STACK.FORM_REGISTER, {
        valueCidPass: identity,
        valueEmailPhone: profile?.[formContact],
        valueDob: profile?.birth_date,
      });
    } else if (user.has_pin && details.offerMerge && settings.is_vitaroConfig === false) {
      await dispatch(openMergeOrApp(navigation, user));
    } else {
      dispatch(enterKnown(navigation, user));
    }
  };

/** Everything between an accepted login and the next screen. A failure opens none. */
export const completeSignIn =
  (navigation: AppNavigation, details: SignInDetails): Loader<ApiResult<User>> =>
  async (dispatch) => {
    const [reply, terms] = await Promise.all([dispatch(getUserMe()), consentService.GET_CONSENTS('term')]);
    if (!reply.success) return reply;
    const user = reply.data;
    clearSignInMarks(dispatch);
    if (spentPin.isOf(user.uuid)) dispatch(setForgetPin(true));
    await rememberUser(user);
    await dispatch(pickCurrentPatient(user.patients));
    await dispatch(openNextScreen(navigation, user, isTermAccepted(terms), details));
    return reply;
  };
