import { useEffect, useState } from 'react';
import { usePagedList } from '@/hooks/usePagedList';
import { hospitalOf, useBooking } from '@/screens/shared/appointments/booking';
import { clinicService } from '@/services/clinicService';
import { useParams } from '@/utils/navigation';
import { useSearch } from '../components';

/** So long the person can read that something is looked for, however fast the answer is. */
const WAIT_MS = 1500;
const SEARCH_MS = 1500;

/** The clinics that treat the symptom. How many the first answer holds decides how they are shown. */
export const useSymptomClinics = () => {
  const { symptoms } = useParams<'SearchClinicAppointment'>();
  const { booking } = useBooking();
  const search = useSearch(SEARCH_MS);
  const [hasWaited, setWaited] = useState(false);
  const [mode, setMode] = useState<'single' | 'multiple'>();

  const [account_keys] = useState(hospitalOf(booking)?.key);
  const clinics = usePagedList(
    clinicService.GET_CLINICS_LIST_BY_SYMPTOM_ID,
    symptoms && [symptoms.id, { per_page: 15, keyword: search.keyword || undefined, account_keys }],
  );
  if (!mode && clinics.items) setMode(clinics.items.length > 1 ? 'multiple' : 'single');

  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    search,
    clinics,
    mode,
    hasFailed: !mode && clinics.hasFailed,
    isWaiting: mode ? !hasWaited : !clinics.hasFailed || clinics.isLoading,
  };
};
