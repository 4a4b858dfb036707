import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import type { ReceiptBody } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { postRequestReceiptByInvoiceID } from '@/store/loaders/postRequestReceiptByInvoiceID';
import { paymentState } from '@/store/payment';
import { useAppNavigation } from '@/utils/navigation';

/** Asks for the receipt of the invoice that the person has chosen, and goes on to what became of it. */
export const useReceiptRequest = () => {
  const { step_1, step_2, member_id } = useAppSelector(paymentState);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();

  return async ({ type, ...fields }: Omit<ReceiptBody, 'member_id' | 'lang'>): Promise<void> => {
    if (!step_1) return;
    const params: ReceiptBody = {
      type,
      ...(member_id && { member_id }),
      ...fields,
      ...(type !== 'etax' && step_2 && { lang: step_2.language }),
    };
    const reply = await request(() => dispatch(postRequestReceiptByInvoiceID({ invioceID: step_1.id, params })), {
      silent: true,
      unsure: 'app.unsure.sent',
    });
    if (!reply) return;
    const error_code = 'message' in reply ? reply.message : undefined;
    const open = () =>
      navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.RESULTS, {
        is_success: reply.success ? 'true' : 'false',
        is_pickUp: true,
        ...(type === 'etax' && !!error_code && { error_code }),
      });
    whenInFront(open, {
      type: reply.success ? 'success' : 'fail',
      title: `payment.result.address.${reply.success ? 'success' : 'fail'}`,
    });
  };
};
