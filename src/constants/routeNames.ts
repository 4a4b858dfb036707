import type { ROUTER_PATH } from './routerPath';

type Leaves<Tree> = { [Key in keyof Tree]: Tree[Key] extends string ? Tree[Key] : Leaves<Tree[Key]> }[keyof Tree];

/** Routes that `ROUTER_PATH` names and that no navigator knows: their screens are tabs or stand in a modal. */
type Unregistered = 'Home' | 'MyHealthHome' | 'MyCoinsHome' | 'MyProfileHome' | 'PinCodeHealth';

/** The teleconsultation screens go by names of their own. */
export type QarRouteName =
  | 'Onboard'
  | 'Promote'
  | 'QarHome'
  | 'Consent'
  | 'ResultSuccess'
  | 'CallHistoryList'
  | 'CallHistoryDetails'
  | 'TermOfOnlineService'
  | 'FamilyConsentQAR'
  | 'ConnectIot'
  | 'ConfereceCall'
  | 'WaitingCall'
  | 'VisitEnded'
  | 'AccountSyncProgress'
  | 'QarMergeLogin'
  | 'DoctorList'
  | 'QarIframe'
  | 'RightsTreatment'
  | 'LoadingPageSyncForTele'
  | 'QarChooseMyHospital'
  | 'QarSelectDoctorClinic'
  | 'DoctorSelectByClinic'
  | 'SymptomsCheckList_1'
  | 'SymptomsCheckList_2'
  | 'QarTeleSeachClinic'
  | 'AppointmentSuggestion'
  | 'QarTeleCalendar';

export type RouteName = Exclude<Leaves<typeof ROUTER_PATH>, Unregistered> | QarRouteName;
