import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { listConfig } from '@/store/vitals';
import { useAppNavigation } from '@/utils/navigation';
import { portalAddress } from './portalAddress';
import { TelePage } from './TelePage';

/** The external teleconsultation portal. */
const Ombrix = () => {
  const { language } = useText();
  const { is_vitaroConfig, ombrixUser } = useAppSelector(userState);
  const base = useAppSelector(listConfig).ombrix?.base_uri;
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const navigation = useAppNavigation();
  // Chosen once: a later change must not throw the person out of the page.
  const [address] = useState(() => portalAddress({ isTelemedicine: !is_vitaroConfig, base, ombrixUser, language }));
  /** A way in may serve but once. */
  const enterAnew = () => navigation.replace(ROUTER_PATH.HOME_STACK.OMBRIX.PRE);
  const room = { paddingTop: top || width * 0.03, paddingBottom: bottom };
  return <TelePage address={address} recording="trusted" onRetry={enterAnew} room={room} />;
};

export default Ombrix;
