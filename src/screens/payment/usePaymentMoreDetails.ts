import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { currentLanguage } from '@/lang';
import { dozEdaveService } from '@/services/dozEdaveService';
import { paymentService } from '@/services/paymentService';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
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
  useEffect(() => {
    if (patientId === undefined) return;
    void dozEdaveService
      .GET_FIT_POINT(patientId, { lang: currentLanguage() })
      .then((reply) => setMember(reply?.success && Object.keys(reply.data?.dozedave_member ?? {}).length > 0));
  }, [patientId]);

  const [wish, setPoints] = useState<'need' | 'unNeed'>('need');
  const points = isMember ? wish : undefined;
  const [language, setLanguage] = useState<'th' | 'en'>('th');
  const [remarks, setRemarks] = useState('');

  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      return () => {
        isInFront.current = false;
      };
    }, []),
  );

  const confirm = async () => {
    if (!steps.step_1) return;
    const { id } = steps.step_1;
    const reply = await request(() => paymentService.CHECK_INVIOCE_READY_TO_PAY_BY_ID(id), { silent: true });
    // A message may have opened another bill meanwhile: nobody must pay this one in its place.
    if (!reply || !isInFront.current) return;
    if (isRefusal(reply)) {
      navigation.navigate(PAYMENT_HISTORY.RESULTS, { is_success: 'false', is_payment: true });
      return;
    }
    if (!reply.success) {
      // What has been typed stays for the next try.
      dispatch(tellFailure());
      return;
    }
    // What the screen showed at the press is the answer, whatever has come in since.
    const step_2 = { ...(points && { dozEdave: points === 'need' }), language, remarks };
    dispatch(setPayment({ ...steps, step_2 }));
    navigation.navigate(PAYMENT_HISTORY.CHECK_OUT);
  };

  return {
    asksForLanguage: !isEtax,
    isMember,
    points,
    setPoints,
    language,
    setLanguage,
    remarks,
    setRemarks,
    confirm,
  };
};
