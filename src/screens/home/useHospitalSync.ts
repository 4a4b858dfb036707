import { ROUTER_PATH } from '@/constants/routerPath';
import { storage } from '@/platform/storage';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSyncHospital, setSyncID } from '@/store/hospitalLink';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';

export const useHospitalSync = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { isToBuy } = useParams<'HospitalSync'>();
  const { profile } = useAppSelector(userState).user;

  /** The first screen of the sign-in reads which step is due. */
  const handleConnect = async () => {
    const userId = await storage.getItem('user_uuid').catch(() => null);
    const isIdentified = !!userId && !!(profile?.cid || profile?.passport);
    dispatch(isIdentified ? setSyncHospital(true) : setSyncID(true));
    navigation.reset(ROUTER_PATH.STARTER);
  };

  return { isToBuy, handleConnect, handleSkip: navigation.goBack };
};
