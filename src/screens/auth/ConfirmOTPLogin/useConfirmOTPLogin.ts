import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { CODE_ERRORS, useOneTimeCode } from '@/screens/shared/forms';
import { providerOf, sendRecordCode } from '@/screens/shared/forms/oneTimeCodes';
import type { CodeProof } from '@/screens/shared/forms/useOneTimeCode';
import { consentService } from '@/services/consentService';
import { doOnce, isThere } from '@/services/doOnce';
import { myPatients, patientService } from '@/services/patientService';
import type { ApiResult, HospitalAccount, Patient, User } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { endHospitalLink, linkState, setValidateAppointment } from '@/store/hospitalLink';
import { getSteps, setSteps } from '@/store/appointment';
import { followChoice } from '@/store/loaders/followChoice';
import { getUserMe } from '@/store/loaders/getUserMe';
import { refreshHospitals } from '@/store/loaders/refreshHospitals';
import { setRegisterSuccess } from '@/store/signIn';
import type { Loader, RootState } from '@/store/types';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isTermAccepted, rememberUser } from '../completeSignIn';
import { settleMarketing } from '../marketingConsent';
import { checkLogin, OWNER_ERRORS } from '../ListAccountsForgetPin/checkLogin';
import { openNewPin } from '../openNewPin';
import type { RecordHolder } from '@/services/types/signIn';
import { isForNewPin } from '../recordProof';
import { leaveLink } from './leaveLink';

const { APPOINTMENT_STACK, AUTH_STACK, MYPROFILE_STACK } = ROUTER_PATH;

/** What the code is for: a new PIN, or a hospital record inside the app, for a booking or during the sign-up. */
type Purpose = 'newPin' | 'inApp' | 'booking' | 'signUp';

export const purposeOf = (state: RootState, holder?: RecordHolder): Purpose => {
  if (isForNewPin(state, holder)) return 'newPin';
  if (linkState(state).isSyncHospital) return 'inApp';
  return linkState(state).is_validate_appointment ? 'booking' : 'signUp';
};

/** The booking goes on for the patient whom the hospital now knows. */
const bookFor =
  (patient: Patient): Loader =>
  async (dispatch, getState) => {
    const steps = getSteps(getState());
    dispatch(setSteps({ ...steps, item_2: { ...(steps.item_2 as HospitalAccount), patient } }));
  };

export const useConfirmOTPLogin = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const toolkit = useNavigation();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const params = useParams<'ConfirmOTPLogin'>();
  const { type = 'phone', value = '', refCode, hospital, ...identity } = params;
  const [purpose] = useState(() => purposeOf(store.getState(), hospital));
  const code = useOneTimeCode({ refCode, request: () => request(() => sendRecordCode(type, value, hospital)) });

  const spendCode = async (proof: CodeProof): Promise<ApiResult> => {
    if (purpose === 'newPin') return dispatch(checkLogin({ provider: providerOf(type), ...proof }));
    const linked = await doOnce<Patient>({
      of: ['record', hospital?.key],
      send: () => patientService.ADD_MY_PATIENT(proof),
      // One that nobody has proven may be another person's, for whom the user has booked there.
      look: isThere(
        myPatients,
        ({ account, validated_at }) => !!validated_at && !!account && account.key === hospital?.key,
      ),
    });
    if (linked.success && purpose === 'booking') whenInFront(() => void dispatch(bookFor(linked.data)));
    if (linked.success) void dispatch(followChoice(linked.data));
    return linked;
  };

  const next: Record<Purpose, (user: User) => Promise<{ success: boolean }>> = {
    newPin: async (user) => {
      dispatch(setRegisterSuccess(true));
      openNewPin(navigation, user, identity.valueEmailPhone ?? '');
      return { success: true };
    },

    inApp: async (user) => {
      await rememberUser(user);
      const [terms] = await Promise.all([consentService.GET_CONSENTS('term'), dispatch(refreshHospitals(user))]);
      if (isTermAccepted(terms)) {
        whenInFront(() => {
          dispatch(endHospitalLink());
          leaveLink(toolkit, [MYPROFILE_STACK.PROFILE_DETAILS]);
        });
      } else navigation.navigate(AUTH_STACK.CONSENT, { inputEmailPhone: '', hospital });
      return { success: true };
    },

    booking: async (user) => {
      const [marketing] = await Promise.all([
        consentService.GET_CONSENTS('marketing'),
        dispatch(refreshHospitals(user)),
      ]);
      const isAnswered = marketing.success && !!marketing.data?.document?.consented_at;
      whenInFront(() => {
        dispatch(setValidateAppointment(false));
        leaveLink(toolkit, [APPOINTMENT_STACK.STEP_5, ...(isAnswered ? [] : [MYPROFILE_STACK.MARKETING_POLICY])]);
      });
      return { success: true };
    },

    signUp: async (user) => {
      // A birth date may have been missing when this sign-in began. A new PIN remembers whoever has none yet.
      if (user.has_pin) await rememberUser(user);
      const marketing = await settleMarketing(user.profile?.birth_date);
      if (!marketing.success) return marketing;
      navigation.navigate(AUTH_STACK.CONNECT_HOSPITAL, {
        hospital,
        valueInput: value,
        ...identity,
      });
      // Above the result: it goes back there once it is answered.
      if (marketing.isToAsk) navigation.navigate(MYPROFILE_STACK.MARKETING_POLICY);
      return marketing;
    },
  };

  // A code serves once: if what follows it fails, only that is tried again.
  const isSpent = useRef(false);

  const proveAndGoOn = async () => {
    if (!isSpent.current) {
      const reply = await code.send(spendCode);
      if (!reply.success) return reply;
      isSpent.current = true;
      code.stop();
    }
    const me = await dispatch(getUserMe());
    return me.success ? next[purpose](me.data) : me;
  };

  const handleConfirm = () => request(proveAndGoOn, { errors: { ...CODE_ERRORS, ...OWNER_ERRORS } });

  return { type, value, code, handleConfirm };
};
