import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppSelector } from '@/store';
import { listConfig } from '@/store/vitals';
import { isUpdateNeeded } from '@/utils/appVersion';
import { front, useFront } from '@/utils/front';
import type { AppNavigation } from '@/utils/navigation';
import { isAtVisit, isInCall } from '@/utils/sparingCall';

/** The first screen looks by itself, and beyond the last one nothing leads. */
const SETTLED: (string | undefined)[] = [ROUTER_PATH.AUTH_STACK.SPLASH, ROUTER_PATH.HOME_STACK.FORCE_UPDATE];

/** The server's word may come when the start has gone on without it. Only a doctor is heard out, or waited for. */
export const UpdateControl = ({ navigation }: { navigation: AppNavigation }) => {
  const config = useAppSelector(listConfig);
  const mayStop = useFront(() => !SETTLED.includes(front.screen()?.name) && !isInCall() && !isAtVisit());

  useEffect(() => {
    if (mayStop && isUpdateNeeded(config)) navigation.reset(ROUTER_PATH.HOME_STACK.FORCE_UPDATE, { config });
  }, [mayStop, config, navigation]);

  return null;
};
