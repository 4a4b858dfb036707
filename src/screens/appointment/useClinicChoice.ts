import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { type Booking, hospitalOf, isChosen, NOTHING_CHOSEN, useBooking } from '@/screens/shared/appointments/booking';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { Clinic, Doctor } from '@/services/types/appointment';
import { useAppNavigation } from '@/utils/navigation';

const { APPOINTMENT_STACK, HOME_STACK } = ROUTER_PATH;

/**
 * What every list of clinics and doctors does with a choice. It writes the whole choice, so that no clinic or
 * doctor of an earlier pass stays in the booking, and opens the next screen itself.
 */
export const useClinicChoice = () => {
  const { read, change } = useBooking();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { language } = useText();

  /**
   * Some clinics ask a few questions before a visit, once a day. They lead back to the clinic's doctors; without any,
   * a doctor among the `changes` is chosen already.
   */
  const chooseClinic = async (clinic: Clinic, changes: Partial<Booking> = {}): Promise<void> => {
    const booking = read();
    const reply = await request(() => {
      // Not for a press that is dropped: the next screen would show a clinic that nobody has checked.
      change({ ...NOTHING_CHOSEN, item_5: clinic, item_6: clinic, ...changes });
      return healthAssessmentService.GET_MY_ASSESSMENT_BY_ACCOUNT_ID_AND_CLINIC_ID(hospitalOf(booking)?.key ?? '', {
        target: 'appointment',
        per_page: '1',
        clinic_ids: clinic.id,
      });
    });
    if (!reply?.success) return;
    const assessment = reply.data?.[0];
    // Nobody is asked questions in a language that he or she may not read.
    const isReadable = !!(language === 'th' ? assessment?.name_th : assessment?.name_en);
    const isDue = !!assessment?.id && isReadable && assessment.today_assessments_count === 0;
    // The answers are filed with the user, and the doctor looks for them with the patient.
    const isForUser = !isChosen(booking.selectMember) && !isChosen(booking.otherPatient);
    if (isDue && isForUser) {
      change({ appointment_to_assessment: true });
      navigation.navigate(HOME_STACK.HEALTH_ASSESSMENT.DETAILS_ASSESSMENT, { itemId: assessment.id });
    } else navigation.navigate(changes.item_7 ? APPOINTMENT_STACK.STEP_8 : APPOINTMENT_STACK.STEP_7);
  };

  const chooseDoctor = (doctor: Doctor, changes: Partial<Booking> = {}): void => {
    const clinic = (doctor.clinic as Clinic | null | undefined) ?? '';
    change({ ...NOTHING_CHOSEN, item_5: clinic, item_6: clinic, item_7: doctor, ...changes });
    navigation.navigate(APPOINTMENT_STACK.STEP_8, { can_online_appointment: doctor.can_online_appointment });
  };

  return { chooseClinic, chooseDoctor };
};
