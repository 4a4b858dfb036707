import { ROUTER_PATH } from '@/constants/routerPath';
import * as ScreensIndex from '@/screens';
import { route, type RouteEntry } from '@/screens/shared/route';
import { AuthStackNavigator } from './AuthStack';
import { QarStackNavigator } from './QarStack';

/** The screens that any part of the app reaches by name, wherever it stands. */
export const allRoutes: RouteEntry[] = [
  ...AuthStackNavigator,
  ...ScreensIndex.homeRoutes,
  ...ScreensIndex.appointmentRoutes,
  ...ScreensIndex.teleconsultationRoutes,
  ...ScreensIndex.myHealthRoutes,
  ...ScreensIndex.imagingRoutes,
  ...ScreensIndex.paymentRoutes,
  ...ScreensIndex.profileRoutes,
  ...ScreensIndex.familyRoutes,
  route(ROUTER_PATH.MYPROFILE_STACK.CONFIRM_OTP_UPDATE_PROFILE, ScreensIndex.ConfirmOTPLogin),
  ...QarStackNavigator,
];
