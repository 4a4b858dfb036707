import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { paymentService } from '@/services/paymentService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useRequest } from '@/utils/useRequest';
import { isRefusal } from './refusals';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

export const usePaymentMoreDetails = () => {
  const { isEtax } = useParams<'PaymentMoreDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const steps = useAppSelector(paymentState);
  const { dozEdave } = useAppSelector(userState);

  const isMember = Object.keys((dozEdave && dozEdave.dozedave_member) || {}).length > 0;
  const [points, setPoints] = useState<'need' | 'unNeed'>('need');
  const [language, setLanguage] = useState<'th' | 'en'>('th');
  const [remarks, setRemarks] = useState('');

  const confirm = async () => {
    if (!steps.step_1) return;
    const { id } = steps.step_1;
    const reply = await request(() => paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(id), { silent: true });
    if (!reply) return;
    if (isRefusal(reply)) {
      navigation.navigate(PAYMENT_HISTORY.RESULTS, { is_success: 'false', is_payment: true });
      return;
    }
    if (!reply.success) {
      // What has been typed stays for the next try.
      dispatch(
        setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
      );
      return;
    }
    const step_2 = { ...(isMember && { dozEdave: points === 'need' }), language, remarks };
    dispatch(setPayment({ ...steps, step_2 }));
    navigation.navigate(PAYMENT_HISTORY.CHECK_OUT);
  };

  return {
    asksForLanguage: !isEtax,
    isMember,
    points: isMember ? points : undefined,
    setPoints,
    language,
    setLanguage,
    remarks,
    setRemarks,
    confirm,
  };
};
