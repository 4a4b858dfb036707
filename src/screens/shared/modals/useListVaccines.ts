import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { VaccinesService } from '@/services/VaccinesService';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useDebounce } from '@/utils/useDebounce';

const TYPING_MS = 1500;

/** The vaccines that a hospital knows, or those of them that match what is typed. */
export const useListVaccines = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search, TYPING_MS);
  const { data, hasFailed, reload } = useLoad(
    VaccinesService.GET_VACCINE_GROUP_LIST,
    patientId !== undefined && [patientId, keyword ? { keyword } : {}],
    { keeps: true },
  );
  return { search, setSearch, groups: data, hasFailed, tryAgain: reload };
};
