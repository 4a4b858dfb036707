import { useCallback, useEffect, useState } from 'react';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { useRequest } from '@/hooks/useRequest';
import { answerFirst } from '@/screens/shared/consents/answers';
import { consentService } from '@/services/consentService';
import type { ConsentRecord } from '@/services/types/core';
import { Event } from '@/utils/Event';
import { useParams } from '@/utils/navigation';
import { useNextPage } from './useConsent';

export const useTermOfUse = () => {
  const { nextPage, selectHospital } = useParams<'TermsOfUse'>();
  const goOn = useNextPage(nextPage);
  const request = useRequest();
  const [record, setRecord] = useState<ConsentRecord>();
  const [hasFailed, setFailed] = useState(false);
  const [accepts, setAccepts] = useState<boolean>();

  const getConsentTerm = useCallback(
    () =>
      request(() => consentService.GET_CONSENTS('term'), { silent: true }).then((reply) => {
        if (!reply) return;
        setFailed(!reply.success);
        if (!reply.success) return;
        setRecord(reply.data);
        setAccepts(reply.data?.codes?.[0]?.is_approved === true);
      }),
    [request],
  );
  useEffect(() => {
    void getConsentTerm();
  }, [getConsentTerm]);

  const updateConsentTerm = async () => {
    if (accepts === undefined) return;
    const reply = await request(() => answerFirst('term', record, accepts));
    if (!reply) return;
    if (!reply.success) {
      setAccepts(undefined);
      return;
    }
    const isApproved = reply.data?.codes?.[0]?.is_approved ?? accepts;
    if (isApproved) goOn(selectHospital ? { selectHospital } : undefined);
    else setTimeout(() => Event.emit('FORCE_LOGOUT'), AFTER_CLOSE_MS);
  };

  return { record, hasFailed, getConsentTerm, accepts, setAccepts, updateConsentTerm };
};
