import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch, useAppSelector } from '@/store';
import { endHospitalLink, linkState } from '@/store/hospitalLink';
import { getUserMe } from '@/store/loaders/getUserMe';
import { tellFailure } from '@/store/modal';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { enterKnown } from './completeSignIn';

const { AUTH_STACK, PRE_STACK } = ROUTER_PATH;

export const useConnectHospital = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { hospital, valueDob, isFormSent } = useParams<'ConnectHospital'>();
  const { user } = useAppSelector(userState);
  const { isSyncHospital } = useAppSelector(linkState);

  useEffect(() => {
    const getUser = async () => {
      const reply = await dispatch(getUserMe());
      if (reply.success) return;
      dispatch(tellFailure());
    };
    void getUser();
  }, [dispatch]);

  const connectAnother = () =>
    navigation.navigate(AUTH_STACK.CHOOSE_HOSPITAL, {
      valueCidPass: user.profile?.cid,
      valueEmailPhone: user.profile?.mobile_no,
      valueDob,
      isFormSent,
      refresh: true,
    });

  const goHome = () => {
    if (!isSyncHospital) {
      dispatch(enterKnown(navigation, user, 'replace'));
      return;
    }
    dispatch(endHospitalLink());
    navigation.reset(PRE_STACK);
  };

  return { hospital, connectAnother, goHome };
};
