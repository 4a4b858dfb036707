import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useCover } from '@/hooks/useCover';
import { useText } from '@/lang';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { Assessment, AssessmentResult } from '@/services/types/assessment';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
import { selectCurrentHospital } from '@/store/userHospitals';
import { settings } from '@/utils/settings';
import { useDebounce } from '@/utils/useDebounce';

const TYPING_MS = 1300;

export interface Loaded<Item> {
  /** Absent until the first answer, and after a failure. */
  items?: Item[];
  hasFailed?: boolean;
}

/** A list that loads as a whole. The answer to an earlier question never replaces that to a later one. */
const useWholeList = <Item>() => {
  const dispatch = useAppDispatch();
  const [list, setList] = useState<Loaded<Item>>({});
  const latest = useRef(0);

  const load = useCallback(
    async (request: () => Promise<ApiResult<Item[]>>): Promise<void> => {
      const own = (latest.current += 1);
      const reply = await request();
      if (own !== latest.current) return;
      if (reply?.success) {
        setList({ items: reply.data ?? [] });
        return;
      }
      setList({ hasFailed: true });
      dispatch(tellFailure());
    },
    [dispatch],
  );
  return [list, load] as const;
};

export const useHealthAssessment = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const accountKey = hospital ? hospital.key : undefined;
  const { language } = useText();
  const cover = useCover();
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search.trim(), TYPING_MS);
  const [offered, loadOffered] = useWholeList<Assessment>();
  const [answered, loadAnswered] = useWholeList<AssessmentResult>();
  const wanted = useRef('');
  const [found, setFound] = useState('');

  const getListHealthAssessment = useCallback(async () => {
    const keyword = wanted.current;
    if (accountKey) {
      const query = { target: 'general', lang: language, ...(keyword && { keyword }) };
      await loadOffered(() => healthAssessmentService.GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY(accountKey, query));
    }
    if (keyword === wanted.current) setFound(keyword);
  }, [accountKey, language, loadOffered]);

  const getListHistoryHealthAssessment = useCallback(async () => {
    if (!accountKey) return;
    await loadAnswered(() => healthAssessmentService.GET_HISTORY_ASSESSMENT_BY_PATIENT_ID({ account_key: accountKey }));
  }, [accountKey, loadAnswered]);

  const reload = useCallback(
    () => cover(() => Promise.all([getListHealthAssessment(), getListHistoryHealthAssessment()])),
    [cover, getListHealthAssessment, getListHistoryHealthAssessment],
  );

  useFocusEffect(
    useCallback(() => {
      // A booking that was left in the middle of its assessment has ended: what opens from here is no part of it.
      settings.appointment_to_assessment = false;
      void reload();
    }, [reload]),
  );

  useEffect(() => {
    if (wanted.current === keyword) return;
    wanted.current = keyword;
    void getListHealthAssessment();
  }, [keyword, getListHealthAssessment]);

  return {
    search,
    setSearch,
    /** What is shown does not answer the search yet. */
    isSearching: search.trim() !== found,
    offered: accountKey ? offered : { items: [] },
    answered: accountKey ? answered : { items: [] },
    reload,
  };
};
