import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';
import SplashScreen from './SplashScreen';

/** Every start begins here: its code comes with the app's. */
export { SplashScreen };
export const Login = lazyScreen(() => import('./Login'));
export const LoginMigrate = lazyScreen(() => import('./LoginMigrate/LoginMigrate'));
export const PDPA = lazyScreen(() => import('./PDPA'));
export const InputLogin = lazyScreen(() => import('./InputLogin'));
export const InputOTP = lazyScreen(() => import('./InputOTP'));
export const InputCidPassport = lazyScreen(() => import('./InputCidPassport/InputCidPassport'));
export const SearchData = lazyScreen(() => import('./SearchData'));
export const ChooseHospital = lazyScreen(() => import('./ChooseHospital/ChooseHospital'));
export const ConfirmInputLogin = lazyScreen(() => import('./ConfirmInputLogin'));
export const ConfirmOTPLogin = lazyScreen(() => import('./ConfirmOTPLogin/ConfirmOTPLogin'));
export const ConnectHospital = lazyScreen(() => import('./ConnectHospital'));
export const FormRegister = lazyScreen(() => import('./FormRegister/FormRegister'));
export const SuccessRegister = lazyScreen(() => import('./SuccessRegister'));
export const ConSent = lazyScreen(() => import('./ConSent/ConSent'));
export const ConfirmUserHospital = lazyScreen(() => import('./ConfirmUserHospital'));
export const ConnectError = lazyScreen(() => import('./ConnectError'));
export const ListAccountsForgetPin = lazyScreen(() => import('./ListAccountsForgetPin/ListAccountsForgetPin'));
export const PinCode = lazyScreen(() => import('./PinCode/PinCode'));
export const ConnectPhoneVt2 = lazyScreen(() => import('./ConnectPhoneVt2'));
export const ConnectInputLoginVt2 = lazyScreen(() => import('./ConnectInputLoginVt2'));
export const ConnectInputOTPPhoneVt2 = lazyScreen(() => import('./ConnectInputOTPPhoneVt2'));
export const LoginQAR = lazyScreen(() => import('./Login_QAR'));

/** The first one opens at the start. */
export const authRoutes: RouteEntry[] = [
  route(ROUTER_PATH.AUTH_STACK.SPLASH, SplashScreen, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.LOGIN, Login, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.LOGIN_MIGRATE, LoginMigrate, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.PDPA, PDPA),
  route(ROUTER_PATH.AUTH_STACK.INPUT_LOGIN, InputLogin),
  route(ROUTER_PATH.AUTH_STACK.INPUT_OTP, InputOTP),
  route(ROUTER_PATH.AUTH_STACK.INPUT_CID_PASSPORT, InputCidPassport, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.SEARCH_DATA, SearchData, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CHOOSE_HOSPITAL, ChooseHospital, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_INPUT_LOGIN, ConfirmInputLogin),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_OTP_LOGIN, ConfirmOTPLogin),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_HOSPITAL, ConnectHospital, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.FORM_REGISTER, FormRegister),
  route(ROUTER_PATH.AUTH_STACK.SUCCESS_REGISTER, SuccessRegister, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONSENT, ConSent, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONFIRM_USER_HOSPITAL, ConfirmUserHospital),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_ERROR, ConnectError),
  route(ROUTER_PATH.AUTH_STACK.LIST_ACCOUNTS_FORGET_PIN, ListAccountsForgetPin),
  route(ROUTER_PATH.AUTH_STACK.PIN_CODE, PinCode, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_PHONE_VT2, ConnectPhoneVt2, NO_SWIPE),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_LOGIN_VT2, ConnectInputLoginVt2),
  route(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_OTP_VT2, ConnectInputOTPPhoneVt2),
  route(ROUTER_PATH.AUTH_STACK.LOGIN_QAR, LoginQAR, NO_SWIPE),
];
