import { useState } from 'react';
import { useBooking, useTurnBack } from '@/screens/shared/appointments/booking';
import { ClinicGrid } from './ClinicGrid';
import { SymptomGroups } from './SymptomGroups';

/** In which clinic: chosen from all of them, or found by what the person suffers from. */
const AppointmentStep6 = () => {
  const { booking } = useBooking();
  const [way] = useState(booking.choiceItem5);
  const goBack = useTurnBack('AppointmentStep6');
  return way === 'clinic' ? <ClinicGrid onBack={goBack} /> : <SymptomGroups onBack={goBack} />;
};

export default AppointmentStep6;
