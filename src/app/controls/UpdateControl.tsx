import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { listConfig } from '@/store/vitals';
import { isUpdateNeeded } from '@/utils/appVersion';
import { front, useFront } from '@/utils/front';
import type { AppNavigation } from '@/utils/navigation';
import { isWithDoctor } from '@/utils/sparingCall';

/** The first screen looks by itself, and beyond the last one nothing leads. */
const SETTLED: (string | undefined)[] = [ROUTER_PATH.AUTH_STACK.SPLASH, ROUTER_PATH.HOME_STACK.FORCE_UPDATE];

/** The server's word may come when the start has gone on without it. Only a doctor is heard out, or waited for. */
export const UpdateControl = ({ navigation }: { navigation: AppNavigation }) => {
  const config = useAppSelector(listConfig);
  const { place } = useAppSelector(visitState);
  const isSettled = useFront(() => SETTLED.includes(front.screen()?.name));
  // Nobody need believe that the update has ended the visit.
  const isHeardOut = !useFront(isWithDoctor);
  const mayStop = !isSettled && isHeardOut && !place;

  useEffect(() => {
    if (mayStop && isUpdateNeeded(config)) navigation.reset(ROUTER_PATH.HOME_STACK.FORCE_UPDATE, { config });
  }, [mayStop, config, navigation]);

  return null;
};
