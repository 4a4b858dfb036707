import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

export const PreOmbrix = lazyScreen(() => import('./visit/PreOmbrix'));
export const Ombrix = lazyScreen(() => import('./visit/Ombrix'));
export const Onboard = lazyScreen(() => import('./linking/Onboard'));
export const Promote = lazyScreen(() => import('./linking/Promote'));
export const QarHome = lazyScreen(() => import('./home/QarHome'));
export const Consent = lazyScreen(() => import('./linking/Consent'));
export const ResultSuccess = lazyScreen(() => import('./linking/ResultSuccess'));
export const CallList = lazyScreen(() => import('./callHistory/CallList'));
export const CallDetails = lazyScreen(() => import('./callHistory/CallDetails'));
export const FamilyConsent = lazyScreen(() => import('./familyConsent/FamilyConsent'));
export const Conference = lazyScreen(() => import('./visit/Conference'));
export const VisitEnded = lazyScreen(() => import('./visit/VisitEnded'));
export const Waiting = lazyScreen(() => import('./visit/Waiting'));
export const AccountSyncProgress = lazyScreen(() => import('./linking/AccountSyncProgress'));
export const QarMergeLogin = lazyScreen(() => import('./linking/QarMergeLogin'));
export const DoctorList = lazyScreen(() => import('./doctors/DoctorList'));
export const IframeContainer = lazyScreen(() => import('./visit/IframeContainer'));
export const RightsTreatment = lazyScreen(() => import('./booking/RightsTreatment'));
export const LoadingPageSyncForTele = lazyScreen(() => import('./suggestion/LoadingPageSyncForTele'));
export const QarChooseMyHospital = lazyScreen(() => import('./booking/QarChooseMyHospital'));
export const QarSelectDoctorClinic = lazyScreen(() => import('./booking/QarSelectDoctorClinic'));
export const DoctorSelectByClinic = lazyScreen(() => import('./doctors/DoctorSelectByClinic'));
export const SymptomsCheckList_1 = lazyScreen(() => import('./symptoms/SymptomsCheckList_1'));
export const SymptomsCheckList_2 = lazyScreen(() => import('./symptoms/SymptomsCheckList_2'));
export const QarTeleSeachClinic = lazyScreen(() => import('./visit/QarTeleSeachClinic'));
export const AppointmentSuggestion = lazyScreen(() => import('./suggestion/AppointmentSuggestion'));
export const QarTeleCalendar = lazyScreen(() => import('./suggestion/QarTeleCalendar'));

export const teleconsultationRoutes: RouteEntry[] = [
  route(ROUTER_PATH.HOME_STACK.OMBRIX.PRE, PreOmbrix),
  route(ROUTER_PATH.HOME_STACK.OMBRIX.MAIN, Ombrix),
];

/** These names are literals: the screens and their callers know them as they stand, odd spellings included. */
export const qarRoutes: RouteEntry[] = [
  route('Onboard', Onboard),
  route('Promote', Promote),
  route('QarHome', QarHome),
  route('Consent', Consent),
  route('ResultSuccess', ResultSuccess),
  route('CallHistoryList', CallList),
  route('CallHistoryDetails', CallDetails),
  route('FamilyConsentQAR', FamilyConsent),
  route('ConfereceCall', Conference, NO_SWIPE),
  route('WaitingCall', Waiting),
  route('VisitEnded', VisitEnded),
  route('AccountSyncProgress', AccountSyncProgress),
  route('QarMergeLogin', QarMergeLogin),
  route('DoctorList', DoctorList),
  route('QarIframe', IframeContainer),
  route('RightsTreatment', RightsTreatment),
  route('LoadingPageSyncForTele', LoadingPageSyncForTele),
  route('QarChooseMyHospital', QarChooseMyHospital),
  route('QarSelectDoctorClinic', QarSelectDoctorClinic),
  route('DoctorSelectByClinic', DoctorSelectByClinic),
  route('SymptomsCheckList_1', SymptomsCheckList_1),
  route('SymptomsCheckList_2', SymptomsCheckList_2),
  route('QarTeleSeachClinic', QarTeleSeachClinic),
  route('AppointmentSuggestion', AppointmentSuggestion),
  route('QarTeleCalendar', QarTeleCalendar),
];
