import { useEffect, useState } from 'react';
import type { VaccineGroup } from '@/services/types/health';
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
  const [groups, setGroups] = useState<VaccineGroup[]>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (patientId === undefined) return undefined;
    // An answer that comes late must not replace that of a later question.
    let isOver = false;
    VaccinesService.GET_VACCINE_GROUP_LIST(patientId, keyword ? { keyword } : {}).then((reply) => {
      if (isOver) return;
      if (reply.success) setGroups(reply.data ?? []);
      setFailed(!reply.success);
    });
    return () => {
      isOver = true;
    };
  }, [patientId, keyword, attempt]);

  return { search, setSearch, groups, hasFailed, tryAgain: () => setAttempt(attempt + 1) };
};
