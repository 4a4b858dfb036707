import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useText } from '@/lang';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import { useBooking } from '@/screens/shared/appointments/booking';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useDebounce } from '@/utils/useDebounce';

const TYPING_MS = 1300;

export interface Shown<Item> {
  /** Absent until the first answer, and after a failure. */
  items?: Item[];
  hasFailed?: boolean;
}

export const useHealthAssessment = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const account_key = hospital ? hospital.key : undefined;
  const { language } = useText();
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search.trim(), TYPING_MS);

  const offered = useLoad(
    healthAssessmentService.GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY,
    account_key && [account_key, { target: 'general', lang: language, ...(keyword && { keyword }) }],
    { keeps: true },
  );
  const answered = useLoad(
    healthAssessmentService.GET_HISTORY_ASSESSMENT_BY_PATIENT_ID,
    account_key && [{ account_key }],
    { covers: true },
  );
  const reload = () => Promise.all([offered.reload(), answered.reload()]);
  useOnReturn(() => Promise.all([offered.refresh(), answered.refresh()]));

  // A booking that was left in the middle of its assessment has ended: what opens from here is no part of it.
  const { change } = useBooking();
  useFocusEffect(useCallback(() => change({ appointment_to_assessment: false }), [change]));

  const shown = <Item>({ data, hasFailed }: { data?: Item[]; hasFailed: boolean }): Shown<Item> =>
    account_key ? { items: data, ...(hasFailed && { hasFailed }) } : { items: [] };

  return {
    search,
    setSearch,
    /** What is shown does not answer the search yet. Said once: the loading modal may lie above both lists. */
    isSearching: search.trim() !== keyword || (offered.isLoading && !answered.isLoading),
    offered: shown(offered),
    answered: shown(answered),
    reload,
  };
};
