import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { currentLanguage } from '@/lang';
import { dozEdaveService } from '@/services/dozEdaveService';
import { isRefusal } from '@/services/isRefusal';
import { paymentService } from '@/services/paymentService';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { FAILED } from './PaymentCheckOut/checkOut';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

export const usePaymentMoreDetails = () => {
  const { isEtax } = useParams<'PaymentMoreDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const steps = useAppSelector(paymentState);

  // Asked for here and not kept in the store: the patient of the bill may be somebody else than the home screen's.
  const patientId = steps.step_1 ? steps.step_1.patient_info?.id : undefined;
  const { data, hasFailed, reload } = useLoad(
    dozEdaveService.GET_FIT_POINT,
    patientId !== undefined && [patientId, { lang: currentLanguage() }],
    { mayBeNone: true },
  );
  const isMember = Object.keys(data?.dozedave_member ?? {}).length > 0;

  const [wish, setPoints] = useState<'need' | 'unNeed'>('need');
  const points = isMember ? wish : undefined;
  const [language, setLanguage] = useState<'th' | 'en'>('th');
  const [remarks, setRemarks] = useState('');

  const goOn = () => {
    // What the screen showed at the press is the answer, whatever has come in since.
    const step_2 = { ...(points && { dozEdave: points === 'need' }), language, remarks };
    dispatch(setPayment({ ...steps, step_2 }));
    navigation.navigate(PAYMENT_HISTORY.CHECK_OUT);
  };

  const confirm = async () => {
    if (!steps.step_1) return;
    const { id } = steps.step_1;
    const reply = await request(() => paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(id), { silent: true });
    if (!reply) return;
    // Whoever has left for another bill meanwhile must not pay this one in its place.
    if (reply.success) whenInFront(goOn);
    else if (isRefusal(reply)) navigation.navigate(PAYMENT_HISTORY.RESULTS, { ...FAILED, is_payment: true });
    // What has been typed stays for the next try.
    else dispatch(tellFailure());
  };

  return {
    asksForLanguage: !isEtax,
    isMember,
    /** Nobody loses points because of a lost connection. */
    retryPoints: hasFailed ? reload : undefined,
    points,
    setPoints,
    language,
    setLanguage,
    remarks,
    setRemarks,
    confirm,
  };
};
