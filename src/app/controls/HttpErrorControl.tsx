import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { showAlert } from '@/platform/alert';
import { useBiometrics } from '@/screens/shared/biometrics';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';
import { Event, type HttpErrorEvent } from '@/utils/Event';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { logout } from './logout';

/** The sign-in and PIN screens report the failures of these themselves. */
const IGNORED_PATHS = [
  '/user-api/otps',
  '/user-api/login',
  '/user-api/logout',
  '/user-api/users/me/logins/pin',
  '/user-api/users/me/logins/rsa',
];

const SESSION_ENDED = ['USER_INACTIVE', 'TOKEN_INVALID'];

export const isSessionEnded = ({ error, payload }: HttpErrorEvent): boolean =>
  !!settings.api_token &&
  !IGNORED_PATHS.includes(payload.url) &&
  error.status === 401 &&
  SESSION_ENDED.includes(error.data?.error_code ?? '');

/** Ends the session: when the server says so, and whenever a part of the app asks. */
export const HttpErrorControl = ({ navigation }: { navigation: AppNavigation }) => {
  const dispatch = useAppDispatch();
  const { deleteBiometricsKeys } = useBiometrics();

  useEffect(() => {
    let alerting = false;

    const endSession = async () => {
      dispatch(openModalLoading());
      await logout(dispatch, deleteBiometricsKeys);
      navigation.reset(ROUTER_PATH.STARTER);
      dispatch(closeModalLoading());
    };

    // A second logout could end after the next sign-in, and would undo it.
    let running: Promise<void> | undefined;
    const handleLogout = (): Promise<void> => {
      running ??= endSession().finally(() => {
        running = undefined;
      });
      return running;
    };

    const checkFailure = (event: HttpErrorEvent) => {
      if (alerting || !isSessionEnded(event)) return;
      alerting = true;
      const development = settings.env === 'dev';
      showAlert(
        'Your session has expired',
        `Please Log in again.${development ? '\n (แสดงเฉพาะ Dev Mode หากกด Cancel แล้วจะไม่ต้องไป Logout)' : ''}`,
        [
          {
            text: 'OK',
            style: 'cancel',
            onPress: () =>
              handleLogout().finally(() => {
                alerting = false;
              }),
          },
          ...(development ? [{ text: 'Cancel (Dev Mode Only)' }] : []),
        ],
      );
    };

    const forceLogout = () => void handleLogout();

    Event.on('NEW_HTTP_ERROR', checkFailure);
    Event.on('FORCE_LOGOUT', forceLogout);
    return () => {
      Event.off('NEW_HTTP_ERROR', checkFailure);
      Event.off('FORCE_LOGOUT', forceLogout);
    };
  }, [dispatch, navigation, deleteBiometricsKeys]);

  return null;
};
