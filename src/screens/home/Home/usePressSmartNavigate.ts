import { ROUTER_PATH } from '@/constants/routerPath';
import type { SmartNavigation } from '@/services/types/home';
import { useAppDispatch } from '@/store';
import { setCurrentAppointment } from '@/store/appointment';
import { useAppNavigation } from '@/utils/navigation';

/** What is done about it is done in the member's name. */
const memberOf = ({ member_id }: SmartNavigation) => (member_id ? { member_id } : {});

/** Opens what a card is about. A place in a queue has nothing more to tell. */
export const usePressSmartNavigate = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  const openAppointment = (item: SmartNavigation, isToday: boolean) => {
    // The screen shows what the card knows until it has the whole record.
    const { clinic, ...known } = item;
    dispatch(setCurrentAppointment({ ...known, clinic: typeof clinic === 'string' ? undefined : clinic }));
    navigate(ROUTER_PATH.HOME_STACK.YOUR_APPOINTMENT, {
      appointment_id: item.appointment_id,
      ...memberOf(item),
      isCurrentAppointment: true,
      ...(isToday && { isCardSmartNavigation: true }),
    });
  };

  return (item: SmartNavigation): void => {
    switch (item.cardKey) {
      case 'appointments':
        return openAppointment(item, false);
      case 'today_visits':
        return openAppointment(item, true);
      case 'payments':
        return navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.DETAILS, {
          ...memberOf(item),
          invoice_id: item.id,
          isHistory: false,
        });
      default:
    }
  };
};
