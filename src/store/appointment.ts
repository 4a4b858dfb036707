import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HospitalAccount, Id, Localised, Patient } from '@/services/types/core';
import type { FamilyMember } from './modal';
import type { Root } from './root';

export interface ClinicChoice extends Localised<'name'> {
  id: Id;
  [field: string]: unknown;
}

export interface DoctorChoice extends Localised<'name'> {
  id: Id;
  [field: string]: unknown;
}

export interface VisitType {
  id?: Id;
  title?: string;
  value: string;
  [field: string]: unknown;
}

/** What the booking wizard has chosen so far. Each item holds the answer of the step with its number. */
export interface AppointmentSteps {
  item_1?: 'appointment-me' | 'appointment-family' | 'appointment-another' | '';
  item_2?: HospitalAccount | '';
  item_3?: VisitType | string;
  item_4?: string;
  item_5?: ClinicChoice | '';
  item_6?: ClinicChoice | '';
  item_7?: DoctorChoice | 'NoneDoctor' | '';
  item_9?: string;
  choiceItem5?: 'bypass' | 'doctor' | 'symptoms' | 'clinic';
  text_5?: string;
  selectMember?: FamilyMember;
  otherPatient?: Partial<Patient> & { validated_by?: string | null; mobile_no?: string | null };
  order_package_id?: Id;
  is_company_checkup?: boolean;
  contract_company_id?: Id;
  contract_company_type?: VisitType[] | '';
  type?: 'doctor' | 'healthAssessment' | '';
  appointmentID?: Id;
  appointmentAt?: string;
  patientID?: Id;
}

export interface AppointmentRecord {
  id: Id;
  appointment_at?: string;
  status?: string;
  [field: string]: unknown;
}

const initialSteps: AppointmentSteps = {
  item_1: '',
  item_2: '',
  item_3: '',
  item_4: '',
  item_5: '',
  item_6: '',
  item_7: '',
  contract_company_id: '',
  contract_company_type: '',
  type: '',
  appointmentID: '',
  appointmentAt: '',
  patientID: '',
};

const initialState = {
  steps: initialSteps,
  myAppointment: false as AppointmentRecord[] | false,
  currentAppointment: false as AppointmentRecord | false,
  isSavePictureAppointment: false,
  isForce: false,
};

const appointment = createSlice({
  name: 'appointment',
  initialState,
  reducers: {
    setSteps: (state, { payload }: PayloadAction<AppointmentSteps>) => {
      state.steps = payload;
    },
    setMyAppointment: (state, { payload }: PayloadAction<AppointmentRecord[] | false>) => {
      state.myAppointment = payload;
    },
    setCurrentAppointment: (state, { payload }: PayloadAction<AppointmentRecord | false>) => {
      state.currentAppointment = payload;
    },
    setIsForceAppointment: (state, { payload }: PayloadAction<boolean>) => {
      state.isForce = payload;
    },
    setIsSavePictureAppointment: (state, { payload }: PayloadAction<boolean>) => {
      state.isSavePictureAppointment = payload;
    },
    resetAllAppointmentStep: () => initialState,
  },
});

export const {
  setSteps,
  setMyAppointment,
  setCurrentAppointment,
  setIsForceAppointment,
  setIsSavePictureAppointment,
  resetAllAppointmentStep,
} = appointment.actions;

type RootState = Root<'appointment', ReturnType<typeof appointment.reducer>>;

export const getSteps = (root: RootState) => root.rootReducer.appointment.steps;
export const getCurrentAppointment = (root: RootState) => root.rootReducer.appointment.currentAppointment;
export const getForceAppointment = (root: RootState) => root.rootReducer.appointment.isForce;

export default appointment.reducer;
