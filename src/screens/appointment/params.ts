import type { Member } from '@/services/types/family';
import type { Symptom } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';

/** Of the family member for whom the user acts, what the appointments ask for. */
export interface AppointmentMember extends Pick<Member, 'member_user'> {
  id: Id;
  patient?: { id: Id } | null;
}

/** The appointments of the user, or of a family member. */
interface MemberChoice {
  isMemberAppointment?: boolean;
  detailsMember?: AppointmentMember;
}

/** What each screen of the booking area takes. */
export interface AppointmentParams {
  AppointmentStack: undefined;
  AppointmentStep1: undefined;
  AppointmentStep2: undefined;
  AppointmentStep3: undefined;
  AppointmentStep4: undefined;
  AppointmentStep5: undefined;
  AppointmentStep6: undefined;
  AppointmentStep7: undefined;
  AppointmentStep8:
    | {
        /** Absent means that the doctor can be booked. */
        can_online_appointment?: boolean;
        /** Moves the appointment that the booking record names, in place of booking a new one. */
        is_edit_appointment?: boolean;
        member_id?: Id;
      }
    | undefined;
  AppointmentStep9: undefined;
  ConfirmHospitalAppointment: undefined;
  SearchAppointment: undefined;
  /** Without a symptom, the clinic stands in the booking already. */
  SearchClinicAppointment: { symptoms: Symptom } | undefined;
  AppointmentContractCompany: undefined;
  YourAppointment: MemberChoice & {
    appointment_id?: Id;
    patient_id?: Id;
    member_id?: Id;
    isCreateAppointment?: boolean;
    isCurrentAppointment?: boolean;
    isCardSmartNavigation?: boolean;
    isNotificationAppointment?: boolean;
    isHistoryAppointment?: boolean;
  };
  HistoryAppointment: MemberChoice | undefined;
}
