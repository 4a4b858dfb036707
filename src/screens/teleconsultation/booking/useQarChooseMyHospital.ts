/*
 * Finds the position of the device, asks the service for hospitals with it, and keeps the choice
 * of group and hospital for the screen. findHospitals turns each outcome into one Found value,
 * which load puts into the state; as long as that state is undefined, an answer is awaited.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { getLocation } from '@/platform/location';
import { ombrixService } from '@/services/ombrixService';
import type { PlatformHospital, PlatformHospitals } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { tellFailure } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';

type Group = NonNullable<PlatformHospitals['account_groups']>[number];

/** Why there is nothing to choose from: the person keeps the position private, there is none, or no answer came. */
type Failure = 'denied' | 'unavailable' | 'refused';

interface Found {
  groups: Group[];
  hospitals: PlatformHospital[];
  failure?: Failure;
  /** The answer is none that the app understands. */
  isOdd?: boolean;
}

const NOTHING: Found = { groups: [], hospitals: [] };

const findHospitals = async (): Promise<Found> => {
  const located = await getLocation();
  if (located.outcome !== 'done') return { ...NOTHING, failure: located.outcome };
  const reply = await ombrixService.GET_ACCOUNT_GROUP_HOSPITAL('sbg', located.position);
  if (!reply.success) return { ...NOTHING, failure: 'refused' };
  const { account_groups, accounts } = reply.data ?? {};
  // A reply can succeed and still lack a list. One missing list is enough for 'refused', and isOdd
  // makes load show a message as well.
  const isOdd = !Array.isArray(account_groups) || !Array.isArray(accounts);
  return {
    groups: Array.isArray(account_groups) ? account_groups : [],
    hospitals: Array.isArray(accounts) ? accounts : [],
    ...(isOdd && { isOdd, failure: 'refused' }),
  };
};

export const useQarChooseMyHospital = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const callSteps = useAppSelector(callingState);
  const [found, setFound] = useState<Found>();
  const [groupId, setGroupId] = useState<Group['id']>();
  const [chosen, setChosen] = useState<PlatformHospital['id']>();
  const isLeft = useRef(false);

  const load = useCallback(async () => {
    const answer = await findHospitals();
    // Once the screen is gone, a late answer must not open a message over another one.
    if (isLeft.current) return;
    setFound(answer);
    if (answer.isOdd) dispatch(tellFailure());
  }, [dispatch]);

  useEffect(() => {
    // The effect can run again after its cleanup, as in React's strict mode; with the flag still
    // true, each later answer would be dropped.
    isLeft.current = false;
    void load();
    return () => {
      isLeft.current = true;
    };
  }, [load]);

  const { groups, hospitals, failure } = found ?? NOTHING;
  // Until a group is pressed, the first one counts: with groups 1 and 2 that is 1, until
  // setGroup(2). A pressed group stays chosen through a retry.
  const group = groupId ?? groups[0]?.id;

  return {
    isLoading: !found,
    failure,
    groups,
    group,
    setGroup: setGroupId,
    hospitals: groups.length ? hospitals.filter(({ account_group_id }) => account_group_id === group) : [],
    chosen,
    handlePressHospital: (hospital: PlatformHospital) => {
      setChosen(hospital.id);
      // Comes before the dispatch, so listeners still find the earlier hospital in the store.
      Event.emit('GET_SITE_CONFIG', hospital.id);
      dispatch(setCallingStep({ ...callSteps, hospital }));
      navigate('RightsTreatment');
    },
    retry: () => {
      // Makes isLoading true again and takes the old failure away while the new request runs.
      setFound(undefined);
      void load();
    },
  };
};
