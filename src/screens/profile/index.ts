import { lazyScreen } from '../lazyScreen';

export const MyProfileHome = lazyScreen(() => import('./MyProfileHome/MyProfileHome'));
export const ProfileDetails = lazyScreen(() => import('./ProfileDetails/ProfileDetails'));
export const ProfileEdit = lazyScreen(() => import('./ProfileEdit/ProfileEdit'));
export const MyMember = lazyScreen(() => import('./MyMember/MyMember'));
export const ContractedCompany = lazyScreen(() => import('../appointment/ContractedCompany/ContractedCompany'));
export const InputAddressProfile = lazyScreen(() => import('./address/InputAddressProfile'));
export const MyAddressProfile = lazyScreen(() => import('./address/MyAddressProfile'));
export const HealthConsent = lazyScreen(() => import('./consents/HealthConsent'));
export const MarketingPolicy = lazyScreen(() => import('./consents/MarketingPolicy'));
export const MarketingPolicyDetails = lazyScreen(() => import('./consents/MarketingPolicyDetails'));
export const TermsOfUse = lazyScreen(() => import('./consents/TermOfUse'));
export const HistoryPackage = lazyScreen(() => import('./HistoryPackage/HistoryPackage'));
export const HistoryPackageDetails = lazyScreen(() => import('./HistoryPackage/HistoryPackageDetails'));
export const HistoryAppointment = lazyScreen(() => import('../appointment/HistoryAppointment/HistoryAppointment'));
export const MyFavorite = lazyScreen(() => import('./MyFavorite/MyFavorite'));
export const MyFavoriteDoctor = lazyScreen(() => import('./MyFavorite/MyFavoriteDoctor'));
export const MyFavoritePackage = lazyScreen(() => import('./MyFavorite/MyFavoritePackage'));
export const MyFavoriteArticle = lazyScreen(() => import('./MyFavorite/MyFavoriteArticle'));
export const MyFavoriteForm = lazyScreen(() => import('./MyFavorite/MyFavoriteForm'));
export const AccountSetting = lazyScreen(() => import('./AccountSetting/AccountSetting'));
export const TermAndCondition = lazyScreen(() => import('./consents/TermAndCondition'));
export const ConnectAccount = lazyScreen(() => import('./logins/ConnectAccount'));
export const ChangePinCode = lazyScreen(() => import('./pin/ChangePinCode'));
export const FormEditConnectAccount = lazyScreen(() => import('./logins/FormEditConnectAccount'));
export const ConfirmOTPConnectAccount = lazyScreen(() => import('./logins/ConfirmOTPConnectAccount'));
export const ResultConnectAccount = lazyScreen(() => import('./logins/ResultConnectAccount'));
export const ConfirmDisConnectAccount = lazyScreen(() => import('./logins/ConfirmDisConnectAccount'));
export const DefaultHospital = lazyScreen(() => import('./DefaultHospital/DefaultHospital'));
export const PinCodeDeleteAccount = lazyScreen(() => import('@/screens/shared/pin/PinCodeDeleteAccount'));
export const MyFamilyHome = lazyScreen(() => import('../family/MyFamilyHome/MyFamilyHome'));
export const StepAddMyFamily = lazyScreen(() => import('../family/StepAddMyFamily'));
export const ChooseHospitalFamily = lazyScreen(() => import('../family/ChooseHospitalFamily/ChooseHospitalFamily'));
export const AddCaregiver = lazyScreen(() => import('../family/AddCaregiver/AddCaregiver'));
export const AddFamily = lazyScreen(() => import('../family/AddFamily'));
export const AddRelation = lazyScreen(() => import('../family/AddRelation/AddRelation'));
export const QrCodeInviteCaregiver = lazyScreen(() => import('../family/QrCodeInviteCaregiver'));
export const ScanQrCode = lazyScreen(() => import('../family/ScanQrCode/ScanQrCode'));
export const ScanError = lazyScreen(() => import('../family/ScanError'));
export const InformationPermissionConsent = lazyScreen(
  () => import('../family/InformationCaregiver/InformationCaregiver'),
);
export const InformationFamily = lazyScreen(() => import('../family/InformationFamily/InformationFamily'));
export const HealthConsentCaregivers = lazyScreen(
  () => import('../family/HealthConsentCaregivers/HealthConsentCaregivers'),
);
export const PaymentHistory = lazyScreen(() => import('../payment/PaymentHistory/PaymentHistory'));
export const PaymentDetails = lazyScreen(() => import('../payment/PaymentDetails/PaymentDetails'));
export const MoreDetails = lazyScreen(() => import('../payment/MoreDetails/MoreDetails'));
export const PaymentMoreDetails = lazyScreen(() => import('../payment/PaymentMoreDetails'));
export const PaymentCheckOut = lazyScreen(() => import('../payment/PaymentCheckOut/PaymentCheckOut'));
export const PaymentRequestEslip = lazyScreen(() => import('../payment/receipts/PaymentRequestEslip'));
export const PaymentResult = lazyScreen(() => import('../payment/PaymentResult/PaymentResult'));
export const PaymentFormAddress = lazyScreen(() => import('../payment/receipts/PaymentFormAddress'));
export const PaymentRequestByAddress = lazyScreen(() => import('../payment/receipts/PaymentRequestByAddress'));
export const PreHome = lazyScreen(() => import('../preHome/PreHome'));
