import { lazyScreen } from '../shared/lazyScreen';

export const MyFamilyHome = lazyScreen(() => import('./MyFamilyHome/MyFamilyHome'));
export const StepAddMyFamily = lazyScreen(() => import('./StepAddMyFamily'));
export const ChooseHospitalFamily = lazyScreen(() => import('./ChooseHospitalFamily/ChooseHospitalFamily'));
export const AddCaregiver = lazyScreen(() => import('./AddCaregiver/AddCaregiver'));
export const AddFamily = lazyScreen(() => import('./AddFamily'));
export const AddRelation = lazyScreen(() => import('./AddRelation/AddRelation'));
export const QrCodeInviteCaregiver = lazyScreen(() => import('./QrCodeInviteCaregiver'));
export const ScanQrCode = lazyScreen(() => import('./ScanQrCode/ScanQrCode'));
export const ScanError = lazyScreen(() => import('./ScanError'));
export const InformationPermissionConsent = lazyScreen(() => import('./InformationCaregiver/InformationCaregiver'));
export const InformationFamily = lazyScreen(() => import('./InformationFamily/InformationFamily'));
export const HealthConsentCaregivers = lazyScreen(() => import('./HealthConsentCaregivers/HealthConsentCaregivers'));
