import { useEffect, useMemo, useState } from 'react';
import type { BirthTimeRange } from '@/components/modals/BirthTime';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoadingWhile } from '@/hooks/useLoadingWhile';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useRecordOwner } from '@/screens/shared/records';
import type { RiskCondition } from '@/screens/shared/records/listFalse';
import type { ApiResult } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { loadVaccines } from './loadVaccines';
import { childMonths, childSchedules, suggestionGroups } from './suggestions';

/** The loading modal stays until the lists have settled. */
const SETTLE_MS = 1500;
const useIsSettled = (data: unknown) => {
  const [settled, setSettled] = useState(data);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(data), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [data]);
  return settled === data;
};

const NO_CONDITIONS: RiskCondition[] = [];

export const useVaccinesList = () => {
  const { listQuiz = NO_CONDITIONS, member } = useParams<'VaccinesList'>();
  const { navigate, goBack } = useAppNavigation();
  const { patients, profile } = useAppSelector(userState).user;
  const hospital = useAppSelector(selectCurrentHospital);
  const config = useAppSelector(listConfig);
  const owner = useRecordOwner(member);
  const { patientId, memberId } = owner;
  const [childRangeMonth, setChildRangeMonth] = useState<BirthTimeRange>();

  const { data, isLoading, reload } = useLoad(
    loadVaccines,
    patientId !== undefined && [{ patientId, memberId, accountKey: hospital ? hospital.key : undefined, listQuiz }],
  );
  useOnReturn(reload);
  useLoadingWhile(!useIsSettled(data) || isLoading);

  /** What the list of records asks for, for one part of the load. */
  const stateOf = (part?: ApiResult<unknown>) => ({
    isLoading: patientId !== undefined && !data,
    hasFailed: part?.success === false,
    reload,
  });
  const { packages, suggestions, masters, bought, history } = data ?? {};
  const months = childMonths(member, patients, patientId);
  const { birth_date: birthDate } = (member ? member.detailsMember?.member_user?.profile : profile) ?? {};

  return {
    owner,
    suggestion: {
      isOn: config?.features?.vaccine_suggestion !== false,
      packages: packages?.success ? (packages.data ?? []) : [],
      state: stateOf(suggestions),
      ...useMemo(
        () => suggestionGroups((suggestions?.success && suggestions.data) || {}, birthDate),
        [suggestions, birthDate],
      ),
    },
    child:
      months === undefined
        ? undefined
        : {
            months,
            childRangeMonth,
            setChildRangeMonth,
            /** The schedule stands without the server, which only says more about each vaccine. */
            state: stateOf(),
            schedules: childSchedules(suggestions?.success ? suggestions.data?.suggestions : undefined),
            masters: Object.entries((masters?.success && masters.data) || {}).map(([keyMap, vaccine]) => ({
              keyMap,
              ...vaccine,
            })),
          },
    bought: { state: stateOf(bought), list: bought?.success ? (bought.data ?? []) : [] },
    history: { state: stateOf(history), list: history?.success ? (history.data ?? []) : [], listQuiz },
    add: () => navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.ADD_VACCINES, { data: {}, listQuiz }),
    /** Past the questions that an adult has answered on the way. */
    leave: () => (member ? goBack() : navigate(ROUTER_PATH.BOTTOM_BAR.MYHEALTH_STACK)),
  };
};
