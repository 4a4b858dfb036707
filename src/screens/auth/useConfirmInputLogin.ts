import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { sendRecordCode } from '@/screens/shared/forms/oneTimeCodes';
import { useAppDispatch, useAppSelector } from '@/store';
import { setValidateAppointment } from '@/store/hospitalLink';
import { useWayOut } from '@/store/loaders/flow';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { contactOf, isForNewPin, isProven } from './recordProof';

const PHONE_LENGTH = 10;

export const useConfirmInputLogin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { type = 'phone', hospital, valueCidPass, valueEmailPhone, valueDob } = useParams<'ConfirmInputLogin'>();
  const [value, setValue] = useState('');
  const [isLeft, setLeft] = useState(false);
  const [isForgottenPin] = useState(useAppSelector((root) => isForNewPin(root, hospital)));
  // A booking begins its link here.
  useWayOut(() => dispatch(setValidateAppointment(false)));

  const isValid = isProven(type, value, hospital);
  const isWhole = type === 'phone' ? value.length === PHONE_LENGTH : isLeft && !!value;

  const requestCode = async () => {
    const reply = await request(() => sendRecordCode(type, value, hospital));
    if (!reply?.success) return;
    navigation.navigate(ROUTER_PATH.AUTH_STACK.CONFIRM_OTP_LOGIN, {
      type,
      value,
      valueCidPass,
      valueEmailPhone: valueEmailPhone || value,
      valueDob,
      refCode: reply.data?.ref_no,
      hospital,
    });
    setValue('');
  };

  return {
    type,
    isForgottenPin,
    masked: contactOf(type, hospital)?.masked,
    value,
    change: (text: string) => {
      setValue(text);
      setLeft(false);
    },
    leave: () => setLeft(true),
    isValid,
    /** The whole contact stands there, and it is another one than the one that is known. */
    isOther: isWhole && !isValid && !!contactOf(type, hospital)?.md5,
    requestCode,
  };
};
