type Id = string | number;

/** Of the family member for whom the user acts, what the appointments ask for. */
export interface AppointmentMember {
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
  AppointmentStep8:
    | {
        /** Absent means that the doctor can be booked. */
        can_online_appointment?: boolean;
        /** Moves the appointment that the booking record names, in place of booking a new one. */
        is_edit_appointment?: boolean;
        member_id?: Id;
      }
    | undefined;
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
