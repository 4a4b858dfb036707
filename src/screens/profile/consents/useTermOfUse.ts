/*
 * Loads the consent stored under 'term', tracks whether the person accepts it, and sends the
 * answer. Acceptance goes on to the next page, or back; refusal ends in a forced logout.
 */
import { useState } from 'react';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { answerFirst } from '@/screens/shared/consents/answers';
import { consentService } from '@/services/consentService';
import { Event } from '@/utils/Event';
import { useParams } from '@/utils/navigation';
import { useNextPage } from './useConsentAnswer';

export const useTermOfUse = () => {
  const { nextPage, selectHospital } = useParams<'TermsOfUse'>();
  const goOn = useNextPage(nextPage);
  const request = useRequest();
  const { data: record, hasFailed, reload } = useLoad(consentService.GET_CONSENTS, ['term'], { covers: true });
  /** Null once an answer could not be saved: the person gives it again. */
  const [choice, setChoice] = useState<boolean | null>();
  // Undefined means untouched, so the loaded answer counts; null becomes undefined, so no answer
  // is selected. Before the record arrives, an untouched choice also yields undefined, which stops
  // the update below.
  const accepts = choice === undefined ? record && record.codes?.[0]?.is_approved === true : (choice ?? undefined);

  const updateConsentTerm = async () => {
    if (accepts === undefined) return;
    const reply = await request(() => answerFirst('term', record, accepts));
    // Without a reply the choice stays as it was; only a refused save clears it.
    if (!reply) return;
    if (!reply.success) {
      setChoice(null);
      return;
    }
    // The answer in the reply outranks the one sent, which serves only when the reply carries
    // none.
    const isApproved = reply.data?.codes?.[0]?.is_approved ?? accepts;
    if (isApproved) goOn(selectHospital ? { selectHospital } : undefined);
    else setTimeout(() => Event.emit('FORCE_LOGOUT'), AFTER_CLOSE_MS);
  };

  return { record, hasFailed, getConsentTerm: reload, accepts, setAccepts: setChoice, updateConsentTerm };
};
