import { lazyScreen } from './lazyScreen';
import { notBuilt } from './notBuilt';

/** Screens that the route table alone knows. */
export const UI = lazyScreen(() => import('./home/UI'));
export const HealthConsentDetails = lazyScreen(() => import('./profile/consents/HealthConsentDetails'));
export const FormAddressMyImage = notBuilt('FormAddressMyImage');
export const SuccessSendEmail = notBuilt('SuccessSendEmail');
export const XrayEmailRequest = notBuilt('XrayEmailRequest');
export const XrayImageDetail = notBuilt('XrayImageDetail');
export const XrayResult = notBuilt('XrayResult');
export const XrayResultDetail = notBuilt('XrayResultDetail');
export const XrayResultList = notBuilt('XrayResultList');
export const XrayRequestStatus = notBuilt('XrayRequestStatus');
