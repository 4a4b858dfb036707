import { useMemo } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { PushData, PushMessage } from '@/platform/push';
import { store } from '@/store';
import { isAtBank } from '@/store/dues';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { getFcmToken } from '@/utils/getFcmToken';
import { takeHeldLink, takePressedMessage } from '@/utils/launch';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { handleDisplayNotification } from './displayNotification';

const { APPOINTMENT_STACK, BOTTOM_BAR, MYPROFILE_STACK, TAB_STACK } = ROUTER_PATH;

/** A caller inside the app may bring its own navigation; a push message never does. */
type RoutingData = PushData & { navigation?: AppNavigation };

const openTarget = (navigation: AppNavigation, data: PushData): void => {
  const id = data.click_id || data.source_id;
  const member = data.member_id ? { member_id: data.member_id } : {};
  const patient = data.patient_id ? { patient_id: data.patient_id } : {};

  switch (data.click_action) {
    case 'OPEN_FAMILY_GIVER':
      return navigation.interrupt(MYPROFILE_STACK.MY_FAMILY.HOME, { isNotifiction: 'myFamily.caregiver' });
    case 'OPEN_FAMILY_MEMBER':
      return navigation.interrupt(MYPROFILE_STACK.MY_FAMILY.HOME, { isNotifiction: 'myFamily.membership' });
    case 'OPEN_APPOINTMENT':
      return navigation.interrupt(APPOINTMENT_STACK.YOUR_APPOINTMENT, {
        isNotificationAppointment: true,
        appointment_id: id,
        ...member,
        ...patient,
        ...(data.member_id && data.patient_id && { isMemberAppointment: true }),
      });
    case 'OPEN_INVOICE':
      return navigation.interrupt(MYPROFILE_STACK.PAYMENT_HISTORY.DETAILS, { invoice_id: id, ...member });
    default:
      // Where the queue number stands, whichever tab is open.
      return navigation.navigate(TAB_STACK, { screen: BOTTOM_BAR.HOME_STACK });
  }
};

/** Opens the screen that a notification points to, above what the person is doing. */
export const routeNotification = (navigation: AppNavigation, data: RoutingData = {}): void => {
  const { navigation: own, ...target } = data;
  openTarget(own ?? navigation, target);
  Event.emit('GET_SMARTNAVIGATE');
  Event.emit('GET_COUNT_NOTIFICATION');
};

/** Every link tells how a payment ended, whatever its scheme, host and path. */
export const routeDeepLink = (navigation: AppNavigation, url?: string | null): void => {
  if (!url) return;
  const query = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]);
  // It ends the checkout of its own bill. Whatever else is in front has nothing to do with it.
  const open = isAtBank(store.getState(), front.screen()?.key) ? navigation.navigate : navigation.interrupt;
  open(MYPROFILE_STACK.PAYMENT_HISTORY.RESULTS, {
    is_success: query.get('success') ?? undefined,
    is_dozedave: query.get('dozedave') ?? undefined,
    is_payment: true,
  });
};

export const useNotification = ({ navigation }: { navigation: AppNavigation }) =>
  useMemo(
    () => ({
      handleDisplayNotification,

      handleRouteNotification: ({ data }: { data?: RoutingData; notification?: PushMessage['notification'] }) =>
        routeNotification(navigation, data),

      handleRouteDeepLink: ({ url, navigation: own }: { url?: string | null; navigation?: AppNavigation }) =>
        routeDeepLink(own ?? navigation, url),

      /** Opens what launched the app, or what came while it was locked. */
      handleCheckInitRoute: async (): Promise<void> => {
        try {
          const link = takeHeldLink();
          // What a message points to belongs to a person: a guest's visit leaves it to the next sign-in.
          const pressed = settings.api_token ? await takePressedMessage() : null;
          if (pressed) routeNotification(navigation, pressed.data);
          else routeDeepLink(navigation, link);
        } catch (error) {
          console.warn('What launched the app could not be opened.', error);
        }
      },

      handleCheckNotificationAvailable: async () => {
        try {
          const hasNotiAvailable = (await permissions.check('notifications')) === 'granted';
          settings.has_notification_available = hasNotiAvailable;
          return { hasNotiAvailable };
        } catch {
          settings.has_notification_available = false;
          return undefined;
        }
      },

      handleRequestNotification: async () => {
        try {
          const { status } = await getFcmToken();
          const hasNotiAvailable = status === 'granted';
          settings.has_notification_available = hasNotiAvailable;
          if (!hasNotiAvailable) {
            showAlert(
              'Please Allow Notification Permission',
              'To stay updated with important information, this app requires permission to send you notifications.',
              [
                { text: 'Cancel', style: 'cancel' },
                { text: 'Open Settings', onPress: () => links.openSettings() },
              ],
            );
          }
          return { hasNotiAvailable };
        } catch {
          settings.has_notification_available = false;
          return undefined;
        }
      },

      handleAbandonNotification: () => links.openSettings(),
    }),
    [navigation],
  );
