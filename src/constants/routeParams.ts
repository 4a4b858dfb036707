import type { AppointmentParams } from '@/screens/appointment/params';
import type { AuthParams } from '@/screens/auth/params';
import type { HomeParams } from '@/screens/home/params';
import type { MyHealthParams } from '@/screens/myhealth/params';
import type { PaymentParams } from '@/screens/payment/params';
import type { ProfileParams } from '@/screens/profile/params';
import type { TeleconsultationParams } from '@/screens/teleconsultation/params';
import type { QarRouteName, RouteName } from './routeNames';

interface StackParams {
  StarterStack: { screen?: RouteName; params?: object } | undefined;
  PreHome: undefined;
  TabStack: { onAnnoucement?: () => void; screen?: RouteName; params?: object } | undefined;
  QarStack: { screen?: QarRouteName; params?: object } | undefined;
}

/** One list of parameters per area. A route that no list names takes none. */
type Known = StackParams &
  AuthParams &
  HomeParams &
  AppointmentParams &
  MyHealthParams &
  PaymentParams &
  ProfileParams &
  TeleconsultationParams;

export type RouteParams = {
  [Name in RouteName]: Name extends keyof Known ? Known[Name] : undefined;
};
