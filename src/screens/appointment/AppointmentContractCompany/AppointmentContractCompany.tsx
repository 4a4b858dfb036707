import { useBooking } from '@/screens/shared/appointments/booking';
import { StepScreen } from '@/screens/shared/StepScreen';
import { ContractCompanyCard } from './ContractCompanyCard';

/** The choice of the company as a screen of its own. */
const AppointmentContractCompany = () => (
  <StepScreen title="appointment.selectCompany">
    <ContractCompanyCard record={useBooking()} />
  </StepScreen>
);

export default AppointmentContractCompany;
