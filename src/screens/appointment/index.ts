import { lazyScreen } from '../shared/lazyScreen';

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
