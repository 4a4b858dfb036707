import { packageService } from '@/services/packageService';
import { VaccinesService } from '@/services/VaccinesService';
import { memberQuery, type RecordOwner } from '@/screens/shared/records';
import type { RiskCondition } from '@/screens/shared/records/listFalse';
import { riskQuery } from './riskConditions';

interface Wanted extends Required<Pick<RecordOwner, 'patientId'>>, Pick<RecordOwner, 'memberId'> {
  /** The hospital whose packages are offered: always the user's own. */
  accountKey?: string;
  listQuiz: RiskCondition[];
}

/** Everything about somebody's vaccines. Each part tells by itself whether it could be had. */
export const loadVaccines = async ({ patientId, memberId, accountKey, listQuiz }: Wanted) => {
  const member = memberQuery(memberId);

  const getVaccinesSuggestion = async () => {
    const suggestions = await VaccinesService.GET_VACCINES_SUGGESTION(patientId, { ...riskQuery(listQuiz), ...member });
    const vaccine_suggestion_key = suggestions.success ? suggestions.data?.vaccine_suggestion_key : undefined;
    const key = vaccine_suggestion_key ? { vaccine_suggestion_key } : undefined;
    // What somebody has had does not depend on what is suggested.
    const history = await VaccinesService.GET_VACCINES_HISTORY(patientId, { ...key, ...member });
    return { suggestions, history, key };
  };

  const [packages, masters, { key, ...records }] = await Promise.all([
    packageService.GET_LIST_PACKAGES({ account_key: accountKey, with_influenza_vaccine: true }),
    VaccinesService.GET_VACCINE_BY_STOCK_CODE(patientId, { force: true }),
    getVaccinesSuggestion(),
  ]);
  const bought = await VaccinesService.GET_BUY_VACCINE(patientId, { force: true, ...key, ...member });
  return { success: true as const, data: { packages, masters, bought, ...records } };
};
