import { useLoad } from '@/hooks/useLoad';
import { paymentService } from '@/services/paymentService';

/** The ways to pay that a hospital accepts. */
export const usePaymentOptions = (account_key?: string) => {
  const { data, hasFailed, reload } = useLoad(paymentService.GET_PAYMENT_OPTIONS_LIST, [
    account_key ? { account_key } : undefined,
  ]);
  return { options: data, hasFailed, reload };
};
