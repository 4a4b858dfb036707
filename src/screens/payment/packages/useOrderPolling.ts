import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { PackageOrder } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { billNamed, type Due } from '@/store/dues';
import { UNKNOWN } from '../PaymentCheckOut/checkOut';
import { beginKept, tellPayment } from '../tellPayment';

/**
 * How the payment of an order stands, on the screen that shows the provider's page or on that of the order itself. The
 * app follows it, also after both have gone.
 */
export const useOrderPolling = (due: Due | undefined, isPage: boolean, onSettled: (order: PackageOrder) => void) => {
  const screen = useRoute().key;
  const id = due?.id;
  const end = useAppSelector((root) => billNamed(root, id)?.end);
  const record = useAppSelector((root) => billNamed(root, id)?.record);

  const open = useEffectEvent(() => {
    if (!due?.order) return;
    // From now on it may be paid there.
    if (isPage) void beginKept(due, { id: due.order.id, isCharged: true });
    tellPayment(isPage ? { what: 'opened', due, screen } : { what: 'showing', due, screen, claim: UNKNOWN });
  });
  useEffect(() => {
    if (id === undefined) return undefined;
    open();
    return () => tellPayment({ what: 'left', id, screen });
  }, [id, screen]);

  const settle = useEffectEvent(() => {
    if (id !== undefined) tellPayment({ what: 'seen', id });
    if (record && end?.claim.isConfirmed) onSettled(record);
  });
  // Whoever has opened something else meanwhile learns it on coming back.
  const isToShow = useIsFocused() && !!end && !end.isTold;
  useEffect(() => {
    if (isToShow) settle();
  }, [isToShow]);

  return {
    /** As the hospital has it since. */
    record,
    hearPage: () => {
      if (id === undefined || !due?.order) return;
      tellPayment({ what: 'moved', id, screen, event: { type: 'begin', payment: { id: due.order.id } } });
    },
  };
};
