import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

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

export const familyRoutes: RouteEntry[] = [
  route(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS, HealthConsentCaregivers, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.HOME, MyFamilyHome),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.STEP_ADD_MY_FAMILY, StepAddMyFamily),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.CHOOSE_HOSPITAL_FAMILY, ChooseHospitalFamily),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.ADD_CAREGIVER, AddCaregiver),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.QR_CODE_INVITE_CAREGIVER, QrCodeInviteCaregiver),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.ADD_FAMILY, AddFamily),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.SCAN_QR_CODE, ScanQrCode),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.SCAN_ERROR, ScanError, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.INFORMATION_FAMILY, InformationFamily),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.INFORMATION_PERMISSION_CONSENT, InformationPermissionConsent),
  route(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.ADD_RELATIONS, AddRelation),
];
