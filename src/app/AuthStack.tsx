import { ROUTER_PATH } from '@/constants/routerPath';
import * as Screens from '@/screens/auth';
import { nestedStack } from './nestedStack';
import { NO_SWIPE, route, type RouteEntry } from './RouteEntry';

/** The first entry is the one that opens. */
export const AuthStackNavigator: RouteEntry[] = [
  route(ROUTER_PATH.AUTH_STACK.SPLASH, Screens.SplashScreen, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.LOGIN, Screens.Login, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.LOGIN_MIGRATE, Screens.LoginMigrate, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.PDPA, Screens.PDPA),
  route(ROUTER_PATH.AUTH_STACK.INPUT_LOGIN, Screens.InputLogin),
  route(ROUTER_PATH.AUTH_STACK.INPUT_OTP, Screens.InputOTP),
  route(ROUTER_PATH.AUTH_STACK.INPUT_CID_PASSPORT, Screens.InputCidPassport, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.SEARCH_DATA, Screens.SearchData, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CHOOSE_HOSPITAL, Screens.ChooseHospital, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_INPUT_LOGIN, Screens.ConfirmInputLogin),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_OTP_LOGIN, Screens.ConfirmOTPLogin),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_HOSPITAL, Screens.ConnectHospital, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.FORM_REGISTER, Screens.FormRegister),
  route(ROUTER_PATH.AUTH_STACK.SUCCESS_REGISTER, Screens.SuccessRegister, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONSENT, Screens.ConSent, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_USER_HOSPITAL, Screens.ConfirmUserHospital),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_ERROR, Screens.ConnectError),
  route(ROUTER_PATH.AUTH_STACK.LIST_ACCOUNTS_FORGET_PIN, Screens.ListAccountsForgetPin),
  route(ROUTER_PATH.AUTH_STACK.PIN_CODE, Screens.PinCode, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_PHONE_VT2, Screens.ConnectPhoneVt2, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_LOGIN_VT2, Screens.ConnectInputLoginVt2),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_OTP_VT2, Screens.ConnectInputOTPPhoneVt2),
  route(ROUTER_PATH.AUTH_STACK.LOGIN_QAR, Screens.LoginQAR, NO_SWIPE),
];

export const AuthStack = nestedStack(AuthStackNavigator);
