import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { translate } from '@/lang';
import { showAlert } from '@/platform/alert';
import { presentSession } from '@/services/session';
import { useAppDispatch } from '@/store';
import { logout } from '@/store/loaders/logout';
import type { RootState } from '@/store/types';
import { isWaiting, visitState } from '@/store/visit';
import { Event, type HttpErrorEvent } from '@/utils/Event';
import { front } from '@/utils/front';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { isAtVisit, isInCall } from '@/utils/sparingCall';

/** The sign-in and PIN screens report the failures of these themselves. */
const IGNORED_PATHS = [
  '/user-api/otps',
  '/user-api/login',
  '/user-api/logout',
  '/user-api/users/me/logins/pin',
  '/user-api/users/me/logins/rsa',
];

const SESSION_ENDED = ['USER_INACTIVE', 'TOKEN_INVALID'];

/** These have tokens of their own, and know nothing of the session with the health API. */
const OTHER_BACK_ENDS = ['qar', 'ombrix'];

export const isSessionEnded = ({ error, payload }: HttpErrorEvent): boolean =>
  !!settings.api_token &&
  !OTHER_BACK_ENDS.includes(payload.authService?.authKey ?? '') &&
  !IGNORED_PATHS.includes(payload.url) &&
  error.status === 401 &&
  SESSION_ENDED.includes(error.data?.error_code ?? '');

/** Ends the session: when the server says so, and whenever a part of the app asks. */
export const HttpErrorControl = ({ navigation }: { navigation: AppNavigation }) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();

  useEffect(() => {
    let alerting = false;

    const endSession = async () => {
      const forgotten = dispatch(logout());
      // At once: what the screens know of the person is gone.
      navigation.reset(ROUTER_PATH.STARTER);
      await forgotten;
    };

    let running: Promise<void> | undefined;
    const handleLogout = (): Promise<void> => {
      running ??= endSession().finally(() => {
        running = undefined;
      });
      return running;
    };

    const tellEnd = (onRead: () => void, onReturn?: () => void) => {
      const development = settings.env === 'dev';
      const lines = [
        'Please Log in again.',
        onReturn && translate('app.visit.leavesQueue'),
        development && ' (แสดงเฉพาะ Dev Mode หากกด Cancel แล้วจะไม่ต้องไป Logout)',
      ];
      const toVisit = isWaiting(getState()) ? 'app.visit.returnToRoom' : 'app.visit.return';
      showAlert('Your session has expired', lines.filter(Boolean).join('\n'), [
        { text: 'OK', style: 'cancel', onPress: onRead },
        ...(development ? [{ text: 'Cancel (Dev Mode Only)' }] : []),
        ...(onReturn ? [{ text: translate(toVisit), onPress: onReturn }] : []),
      ]);
    };

    /** The way on from there ends a visit, too: the doctor is heard out first. */
    const tellEndWhen = (mayTell: () => boolean, visitGoesOn = false) => {
      if (alerting) return;
      alerting = true;
      const session = presentSession();
      const tellAgain = () => {
        alerting = false;
        tellEndWhen(mayTell, visitGoesOn);
      };
      const onRead = () => {
        if (mayTell()) {
          void handleLogout().finally(() => {
            alerting = false;
          });
          return;
        }
        // The doctor has called beneath the message.
        tellAgain();
      };
      const onReturn = () => {
        Event.emit('VISIT_NEWS', { what: 'entering' });
        tellAgain();
      };
      front.once(mayTell, () => {
        // Somebody may have signed out meanwhile.
        if (session !== presentSession()) alerting = false;
        else tellEnd(onRead, visitGoesOn && visitState(getState()).place ? onReturn : undefined);
      });
    };

    const checkFailure = (event: HttpErrorEvent) => {
      // A visit needs no session: who waits for the doctor need not lose the place in the queue.
      if (isSessionEnded(event)) tellEndWhen(() => !isInCall() && !isAtVisit(), true);
    };

    const checkSignIn = () => {
      // Only the telemedicine build signs in there. Without it no doctor can be reached.
      if (settings.api_token && settings.is_vitaroConfig === false) tellEndWhen(() => !isInCall());
    };

    const forceLogout = () => void handleLogout();

    Event.on('NEW_HTTP_ERROR', checkFailure);
    Event.on('SIGN_IN_ENDED', checkSignIn);
    Event.on('FORCE_LOGOUT', forceLogout);
    return () => {
      Event.off('NEW_HTTP_ERROR', checkFailure);
      Event.off('SIGN_IN_ENDED', checkSignIn);
      Event.off('FORCE_LOGOUT', forceLogout);
    };
  }, [dispatch, getState, navigation]);

  return null;
};
