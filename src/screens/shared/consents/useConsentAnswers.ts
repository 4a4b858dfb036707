import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import type { ConsentCode, ConsentRecord } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';
import { answerAll, answerFirst } from './answers';

/** Saves what the person answers to the terms, and what follows for the marketing consent. Failures are told. */
export const useConsentAnswers = () => {
  const navigation = useAppNavigation();
  const request = useRequest();

  const updateConsentTerm = async (term?: ConsentRecord): Promise<boolean> =>
    !!(await request(() => answerFirst('term', term, true)))?.success;

  /** Nobody is asked who is too young to agree: every code is refused. */
  const updateConsentMarketing = async (codes?: ConsentCode[] | null): Promise<void> => {
    const reply = codes?.length ? await request(() => answerAll('marketing', codes, false)) : { success: true };
    if (reply?.success) navigation.navigate(ROUTER_PATH.AUTH_STACK.SUCCESS_REGISTER);
  };

  return { updateConsentTerm, updateConsentMarketing };
};
