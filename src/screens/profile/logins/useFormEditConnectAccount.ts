import { useState } from 'react';
import { phoneOf } from '@/components/Inputs/mask';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { otpRequest } from '@/screens/shared/forms/oneTimeCodes';
import { LoginService } from '@/services/LoginService';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexEmail, regexPhone } from '@/utils/patterns';
import { CONTACT_TYPES } from './contactTypes';

const RULES = {
  mobile_no: { pattern: regexPhone, error: 'โปรดระบุเบอร์โทร 10 หลัก' },
  email: { pattern: regexEmail, error: 'โปรดระบุอีเมลไห้ถูกต้อง' },
};

export const useFormEditConnectAccount = () => {
  const { providerType = 'mobile_no', value: linked = '', fromVt2 } = useParams<'FormEditConnectAccount'>();
  const navigation = useAppNavigation();
  const request = useRequest();
  const [value, setValue] = useState(() => (providerType === 'mobile_no' ? phoneOf(linked) : linked));
  const [isTold, setTold] = useState(false);
  const { pattern, error } = RULES[providerType];
  const isValid = pattern.test(value);

  const save = async () => {
    setTold(true);
    if (!isValid) return;
    const reply = await request(() => LoginService.POST_OTP(otpRequest(CONTACT_TYPES[providerType], value)));
    if (!reply?.success) return;
    navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CONFIRM_OTP_CONNECT_ACCOUNT, {
      providerType,
      refCode: reply.data?.ref_no,
      value,
      fromVt2,
    });
  };

  return {
    providerType,
    value,
    change: setValue,
    error: isTold && !isValid && error,
    save,
  };
};
