/*
 * Reads the survey's features and questions through list, and submits or cancels a survey with the
 * client's own result returned.
 */
import { parseQueryString } from '@/utils/query';
import { list } from './answers';
import { apiClient } from './apiClient';
import type { CsatAnswer, CsatFeature, CsatQuestion } from './types/survey';

/** The satisfaction survey. */
export const csatService = {
  GET_SURVEY_FEATURES_LIST: () => list(apiClient.get<CsatFeature[]>('/user-api/csat/features')),
  GET_SURVEY_QUESTIONS_LIST: () => list(apiClient.get<CsatQuestion[]>('/user-api/csat/questions')),
  POST_SAVE_SURVEY: (body: CsatAnswer) => apiClient.post('/user-api/csat', body),
  // The survey's id travels in the query string, as no body is passed.
  DELETE_CANCEL_SURVEY: (query: { survey_uuid?: string }) =>
    apiClient.delete(`/user-api/csat${parseQueryString(query)}`),
};
