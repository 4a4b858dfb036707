import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { currentLanguage } from '@/lang';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { ombrixService } from '@/services/ombrixService';
import type { Id } from '@/services/types/core';
import type { SiteConfig } from '@/services/types/teleconsultation';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { useParams } from '@/utils/navigation';
import { parseQueryString } from '@/utils/query';

const addressOf = async (visitId: Id, config?: SiteConfig): Promise<string> => {
  const start = config?.endpoints?.patient_uri;
  if (!start) return '';
  const visit = await ombrixService.GET_VISIT_DETAIL(visitId);
  // Not before: that question may have renewed it.
  const token = await ClientTokenManager.getQAR_Ombrix_Token();
  const clinic_id = visit.success ? visit.data.clinic_id : undefined;
  const query = parseQueryString({ clinic_id, token, language: currentLanguage() });
  return `${start}/visit/${encodeURIComponent(visitId)}${query}`;
};

export const useIframeContainer = () => {
  const { visit_id = '' } = useParams<'QarIframe'>();
  const store = useStore<RootState>();
  const [attempt, setAttempt] = useState(0);
  /** Nothing until the page is known; empty where no hospital has said where its pages are. */
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    const config = userState(store.getState()).ombrixSiteConfig || undefined;
    addressOf(visit_id, config as SiteConfig | undefined).then(setAddress, () => setAddress(''));
  }, [visit_id, store, attempt]);

  return { address, load: () => setAttempt(attempt + 1) };
};
