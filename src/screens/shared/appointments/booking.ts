import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { Clinic, Doctor } from '@/services/types/appointment';
import type { HospitalAccount, Id } from '@/services/types/core';
import { useAppSelector } from '@/store';
import {
  type AppointmentSteps,
  getForceAppointment,
  getSteps,
  resetAllAppointmentStep,
  setIsForceAppointment,
  setSteps,
} from '@/store/appointment';
import type { RootState } from '@/store/types';

interface Choices {
  /** The clinic chosen before the doctor. */
  item_5?: Clinic | '';
  /** The clinic confirmed for the booking. */
  item_6?: Clinic | '';
  item_7?: Doctor | 'NoneDoctor' | '';
}

/** The booking record with the services' own types. */
export type Booking = Omit<AppointmentSteps, keyof Choices> & Choices;

/** Whether something stands in a field of the booking: an empty text, list or record is as good as none. */
export const isChosen = <Value>(value: Value | '' | null | undefined): value is Value =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : !!value;

export const hospitalOf = ({ item_2 }: Booking): HospitalAccount | undefined => (isChosen(item_2) ? item_2 : undefined);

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

/** The booking that the wizard's screens pass on. `change` and `read` work on what the store holds at that moment. */
export const useBooking = () => {
  const store = useStore<RootState>();
  const booking = useAppSelector(getSteps) as Booking;
  const actions = useMemo(() => {
    const read = () => getSteps(store.getState()) as Booking;
    const begin = (record: Booking) => void store.dispatch(setSteps(record as AppointmentSteps));
    return {
      read,
      /** Sets these fields and keeps the others. */
      change: (changes: Partial<Booking>) => begin({ ...read(), ...changes }),
      /** Nothing of an earlier booking stays. */
      begin,
      /** The booking is over, or begins anew. That the lists of appointments are out of date stays true. */
      end: () => {
        const isForce = getForceAppointment(store.getState());
        store.dispatch(resetAllAppointmentStep());
        if (isForce) store.dispatch(setIsForceAppointment(true));
      },
    };
  }, [store]);
  return { booking, ...actions };
};
