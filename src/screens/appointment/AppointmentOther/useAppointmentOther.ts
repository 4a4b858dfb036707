import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { hospitalOf, useBooking } from '@/screens/shared/appointments/booking';
import type { Patient } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { openModalContact } from '@/store/modal';
import { addOther } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { regexCID, regexPhoneToCall } from '@/utils/patterns';
import { createPatient } from '../createPatient';

export interface OtherPerson {
  cid: string;
  mobile_no: string;
  gender: 'male' | 'female';
  firstname: string;
  lastname: string;
  /** "YYYY-MM-DD" */
  birth_date: string;
}

const EMPTY: OtherPerson = { cid: '', mobile_no: '', gender: 'male', firstname: '', lastname: '', birth_date: '' };

type NumberErrors = Partial<Record<'cid' | 'mobile_no', string>>;

const errorsOf = ({ cid, mobile_no }: OtherPerson): NumberErrors => ({
  ...(!regexCID.test(cid) && { cid: 'login.plsEnterCid' }),
  // The hospital calls there.
  ...(!regexPhoneToCall.test(mobile_no) && { mobile_no: 'app.phoneToCall' }),
});

export const useAppointmentOther = () => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const { read, change: changeBooking } = useBooking();
  const request = useRequest();
  const dispatch = useAppDispatch();
  const [person, setPerson] = useState(EMPTY);
  const [errors, setErrors] = useState<NumberErrors>({});
  const scrollRef = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  /** Whoever comes back and changes nothing needs no second record at the hospital. */
  const created = useRef<{ person: OtherPerson; patient: Patient } | undefined>(undefined);

  const change = (values: Partial<OtherPerson>) => {
    setPerson((before) => ({ ...before, ...values }));
    setErrors({});
  };

  const openRecord = async (): Promise<Patient | undefined> => {
    if (created.current?.person === person) return created.current.patient;
    const reply = await request(() => createPatient(person, hospitalOf(read())?.key ?? '', language));
    if (!reply?.success) return undefined;
    created.current = { person, patient: reply.data };
    dispatch(addOther(reply.data));
    return reply.data;
  };

  const save = async () => {
    const found = errorsOf(person);
    setErrors(found);
    if (found.cid || found.mobile_no) {
      // The numbers stand first, out of sight for whoever has just filled in the last field on a small phone.
      scrollRef.current?.scrollTo({ y: 0 });
      return;
    }
    const patient = await openRecord();
    if (!patient) return;
    const { id, firstname, lastname, validated_at, validated_by } = patient;
    changeBooking({
      item_4: 'SELFPAY',
      otherPatient: { id, firstname, lastname, validated_at, validated_by, mobile_no: person.mobile_no },
    });
    navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_5);
  };

  return {
    scrollRef,
    person,
    change,
    errors,
    isComplete: Object.values(person).every(Boolean),
    save,
    /** The hospitals open no record from here without a citizen id. */
    contactUs: () => dispatch(openModalContact()),
  };
};
