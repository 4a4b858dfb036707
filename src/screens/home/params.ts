import type { PackageParams } from '@/screens/payment/packages/params';
import type { Assessment } from '@/services/types/assessment';
import type { HospitalAccount, Id, ServerConfig } from '@/services/types/core';
import type { CheckedAssessment } from './HealthAssessment/questions';

/** What each screen of the home area takes. */
export interface HomeParams extends PackageParams {
  HomeStack: undefined;
  HospitalSync: { isToBuy?: boolean } | undefined;
  ForceUpdate: { config?: ServerConfig };
  HealthAssessment: undefined;
  HealthAssessmentDetails: { itemId: Id };
  HealthAssessmentQuestion: { assessment: Assessment };
  /** Answers that are to be sent, or the id of answers that were sent before. */
  ResultsHealthAssessment: { assessment?: CheckedAssessment; itemHistory?: Id };
  HealthArticle: undefined;
  HealthArticleDetails: { id: Id };
  AllYouCanFit: undefined;
  AllYouCanFitListAll: { titleHeader: string; idCategory: Id };
  AllYouCanFitListVideo: { name: string; idCategory: Id; idClick: Id };
  ContractHospital: undefined;
  DetailsContractHospital: { hospital: HospitalAccount };
  ECommerce: undefined;
}
