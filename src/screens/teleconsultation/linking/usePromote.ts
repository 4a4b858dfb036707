import { ROUTER_PATH } from '@/constants/routerPath';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';

const keychain = createKeychainStorage();

export const usePromote = () => {
  const navigation = useAppNavigation();
  const { qarUserUuid, contractCompany } = useAppSelector(userState).qarUser;

  /** Home shows the promotion until this is stored. If that fails, the person sees it again, but is not kept here. */
  const confirm = async () => {
    await keychain
      .setItem(ENTRY.FIRST_TIME_LOGIN, 'true')
      .catch(() => console.warn('The promotion could not be marked as seen.'));
    navigation.goBack();
  };

  return {
    isLinked: !!qarUserUuid,
    hasCompany: contractCompany,
    connect: () => navigation.navigate('Consent'),
    skip: () => navigation.reset(ROUTER_PATH.TAB_STACK),
    confirm,
  };
};
