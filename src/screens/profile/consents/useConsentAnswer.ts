/*
 * Lets a person answer one consent: the record is loaded by key, unsaved choices are kept apart
 * from it by code, and each render lays those choices over the loaded answers. Saving sends the
 * merged set in one request. A second hook supplies the navigation step for afterwards.
 */
import { useState } from 'react';
import type { RouteName } from '@/constants/routeNames';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { consentService } from '@/services/consentService';
import type { ApiResult, ConsentAnswer, ConsentRecord } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';

const loadAnswerable = async (key: ConsentRecord['key']): Promise<ApiResult<ConsentRecord>> => {
  const reply = await consentService.GET_CONSENTS(key);
  // A successful reply without `codes` becomes a failure, as there would be nothing to answer. An
  // empty array is truthy and passes.
  return reply.success && !reply.data?.codes ? { success: false } : reply;
};

/** One consent with the answers to its codes. Nothing is sent before `save`. */
export const useConsentAnswer = (key: ConsentRecord['key']) => {
  const request = useRequest();
  const { data: record, hasFailed, reload } = useLoad(loadAnswerable, [key], { covers: true });
  const [given, setGiven] = useState<Record<string, boolean>>({});
  // `??` keeps an explicit refusal: with a loaded true and a given false, the answer is false.
  const answers = (record?.codes ?? []).map((one) => ({ ...one, is_approved: given[one.code] ?? one.is_approved }));

  return {
    record,
    answers,
    hasFailed,
    load: reload,
    // The updater form keeps both answers when two are given before the next render.
    answer: (code: string, is_approved: boolean) => setGiven((before) => ({ ...before, [code]: is_approved })),
    answerAll: (is_approved: boolean) => setGiven(Object.fromEntries(answers.map(({ code }) => [code, is_approved]))),
    /** An open question counts as a refusal. */
    save: () => {
      const codes: ConsentAnswer['codes'] = answers.map(({ code, is_approved }) => ({
        code,
        is_approved: is_approved === true,
      }));
      return request(() => consentService.PUT_CONSENTS(key, { codes }));
    },
  };
};

/** Where an answered consent leads: to the next screen, or back. */
export const useNextPage = (nextPage?: RouteName | '' | null) => {
  const navigation = useAppNavigation();
  return (params?: Record<string, unknown>) => {
    // An empty string or null leads back, just as a missing page does.
    if (nextPage) navigation.navigate<RouteName>(nextPage, params as never);
    else navigation.goBack();
  };
};
