import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { consentService } from '@/services/consentService';
import type { ApiResult, ConsentCode, ConsentRecord } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';

const answerAll = (key: ConsentRecord['key'], codes: ConsentCode[], is_approved: boolean) =>
  consentService.PUT_CONSENTS(key, { codes: codes.map(({ code }) => ({ code, is_approved })) });

/** The terms are one code, whatever else the record lists. */
const approveTerm = async (term?: ConsentRecord): Promise<ApiResult> => {
  const [first] = term?.codes ?? [];
  return first?.code ? answerAll('term', [first], true) : { success: false };
};

/** Saves what the person answers to the terms, and what follows for the marketing consent. Failures are told. */
export const useConsentAnswers = () => {
  const navigation = useAppNavigation();
  const request = useRequest();

  const updateConsentTerm = async (term?: ConsentRecord): Promise<boolean> =>
    !!(await request(() => approveTerm(term)))?.success;

  /** Nobody is asked who is too young to agree: every code is refused. */
  const updateConsentMarketing = async (codes: ConsentCode[] = []): Promise<void> => {
    const reply = codes.length ? await request(() => answerAll('marketing', codes, false)) : { success: true };
    if (reply?.success) navigation.navigate(ROUTER_PATH.AUTH_STACK.SUCCESS_REGISTER);
  };

  return { updateConsentTerm, updateConsentMarketing };
};
