import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { Event } from '@/utils/Event';

/** Asks for a visit with a doctor; the waiting room opens once the clinic has taken it. */
export const useStartVisit = () => {
  const dispatch = useAppDispatch();
  return ({ id, clinic }: PlatformDoctor) => {
    if (!clinic?.account) {
      // Without its clinic nobody can be reached.
      dispatch(tellFailure());
      return;
    }
    Event.emit('CREATE_NEW_VISIT', {
      clinic_data: { ...clinic },
      doctor_id: id,
      account_id: clinic.account.id,
      patient_symptom: '-',
    });
  };
};
