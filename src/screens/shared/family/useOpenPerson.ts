import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import type { FamilyPerson } from './cardOf';

const { INFORMATION_FAMILY, INFORMATION_PERMISSION_CONSENT } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

/** Opens a caregiver always, a member only as long as he or she agrees. */
export const useOpenPerson = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return ({ type, item }: FamilyPerson) => {
    if (type === 'caregiver') {
      navigation.navigate(INFORMATION_PERMISSION_CONSENT, { typeFamily: 'caregiver', giverId: item.id });
    } else if (item.has_current_family_consent) {
      navigation.navigate(INFORMATION_FAMILY, { memberId: item.id });
    } else {
      dispatch(tellFailure({ description: 'myFamily.pleaseAcceptConsent' }));
    }
  };
};
