/*
 * Gathers the profile screens behind lazy imports and pairs most of them with their route names in
 * one array. Each export hands `lazyScreen` a function that imports the module, so evaluating this
 * index does not itself import those screens. The array then refers to the same constants, which
 * is why they have to be declared before it.
 */
import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

export { PinCodeDeleteAccount } from '../shared/pin';
/**
 * The import stands inside an arrow function, so it starts when that function is called and not
 * when this line runs. The path has to stay a literal, because Metro resolves imports while
 * bundling; a shared helper that took the path as a variable could not replace these lines.
 */
export const MyProfileHome = lazyScreen(() => import('./MyProfileHome/MyProfileHome'));
export const ProfileDetails = lazyScreen(() => import('./ProfileDetails/ProfileDetails'));
export const ProfileEdit = lazyScreen(() => import('./ProfileEdit/ProfileEdit'));
export const MyMember = lazyScreen(() => import('./MyMember/MyMember'));
export const InputAddressProfile = lazyScreen(() => import('./address/InputAddressProfile'));
export const MyAddressProfile = lazyScreen(() => import('./address/MyAddressProfile'));
export const HealthConsent = lazyScreen(() => import('./consents/HealthConsent'));
export const MarketingPolicy = lazyScreen(() => import('./consents/MarketingPolicy'));
export const MarketingPolicyDetails = lazyScreen(() => import('./consents/MarketingPolicyDetails'));
/**
 * The export is called `TermsOfUse` while its module is `TermOfUse`; a rename of either has to
 * keep this line in step.
 */
export const TermsOfUse = lazyScreen(() => import('./consents/TermOfUse'));
export const HistoryPackage = lazyScreen(() => import('./HistoryPackage/HistoryPackage'));
export const HistoryPackageDetails = lazyScreen(() => import('./HistoryPackage/HistoryPackageDetails'));
export const MyFavorite = lazyScreen(() => import('./MyFavorite/MyFavorite'));
export const MyFavoriteDoctor = lazyScreen(() => import('./MyFavorite/MyFavoriteDoctor'));
export const MyFavoritePackage = lazyScreen(() => import('./MyFavorite/MyFavoritePackage'));
export const MyFavoriteArticle = lazyScreen(() => import('./MyFavorite/MyFavoriteArticle'));
export const MyFavoriteForm = lazyScreen(() => import('./MyFavorite/MyFavoriteForm'));
export const AccountSetting = lazyScreen(() => import('./AccountSetting/AccountSetting'));
export const TermAndCondition = lazyScreen(() => import('./consents/TermAndCondition'));
/**
 * Its route carries `NO_SWIPE` for every visit, because the option belongs to the table entry. The
 * screen itself decides by `fromVt2` whether to hide its back button and to put the Android back
 * control in place.
 */
export const ConnectAccount = lazyScreen(() => import('./logins/ConnectAccount'));
export const ChangePinCode = lazyScreen(() => import('./pin/ChangePinCode'));
export const FormEditConnectAccount = lazyScreen(() => import('./logins/FormEditConnectAccount'));
export const ConfirmOTPConnectAccount = lazyScreen(() => import('./logins/ConfirmOTPConnectAccount'));
/**
 * Both the button and the Android back control of this screen lead to the list of logins with
 * fresh parameters. Its route carries `NO_SWIPE` as well.
 */
export const ResultConnectAccount = lazyScreen(() => import('./logins/ResultConnectAccount'));
export const ConfirmDisConnectAccount = lazyScreen(() => import('./logins/ConfirmDisConnectAccount'));
export const DefaultHospital = lazyScreen(() => import('./DefaultHospital/DefaultHospital'));
export const ConnectIot = lazyScreen(() => import('./ConnectIot'));
export const HealthConsentDetails = lazyScreen(() => import('./consents/HealthConsentDetails'));
export const MyCoinsHome = lazyScreen(() => import('./coins/MyCoinsHome'));

/**
 * An export above does not register a screen by itself: `MyProfileHome`, `ConnectIot` and
 * `MyCoinsHome` have no entry in this array. A new screen that belongs here needs both its lazy
 * constant and its `route` line. The consent screens for marketing, health and terms take
 * `NO_SWIPE`, while the two details screens do without it.
 */
export const profileRoutes: RouteEntry[] = [
  route(ROUTER_PATH.MYPROFILE_STACK.MY_MEMBER, MyMember),
  route(ROUTER_PATH.MYPROFILE_STACK.PROFILE_DETAILS, ProfileDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.PROFILE_EDIT, ProfileEdit),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_ADDRESS, MyAddressProfile),
  route(ROUTER_PATH.MYPROFILE_STACK.FORM_ADDRESS, InputAddressProfile),
  route(ROUTER_PATH.MYPROFILE_STACK.HISTORY_PACKAGE, HistoryPackage),
  route(ROUTER_PATH.MYPROFILE_STACK.HISTORY_PACKAGE_DETAILS, HistoryPackageDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.MARKETING_POLICY, MarketingPolicy, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.MARKETING_POLICY_DETAILS, MarketingPolicyDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT, HealthConsent, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_DETAILS, HealthConsentDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.TERMS_OF_USE, TermsOfUse, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.HOME, MyFavorite),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.DOCTOR_FAVORITE, MyFavoriteDoctor),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.FORM_FAVORITE, MyFavoriteForm),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.ARTICLE_FAVORITE, MyFavoriteArticle),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.PACKAGE_FAVORITE, MyFavoritePackage),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.SETTING, AccountSetting),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.TERM_AND_CONDITION, TermAndCondition),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CONNECT_ACCOUNT, ConnectAccount, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CHANGE_PIN_CODE, ChangePinCode),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.FORM_EDIT_CONNECT_ACCOUNT, FormEditConnectAccount),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CONFIRM_OTP_CONNECT_ACCOUNT, ConfirmOTPConnectAccount),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.RESULT_CONNECT_ACCOUNT, ResultConnectAccount, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.CONFIRM_DISCONNECT_ACCOUNT, ConfirmDisConnectAccount),
  route(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.DEFAULT_HOSPITAL, DefaultHospital),
];
