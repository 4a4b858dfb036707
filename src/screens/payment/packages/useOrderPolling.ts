import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { HospitalAccount, Id } from '@/services/types/core';
import type { PackageOrder } from '@/services/types/package';
import type { Amount } from '@/services/types/payment';
import { useAppSelector } from '@/store';
import { billNamed } from '@/store/dues';
import type { Claim } from '../PaymentResult/outcome';
import { tellPayment } from '../tellPayment';

interface Ordered {
  patientId?: Id;
  orderId?: Id;
  /** By what the person knows it. */
  account?: HospitalAccount | null;
  total?: Amount | null;
  /** The provider's page is in sight. */
  isPageOpen?: boolean;
}

/** How the payment of an order stands. The app follows it, also after somebody has left the provider's page for good. */
export const useOrderPolling = (isAsking: boolean, ordered: Ordered, onSettled: (order: PackageOrder) => void) => {
  const { patientId, orderId, account, total, isPageOpen } = ordered;
  const id = `order ${orderId}`;
  const { course, order } = useAppSelector((root) => billNamed(root, id)) ?? {};
  const about = {
    bill: { id, account, total_net_amt: total },
    order: { id: orderId!, patientId: patientId!, isSilent: isPageOpen },
  };
  /** The person sees on a screen how it stands. */
  const show = (claim: Claim) => tellPayment({ what: 'showing', ...about, claim });

  const open = useEffectEvent(() => tellPayment({ what: 'opened', ...about }));
  const settle = useEffectEvent((claim: Claim, record: PackageOrder) => {
    show(claim);
    onSettled(record);
  });

  const isNamed = patientId !== undefined && orderId !== undefined;
  useEffect(() => {
    if (!isAsking || !isNamed) return undefined;
    open();
    return () => tellPayment({ what: 'left', id });
  }, [isAsking, isNamed, id]);

  // Whoever has opened something else meanwhile learns it on coming back, or on leaving.
  const isShown = useIsFocused() && isAsking;
  const outcome = isShown ? course?.outcome : undefined;
  const record = order?.record;
  useEffect(() => {
    if (outcome && record) settle(outcome, record);
  }, [outcome, record]);

  return { show, hearPage: () => tellPayment({ what: 'spoke', id }) };
};
