import type { Assessment, AssessmentResult } from '@/services/types/assessment';
import { ok, Refusal, type Routes } from '../routes';

const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const assessments: Routes = {
  'GET /user-api/accounts/{accountKey}/assessments': () => ok<Assessment[]>([]),
  'GET /user-api/assessments/{assessmentId}': missing,
  'GET /user-api/users/me/assessments': () => ok<AssessmentResult[]>([]),
  'POST /user-api/users/me/assessments': missing,
  'GET /user-api/users/me/assessments/{resultId}': missing,
};
