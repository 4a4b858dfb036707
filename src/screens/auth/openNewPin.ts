import { ROUTER_PATH } from '@/constants/routerPath';
import type { User } from '@/services/types/core';
import type { AppNavigation } from '@/utils/navigation';

const { AUTH_STACK } = ROUTER_PATH;

/**
 * Where somebody goes on who has just proved who he or she is, to replace a forgotten PIN. Only a person whom
 * the server does not know by name has more to do first; nobody needs a hospital record for a PIN.
 */
export const openNewPin = (navigation: AppNavigation, { profile, patients }: User, inputEmailPhone = ''): void => {
  if (!patients?.length && !Object.keys(profile ?? {}).length) {
    navigation.navigate(AUTH_STACK.INPUT_CID_PASSPORT, { inputEmailPhone });
  } else if (!profile?.firstname && !profile?.lastname) {
    navigation.replace(AUTH_STACK.FORM_REGISTER, {
      valueCidPass: profile?.cid || profile?.passport,
      valueEmailPhone: profile?.mobile_no,
      valueDob: profile?.birth_date,
    });
  } else {
    navigation.navigate(AUTH_STACK.PIN_CODE, { isFirstTime: false });
  }
};
