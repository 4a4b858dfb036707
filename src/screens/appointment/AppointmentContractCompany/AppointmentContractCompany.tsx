import { useBooking } from '@/screens/shared/appointments/booking';
import { StepScreen } from '@/screens/shared/StepScreen';
import { ContractCompanyCard } from './ContractCompanyCard';

/** The choice of the company as a screen of its own. */
const AppointmentContractCompany = () => {
  const { booking } = useBooking();
  return (
    <StepScreen title="appointment.selectCompany">
      <ContractCompanyCard defaultContractCompanyValue={booking.contract_company_id} />
    </StepScreen>
  );
};

export default AppointmentContractCompany;
