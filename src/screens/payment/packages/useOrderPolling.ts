import { useEffect, useRef } from 'react';
import { packageService } from '@/services/packageService';
import type { PackageOrder } from '@/services/types/package';
import { logFailure } from '@/store/loaders/logFailure';
import { onReturn } from '../onReturn';

type Id = PackageOrder['id'];

const EVERY_MS = 4500;

/**
 * Polling: asks the hospital for an order until it no longer waits for its money, and then tells once. A question without an
 * answer says nothing about the money: whoever changes over to the banking app often loses the connection.
 */
export const useOrderPolling = (
  isAsking: boolean,
  { patientId, orderId }: { patientId?: Id; orderId?: Id },
  onSettled: (order: PackageOrder) => void,
): void => {
  const settled = useRef(onSettled);
  useEffect(() => {
    settled.current = onSettled;
  });

  useEffect(() => {
    if (!isAsking || patientId === undefined || orderId === undefined) return undefined;
    let timer: ReturnType<typeof setInterval> | undefined;
    const stop = () => {
      clearInterval(timer);
      timer = undefined;
    };
    const checkPaymentById = async () => {
      const reply = await packageService.GET_ORDER_BY_ID(patientId, orderId);
      if (!timer) return;
      if (!reply.success) return logFailure('The order that is being paid', reply);
      const status = reply.data?.status?.key;
      if (!status || status === 'payment_pending') return;
      stop();
      settled.current(reply.data);
    };
    timer = setInterval(checkPaymentById, EVERY_MS);
    const stopListening = onReturn(checkPaymentById);
    return () => {
      stop();
      stopListening();
    };
  }, [isAsking, patientId, orderId]);
};
