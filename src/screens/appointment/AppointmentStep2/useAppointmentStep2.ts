import { useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { type Booking, isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { accountService } from '@/services/accountService';
import { appointmentService } from '@/services/appointmentService';
import { withOwnRecords } from '@/services/ownPatients';
import type { HospitalAccount, Id, Patient } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { followChoice } from '@/store/loaders/followChoice';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { openOwnRecord } from '../createPatient';

const { CONFIRM_HOSPITAL, STEP_4, STEP_5 } = ROUTER_PATH.APPOINTMENT_STACK;

type Brand = HospitalAccount['group'];

const ALL = { is_all_account: true, with_recommend: true, with_mobile_no: true, force: true };

export const useAppointmentStep2 = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { language } = useText();
  const { user } = useAppSelector(userState);
  const { read, begin } = useBooking();
  const { data, hasFailed, reload } = useLoad(accountService.GET_ACCOUNT_WITH_PATIENT, [ALL], {
    covers: true,
  });
  const [brand, setBrand] = useState<Brand>('sv');
  const [chosen, setChosen] = useState<HospitalAccount['key']>();
  /** Records that this screen has opened: a hospital must not get a second one from another press. */
  const created = useRef(new Map<HospitalAccount['key'], Patient>());

  /** Whatever was chosen at another hospital goes: clinics, doctors and patient records belong to one. */
  const startAt = (item_2: HospitalAccount, changes: Partial<Booking> = {}) =>
    begin({ item_1: read().item_1, item_2, item_4: 'SELFPAY', ...changes });

  const withOwnRecord = async (account: HospitalAccount, patientId: Id) => {
    const rights = await request(() => appointmentService.GET_MEDRIGHT_BY_PATIENT_ID(patientId));
    // Without an answer nobody knows whether social security pays.
    if (!rights?.success) return;
    if (rights.data?.some(({ is_sso }) => is_sso)) {
      startAt(account, { item_4: '' });
      navigation.navigate(STEP_4);
    } else {
      startAt(account);
      navigation.navigate(STEP_5);
    }
  };

  const withNewRecord = async (account: HospitalAccount) => {
    let patient = created.current.get(account.key);
    if (!patient) {
      const reply = await request(() => dispatch(openOwnRecord(user.profile, account.key, language)));
      if (!reply?.success) return;
      patient = reply.data;
      created.current.set(account.key, patient);
    }
    void dispatch(followChoice(patient));
    const { id, firstname, lastname, validated_at, validated_by } = patient;
    startAt(account, { otherPatient: { id, firstname, lastname, validated_at, validated_by } });
    navigation.navigate(STEP_5);
  };

  const choose = (account: HospitalAccount) => {
    const { patient } = account;
    setChosen(account.key);
    if (!isChosen(patient)) void withNewRecord(account);
    else if (patient.validated_at) void withOwnRecord(account, patient.id);
    else {
      startAt(account);
      navigation.navigate(CONFIRM_HOSPITAL);
    }
  };

  const ofBrand = withOwnRecords(data ?? [], user).filter(({ group }) => group === brand);
  return {
    brand,
    setBrand,
    chosen,
    choose,
    known: ofBrand.filter(({ patient }) => !!patient?.validated_at),
    others: ofBrand.filter(({ patient }) => !patient?.validated_at),
    isEmpty: !!data && !ofBrand.length,
    hasFailed,
    reload,
  };
};
