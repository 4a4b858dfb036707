import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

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

export const homeRoutes: RouteEntry[] = [
  route(ROUTER_PATH.UI, UI),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ARTICLE.HOME, HealthArticle),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ARTICLE.DETAILS, HealthArticleDetails),
  route(ROUTER_PATH.HOME_STACK.CONTRACT_HOSPITAL, ContractHospital),
  route(ROUTER_PATH.HOME_STACK.DETAILS_CONTRACT_HOSPITAL, DetailsContractHospital),
  route(ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT.MAIN, AllYouCanFit),
  route(ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT.LIST_ALL, AllYouCanFitListAll),
  route(ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT.LIST_VIDEO, AllYouCanFitListVideo),
  route(ROUTER_PATH.HOME_STACK.E_Commerce, ECommerce),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.MAIN, HealthAssessment),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.RESULT_ASSESSMENT, HealthAssessmentResults, NO_SWIPE),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.DETAILS_ASSESSMENT, HealthAssessmentDetails),
  route(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.QUESTION_ASSESSMENT, HealthAssessmentQuestion),
  route(ROUTER_PATH.HOME_STACK.NOTIFICATION, Notification),
  route(ROUTER_PATH.HOME_STACK.HOSPITAL_SYNC, HospitalSync),
  route(ROUTER_PATH.HOME_STACK.FORCE_UPDATE, ForceUpdate),
];
