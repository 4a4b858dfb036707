import type { AppointmentParams } from '@/screens/appointment/params';
import type { AuthParams } from '@/screens/auth/params';
import type { HomeParams } from '@/screens/home/params';
import type { MyHealthParams } from '@/screens/myhealth/params';
import type { PaymentParams } from '@/screens/payment/params';
import type { ProfileParams } from '@/screens/profile/params';
import type { TeleconsultationParams } from '@/screens/teleconsultation/params';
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

interface StackParams {
  StarterStack: { screen?: RouteName; params?: object } | undefined;
  PreHome: undefined;
  TabStack: { onAnnoucement?: () => void; screen?: RouteName; params?: object } | undefined;
  QarStack: { screen?: QarRouteName; params?: object } | undefined;
}

/** One list of parameters per area. A route that no list names takes any record, or none. */
type Known = StackParams &
  AuthParams &
  HomeParams &
  AppointmentParams &
  MyHealthParams &
  PaymentParams &
  ProfileParams &
  TeleconsultationParams;

export type RouteParams = {
  [Name in RouteName]: Name extends keyof Known ? Known[Name] : Record<string, unknown> | undefined;
};
