import * as Screens from '@/screens';
import { nestedStack } from './nestedStack';
import { NO_SWIPE, route, type RouteEntry } from './RouteEntry';

/** These names are literals: the screens and their callers know them as they stand, odd spellings included. */
export const QarStackNavigator: RouteEntry[] = [
  route('Onboard', Screens.Onboard),
  route('Promote', Screens.Promote),
  route('QarHome', Screens.QarHome),
  route('Consent', Screens.Consent),
  route('ResultSuccess', Screens.ResultSuccess),
  route('CallHistoryList', Screens.CallList),
  route('CallHistoryDetails', Screens.CallDetails),
  route('TermOfOnlineService', Screens.TermsOfUse),
  route('FamilyConsentQAR', Screens.FamilyConsent),
  route('ConnectIot', Screens.ConnectIot),
  route('ConfereceCall', Screens.Conference, NO_SWIPE),
  route('WaitingCall', Screens.Waiting),
  route('AccountSyncProgress', Screens.AccountSyncProgress),
  route('QarMergeLogin', Screens.QarMergeLogin),
  route('DoctorList', Screens.DoctorList),
  route('QarIframe', Screens.IframeContainer),
  route('RightsTreatment', Screens.RightsTreatment),
  route('LoadingPageSyncForTele', Screens.LoadingPageSyncForTele),
  route('QarChooseMyHospital', Screens.QarChooseMyHospital),
  route('QarSelectDoctorClinic', Screens.QarSelectDoctorClinic),
  route('DoctorSelectByClinic', Screens.DoctorSelectByClinic),
  route('SymptomsCheckList_1', Screens.SymptomsCheckList_1),
  route('SymptomsCheckList_2', Screens.SymptomsCheckList_2),
  route('QarTeleSeachClinic', Screens.QarTeleSeachClinic),
  route('AppointmentSuggestion', Screens.AppointmentSuggestion),
  route('QarTeleCalendar', Screens.QarTeleCalendar),
];

export const QarStack = nestedStack(QarStackNavigator, 'Promote');
