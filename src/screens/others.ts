import { lazyScreen } from './lazyScreen';

/** Screens that the route table alone knows. */
export const UI = lazyScreen(() => import('./home/UI'));
export const HealthConsentDetails = lazyScreen(() => import('./profile/consents/HealthConsentDetails'));
export const FormAddressMyImage = lazyScreen(() => import('./imaging/copies/FormAddressMyImage'));
export const SuccessSendEmail = lazyScreen(() => import('./imaging/copies/SuccessSendEmail'));
export const XrayEmailRequest = lazyScreen(() => import('./imaging/copies/XrayEmailRequest'));
export const XrayImageDetail = lazyScreen(() => import('./imaging/results/XrayImageDetail'));
export const XrayResult = lazyScreen(() => import('./imaging/results/XrayResult'));
export const XrayResultDetail = lazyScreen(() => import('./imaging/results/XrayResultDetail'));
export const XrayResultList = lazyScreen(() => import('./imaging/results/XrayResultList'));
export const XrayRequestStatus = lazyScreen(() => import('./imaging/results/XrayRequestStatus'));
