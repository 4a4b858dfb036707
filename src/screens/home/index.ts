import { lazyScreen } from '../shared/lazyScreen';

export const Home = lazyScreen(() => import('./Home/Home'));
export const Notification = lazyScreen(() => import('./Notification/Notification'));
export const HospitalSync = lazyScreen(() => import('./HospitalSync'));
export const ContractHospital = lazyScreen(() => import('./ContractHospital/ContractHospital'));
export const DetailsContractHospital = lazyScreen(() => import('./ContractHospital/DetailsContractHospital'));
export const ForceUpdate = lazyScreen(() => import('./ForceUpdate/ForceUpdate'));
export const ECommerce = lazyScreen(() => import('./ECommerce/ECommerce'));
export const HealthAssessment = lazyScreen(() => import('./HealthAssessment/HealthAssessment'));
export const HealthAssessmentResults = lazyScreen(() => import('./HealthAssessment/HealthAssessmentResults'));
export const HealthAssessmentDetails = lazyScreen(() => import('./HealthAssessment/HealthAssessmentDetails'));
export const HealthAssessmentQuestion = lazyScreen(() => import('./HealthAssessment/HealthAssessmentQuestion'));
export const AllYouCanFit = lazyScreen(() => import('./AllYouCanFit/AllYouCanFit'));
export const AllYouCanFitListAll = lazyScreen(() => import('./AllYouCanFit/AllYouCanFitListAll'));
export const AllYouCanFitListVideo = lazyScreen(() => import('./AllYouCanFit/AllYouCanFitListVideo'));
export const HealthArticle = lazyScreen(() => import('./HealthArticle/HealthArticle'));
export const HealthArticleDetails = lazyScreen(() => import('./HealthArticleDetails/HealthArticleDetails'));
export const UI = lazyScreen(() => import('./UI'));
