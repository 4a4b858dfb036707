import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Appointment, Clinic, Doctor } from '@/services/types/appointment';
import type { HospitalAccount, Id, Patient } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Root } from './root';

export interface VisitType {
  id?: Id;
  title?: string;
  value: string;
  [field: string]: unknown;
}

/** What has been chosen so far. Each item holds the answer of the step with its number. */
export interface AppointmentSteps {
  item_1?: 'appointment-me' | 'appointment-family' | 'appointment-another' | '';
  item_2?: HospitalAccount | '';
  item_3?: VisitType | string;
  item_4?: string;
  /** The clinic chosen before the doctor. */
  item_5?: Clinic | '';
  /** The clinic confirmed for the booking. */
  item_6?: Clinic | '';
  item_7?: Doctor | 'NoneDoctor' | '';
  item_9?: string;
  choiceItem5?: 'bypass' | 'doctor' | 'symptoms' | 'clinic';
  text_5?: string;
  selectMember?: Member;
  otherPatient?: Partial<Patient> & { mobile_no?: string | null };
  order_package_id?: Id;
  is_company_checkup?: boolean;
  contract_company_id?: Id;
  contract_company_name?: string | null;
  contract_company_type?: VisitType[] | '';
  type?: 'doctor' | 'healthAssessment' | '';
  /** The clinic asks something first: the assessment leads back into the booking. */
  appointment_to_assessment?: boolean;
  /** These name the appointment that is being moved; a booking has none. */
  appointmentID?: Id;
  appointmentAt?: string;
  patientID?: Id;
  patientName?: string;
}

export const initialSteps: AppointmentSteps = {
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
  currentAppointment: false as Appointment | false,
  isSavePictureAppointment: false,
};

const appointment = createSlice({
  name: 'appointment',
  initialState,
  reducers: {
    setSteps: (state, { payload }: PayloadAction<AppointmentSteps>) => {
      state.steps = payload;
    },
    setCurrentAppointment: (state, { payload }: PayloadAction<Appointment | false>) => {
      state.currentAppointment = payload;
    },
    setIsSavePictureAppointment: (state, { payload }: PayloadAction<boolean>) => {
      state.isSavePictureAppointment = payload;
    },
    resetAllAppointmentStep: () => initialState,
  },
});

export const { setSteps, setCurrentAppointment, setIsSavePictureAppointment, resetAllAppointmentStep } =
  appointment.actions;

type RootState = Root<'appointment', ReturnType<typeof appointment.reducer>>;

export const getSteps = (root: RootState) => root.rootReducer.appointment.steps;
export const getCurrentAppointment = (root: RootState) => root.rootReducer.appointment.currentAppointment;

export default appointment.reducer;
