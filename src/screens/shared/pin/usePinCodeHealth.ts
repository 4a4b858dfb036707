import { useCallback } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useBackButton } from '@/hooks/useBackButton';
import { useAppDispatch } from '@/store';
import { closeModalPinMyHealth } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { proveIdentity } from './ForgetPin';
import { useOwnerProof } from './useOwnerProof';

export const usePinCodeHealth = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { navigate } = navigation;

  const proof = useOwnerProof(() => {
    settings.my_health_verified = new Date().toISOString();
    dispatch(closeModalPinMyHealth());
  });

  /** Home goes in front before the gate goes away: nothing that it guards comes into sight. */
  const leave = useCallback(() => {
    navigate(ROUTER_PATH.BOTTOM_BAR.HOME_STACK);
    dispatch(closeModalPinMyHealth());
  }, [navigate, dispatch]);

  useBackButton(leave);

  return {
    proof,
    leave,
    /** The gate goes away by itself when another screen stands in front. */
    forget: () => proveIdentity(navigation),
  };
};
