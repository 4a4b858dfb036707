import { NavigationContainerRefContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { handleDisplayNotification } from '@/hooks/displayNotification';
import { useNotification } from '@/hooks/useNotification';
import { links } from '@/platform/links';
import { push, type PushData } from '@/platform/push';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { Event } from '@/utils/Event';
import { holdLaunchLink, holdLink } from '@/utils/launch';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { LOCKED } from '@/utils/sparingCall';

/** Listens for messages while somebody is signed in, and for links always. */
export const NotificationControl = () => {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useAppNavigation();
  const { user } = useAppSelector(userState);
  const { handleRouteNotification, handleRouteDeepLink } = useNotification({ navigation });
  const detach = useRef<(() => void)[]>([]);

  const unsubscribe = useCallback(() => {
    for (const stop of detach.current.splice(0)) stop();
  }, []);

  useEffect(() => unsubscribe, [unsubscribe]);

  // What it opens would be closed again.
  const isLocked = useCallback((): boolean => {
    const open = container?.getRootState()?.routes;
    return !open || open.some(({ name }) => LOCKED.includes(name));
  }, [container]);

  // Renewed with the person; the message listeners themselves stay attached through it.
  useEffect(() => {
    // The logout of the telemedicine build leaves the listeners attached.
    const openIfSignedIn = ({ data }: { data?: PushData }): boolean => {
      if (!settings.api_token || isLocked()) return false;
      handleRouteNotification({ data });
      return true;
    };
    const subscribe = () => {
      if (detach.current.length) return;
      detach.current = [
        push.onMessage(handleDisplayNotification),
        push.onOpened(openIfSignedIn),
        push.onPress(openIfSignedIn),
      ];
    };
    Event.on('SUBSCRIBE_MESSAGING', subscribe);
    Event.on('UNSUBSCRIBE_MESSAGING', unsubscribe);
    return () => {
      Event.off('SUBSCRIBE_MESSAGING', subscribe);
      Event.off('UNSUBSCRIBE_MESSAGING', unsubscribe);
    };
  }, [user, isLocked, handleRouteNotification, unsubscribe]);

  useEffect(() => void holdLaunchLink(), []);

  useEffect(
    () =>
      links.listen((url) => {
        if (isLocked()) holdLink(url);
        else handleRouteDeepLink({ url });
      }),
    [isLocked, handleRouteDeepLink],
  );

  return null;
};
