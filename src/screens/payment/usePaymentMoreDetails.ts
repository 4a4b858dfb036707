import { useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { currentLanguage } from '@/lang';
import { dozEdaveService } from '@/services/dozEdaveService';
import { paymentService } from '@/services/paymentService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isRefusal } from './refusals';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

export const usePaymentMoreDetails = () => {
  const { isEtax } = useParams<'PaymentMoreDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const steps = useAppSelector(paymentState);

  // Asked for here and not kept in the store: the patient of the bill may be somebody else than the home screen's.
  const patientId = steps.step_1 ? steps.step_1.patient_info?.id : undefined;
  const [isMember, setMember] = useState(false);
  const membership = useRef(Promise.resolve(false));
  useEffect(() => {
    if (patientId === undefined) return;
    const ask = async () => {
      const reply = await dozEdaveService.GET_FIT_POINT(patientId, { lang: currentLanguage() });
      const isFound = reply?.success && Object.keys(reply.data?.dozedave_member ?? {}).length > 0;
      setMember(isFound);
      return isFound;
    };
    membership.current = ask().catch(() => false);
  }, [patientId]);

  const [points, setPoints] = useState<'need' | 'unNeed'>('need');
  const [language, setLanguage] = useState<'th' | 'en'>('th');
  const [remarks, setRemarks] = useState('');

  const confirm = async () => {
    if (!steps.step_1) return;
    const { id } = steps.step_1;
    const reply = await request(
      async () => {
        const [check] = await Promise.all([paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(id), membership.current]);
        return check;
      },
      { silent: true },
    );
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
    const step_2 = { ...((await membership.current) && { dozEdave: points === 'need' }), language, remarks };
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
