import { useBooking } from '@/screens/shared/appointments/booking';
import { useLeave } from '@/screens/shared/StepScreen';
import { ClinicGrid } from './ClinicGrid';
import { SymptomGroups } from './SymptomGroups';

/** In which clinic: chosen from all of them, or found by what the person suffers from. */
const AppointmentStep6 = () => {
  const { booking, change } = useBooking();
  const leave = useLeave();
  const back = () => {
    change({ item_5: '', item_6: '' });
    leave();
  };
  return booking.choiceItem5 === 'clinic' ? <ClinicGrid onBack={back} /> : <SymptomGroups onBack={back} />;
};

export default AppointmentStep6;
