import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

export const ContractedCompany = lazyScreen(() => import('./ContractedCompany/ContractedCompany'));
export const HistoryAppointment = lazyScreen(() => import('./HistoryAppointment/HistoryAppointment'));
export const AppointmentStep1 = lazyScreen(() => import('./AppointmentStep1/AppointmentStep1'));
export const AppointmentStep2 = lazyScreen(() => import('./AppointmentStep2/AppointmentStep2'));
export const AppointmentStep3 = lazyScreen(() => import('./AppointmentStep3'));
export const AppointmentStep4 = lazyScreen(() => import('./AppointmentStep4'));
export const AppointmentStep5 = lazyScreen(() => import('./AppointmentStep5/AppointmentStep5'));
export const AppointmentStep6 = lazyScreen(() => import('./AppointmentStep6/AppointmentStep6'));
export const AppointmentStep7 = lazyScreen(() => import('./AppointmentStep7/AppointmentStep7'));
export const AppointmentStep8 = lazyScreen(() => import('./AppointmentStep8/AppointmentStep8'));
export const AppointmentStep9 = lazyScreen(() => import('./AppointmentStep9'));
export const ConfirmHospitalAppointment = lazyScreen(
  () => import('./ConfirmHospitalAppointment/ConfirmHospitalAppointment'),
);
export const SearchAppointment = lazyScreen(() => import('./SearchAppointment'));
export const SearchClinicAppointment = lazyScreen(() => import('./SearchClinicAppointment/SearchClinicAppointment'));
export const YourAppointment = lazyScreen(() => import('./YourAppointment/YourAppointment'));
export const AppointmentContractCompany = lazyScreen(
  () => import('./AppointmentContractCompany/AppointmentContractCompany'),
);
export const AppointmentOther = lazyScreen(() => import('./AppointmentOther/AppointmentOther'));
export const AppointmentOtherChooseHospital = lazyScreen(
  () => import('./AppointmentOther/AppointmentOtherChooseHospital'),
);

export const appointmentRoutes: RouteEntry[] = [
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_1, AppointmentStep1, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_2, AppointmentStep2, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_3, AppointmentStep3, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_4, AppointmentStep4, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_5, AppointmentStep5, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_6, AppointmentStep6, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_7, AppointmentStep7, NO_SWIPE),
  route(ROUTER_PATH.HOME_STACK.SMART_APPOINTMENT, AppointmentStep8, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.STEP_9, AppointmentStep9, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.CONFIRM_HOSPITAL, ConfirmHospitalAppointment),
  route(ROUTER_PATH.APPOINTMENT_STACK.SEARCH_APPOINTMENT, SearchAppointment),
  route(ROUTER_PATH.APPOINTMENT_STACK.SEARCH_CLINIC_APPOINTMENT, SearchClinicAppointment),
  route(ROUTER_PATH.HOME_STACK.YOUR_APPOINTMENT, YourAppointment, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.CONTRACT_COMPANY, AppointmentContractCompany, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.OTHER, AppointmentOther, NO_SWIPE),
  route(ROUTER_PATH.APPOINTMENT_STACK.OTHER_CHOOSE_HOSPITAL, AppointmentOtherChooseHospital, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.HISTORY_APPOINTMENT, HistoryAppointment),
  route(ROUTER_PATH.MYPROFILE_STACK.CONTRACTED_COMPANY, ContractedCompany),
];
