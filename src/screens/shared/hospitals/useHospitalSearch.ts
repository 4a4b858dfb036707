import { useState } from 'react';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useDebounce } from '@/utils/useDebounce';

const TYPING_MS = 1500;

/** What the person looks for, and at which hospital. */
export const useHospitalSearch = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search.trim(), TYPING_MS);
  return {
    accountKey: hospital ? hospital.key : undefined,
    search,
    setSearch,
    keyword,
    isTyping: search.trim() !== keyword,
  };
};
