import { lazyScreen } from '../shared/lazyScreen';

/** Every start begins here: its code comes with the app's. */
export { default as SplashScreen } from './SplashScreen';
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
