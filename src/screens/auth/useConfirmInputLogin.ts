import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { sendRecordCode } from '@/screens/shared/forms/oneTimeCodes';
import { useAppDispatch, useAppSelector } from '@/store';
import { setValidateAppointment } from '@/store/hospitalLink';
import { useWayOut } from '@/store/loaders/signInMarks';
import { openModalContact } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexLandline, regexPhone } from '@/utils/patterns';
import { contactOf, isForNewPin, provenContact } from './recordProof';

export const useConfirmInputLogin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { type = 'phone', hospital, ...identity } = useParams<'ConfirmInputLogin'>();
  const [value, setValue] = useState('');
  const [isLeft, setLeft] = useState(false);
  const [isForgottenPin] = useState(useAppSelector((root) => isForNewPin(root, hospital)));
  // A booking begins its link here.
  useWayOut(() => dispatch(setValidateAppointment(false)));

  const contact = provenContact(type, value, hospital);
  const isLandline = type === 'phone' && !!contact && regexLandline.test(value);
  const isWhole = (type === 'phone' && regexPhone.test(value)) || (isLeft && !!value);

  const requestCode = async () => {
    if (!contact) return;
    const reply = await request(() => sendRecordCode(type, contact, hospital));
    if (!reply?.success) return;
    navigation.navigate(ROUTER_PATH.AUTH_STACK.CONFIRM_OTP_LOGIN, {
      type,
      value: contact,
      ...identity,
      valueEmailPhone: identity.valueEmailPhone || contact,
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
    isValid: !!contact && !isLandline,
    /** It is the number that the hospital holds, and no code arrives there. */
    isLandline,
    /** The whole contact stands there, and it is another one than the one that is known. */
    isOther: isWhole && !contact && !!contactOf(type, hospital)?.md5,
    requestCode,
    contactUs: () => dispatch(openModalContact()),
  };
};
