import { useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppNavigation } from '@/utils/navigation';
import type { Clinic, Doctor } from '@/services/types/appointment';
import type { HospitalAccount, Id } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { type AppointmentSteps, getSteps, setSteps } from '@/store/appointment';
import type { RootState } from '@/store/types';

export type Booking = AppointmentSteps;

/** Whether something stands in a field of the booking: an empty text, list or record is as good as none. */
export const isChosen = <Value>(value: Value | '' | null | undefined): value is Value =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : !!value;

export const hospitalOf = ({ item_2 }: Booking): HospitalAccount | undefined => (isChosen(item_2) ? item_2 : undefined);

export const clinicOf = ({ item_5, item_6 }: Booking): Clinic | undefined =>
  [item_5, item_6].find((clinic) => isChosen(clinic)) || undefined;

/** Whose hospital record the appointment is for, and for which family member of the user. */
export const bookingPatient = (booking: Booking): { patientId?: Id; memberId?: Id } => {
  const { selectMember, otherPatient } = booking;
  if (isChosen(selectMember)) return { patientId: selectMember.patient?.id, memberId: selectMember.id };
  if (isChosen(otherPatient)) return { patientId: otherPatient.id };
  return { patientId: hospitalOf(booking)?.patient?.id };
};

/** The bookable doctors of the clinics, each once and with the first clinic that lists him or her. */
export const findUniqueDoctors = (clinics: Clinic[]): Doctor[] => {
  const found = new Map<Id, Doctor>();
  for (const clinic of clinics) {
    for (const doctor of clinic.doctors ?? []) {
      if (doctor.can_online_appointment === false || found.has(doctor.id)) continue;
      found.set(doctor.id, { ...doctor, clinic });
    }
  }
  return [...found.values()];
};

/**
 * What the wizard's screens pass on: a booking, or the appointment that is being moved. `change` and `read` work on what
 * the store holds at that moment.
 */
export const useBooking = () => {
  const store = useStore<RootState>();
  const booking = useAppSelector(getSteps);
  const actions = useMemo(() => {
    const read = () => getSteps(store.getState());
    const begin = (record: Booking): void => {
      store.dispatch(setSteps(record));
    };
    return {
      read,
      /** Sets these fields and keeps the others. */
      change: (changes: Booking): void => begin({ ...read(), ...changes }),
      /** Nothing of an earlier booking stays. */
      begin,
    };
  }, [store]);
  return { booking, ...actions };
};

export type BookingRecord = ReturnType<typeof useBooking>;

/** Before a clinic or a doctor has been chosen. */
export const NOTHING_CHOSEN = { item_5: '', item_6: '', item_7: '', item_9: '', type: '' } satisfies Booking;

type StepAfterChoice = 'AppointmentStep6' | 'AppointmentStep7' | 'AppointmentStep8';

/** The choice that has led to a step. */
const LEADING_TO: Record<StepAfterChoice, (opened: Booking) => Booking> = {
  AppointmentStep6: () => ({ item_5: '', item_6: '' }),
  AppointmentStep7: () => ({ item_5: '', item_6: '' }),
  AppointmentStep8: ({ type }) => ({ item_7: '', item_9: '', ...(type === 'doctor' && { item_6: '' }) }),
};

/**
 * The way back from a step. What has been chosen since it opened goes, whatever it is, and so does the choice that has
 * led there: nothing may go out with another clinic or doctor.
 */
export const useTurnBack = (step: StepAfterChoice) => {
  const { read, begin } = useBooking();
  const { goBack: leave } = useAppNavigation();
  const [opened] = useState(read);
  return () => {
    begin({ ...opened, ...LEADING_TO[step](opened) });
    leave();
  };
};
