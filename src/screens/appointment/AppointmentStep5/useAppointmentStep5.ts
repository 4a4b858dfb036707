import { useEffect, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoadingWhile } from '@/hooks/useLoadingWhile';
import { useOnReturn } from '@/hooks/useOnReturn';
import { usePagedList } from '@/hooks/usePagedList';
import { type Booking, hospitalOf, isChosen, NOTHING_CHOSEN, useBooking } from '@/screens/shared/appointments/booking';
import { clinicService } from '@/services/clinicService';
import type { Clinic, Doctor } from '@/services/types/appointment';
import { useAppNavigation } from '@/utils/navigation';
import { useSearch } from '../components';
import { useClinicChoice } from '../useClinicChoice';
import { useTopRanks } from './useTopRanks';

const SEARCH_MS = 500;
/** The page shows the first clinics only; the next step has them all. */
const SHOWN = 9;

export const useAppointmentStep5 = () => {
  const navigation = useAppNavigation();
  const { booking, read, change } = useBooking();
  const { chooseClinic, chooseDoctor } = useClinicChoice();
  const hospital = hospitalOf(booking);
  const [marked, setMarked] = useState<Clinic['id']>();
  const [isRefreshing, setRefreshing] = useState(false);

  const search = useSearch(SEARCH_MS, booking.text_5);
  const { keyword } = search;
  const clinics = usePagedList(
    clinicService.GET_CLINICS_LIST_BY_ACCOUNT_KEY,
    hospital && [hospital.key, { per_page: SHOWN, keyword: keyword || undefined }],
    { keeps: true },
  );
  const { topRanks, refresh: refreshTopRanks } = useTopRanks(
    isChosen(booking.otherPatient) ? undefined : hospital?.patient?.id,
  );

  // Somebody who goes back a step finds the search again.
  useEffect(() => {
    if ((read().text_5 ?? '') !== keyword) change({ text_5: keyword });
  }, [keyword, read, change]);

  useOnReturn(() => {
    void clinics.refresh();
    void refreshTopRanks();
  });

  // All at once, or what comes late would push away what a finger is about to press.
  const isReady = !!topRanks && (!!clinics.items || !clinics.isLoading);
  useLoadingWhile(!isReady);

  const openAll = (choiceItem5: Booking['choiceItem5']) => {
    change({ ...NOTHING_CHOSEN, choiceItem5 });
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_6);
  };

  return {
    isReady,
    search,
    clinics,
    marked,
    topRanks,
    reloadTopRanks: () => void refreshTopRanks(),
    isRefreshing,
    refresh: async () => {
      setRefreshing(true);
      await Promise.all([clinics.reload(), refreshTopRanks()]);
      setRefreshing(false);
    },
    chooseClinic: async (clinic: Clinic) => {
      setMarked(clinic.id);
      await chooseClinic(clinic, { choiceItem5: 'bypass' });
      setMarked(undefined);
    },
    chooseTopDoctor: (doctor: Doctor) => chooseDoctor(doctor, { type: 'doctor' }),
    chooseFoundDoctor: (doctor: Doctor) => chooseDoctor(doctor),
    openSymptoms: () => openAll('symptoms'),
    openClinics: () => openAll('clinic'),
  };
};
