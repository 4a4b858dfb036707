import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { hospitalOf, useBooking } from '@/screens/shared/appointments/booking';
import { patientService } from '@/services/patientService';
import type { Patient } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';

export const CID_LENGTH = 13;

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

export const useAppointmentOther = () => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const { read, change: changeBooking } = useBooking();
  const request = useRequest();
  const [person, setPerson] = useState(EMPTY);
  const [cidError, setCidError] = useState<string>();
  const scrollRef = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  /** Whoever comes back and changes nothing needs no second record at the hospital. */
  const created = useRef<{ person: OtherPerson; patient: Patient } | undefined>(undefined);

  const change = (values: Partial<OtherPerson>) => {
    setPerson((before) => ({ ...before, ...values }));
    if (values.cid !== undefined) setCidError(undefined);
  };

  const createPatient = async (): Promise<Patient | undefined> => {
    if (created.current?.person === person) return created.current.patient;
    const reply = await request(() =>
      patientService.ADD_MY_PATIENT({
        ...person,
        preferred_language: language,
        account_key: hospitalOf(read())?.key ?? '',
      }),
    );
    if (!reply?.success) return undefined;
    created.current = { person, patient: reply.data };
    return reply.data;
  };

  const save = async () => {
    if (person.cid.length !== CID_LENGTH) {
      setCidError('login.errors.cid');
      // The number stands first, out of sight for whoever has just filled in the last field on a small phone.
      scrollRef.current?.scrollTo({ y: 0 });
      return;
    }
    const patient = await createPatient();
    if (!patient) return;
    const { id, firstname, lastname, validated_at, validated_by } = patient;
    changeBooking({
      item_4: 'SELFPAY',
      otherPatient: { id, firstname, lastname, validated_at, validated_by, mobile_no: person.mobile_no },
    });
    navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_5);
  };

  return { scrollRef, person, change, cidError, isComplete: Object.values(person).every(Boolean), save };
};
