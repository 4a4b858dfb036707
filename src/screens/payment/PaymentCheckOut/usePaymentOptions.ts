import { useCallback, useEffect, useState } from 'react';
import { paymentService } from '@/services/paymentService';
import type { PaymentOption } from '@/services/types/payment';
import { logFailure } from '@/store/loaders/logFailure';

/** The ways to pay that a hospital accepts. */
export const usePaymentOptions = (account_key?: string) => {
  const [options, setOptions] = useState<PaymentOption[]>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(
    () =>
      paymentService.GET_PAYMENT_OPTIONS_LIST(account_key ? { account_key } : undefined).then((reply) => {
        if (reply?.success) setOptions(reply.data ?? []);
        else logFailure('The payment methods', reply);
        setFailed(!reply?.success);
      }),
    [account_key],
  );

  useEffect(() => {
    void load();
  }, [load]);

  const reload = () => {
    setFailed(false);
    return load();
  };

  return { options, hasFailed: hasFailed && !options, reload };
};
