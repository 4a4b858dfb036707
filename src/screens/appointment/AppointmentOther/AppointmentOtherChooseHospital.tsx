import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { StepScreen } from '@/screens/shared/StepScreen';
import { BrandTiles, HospitalTiles } from '../components';
import { useAppointmentOtherChooseHospital } from './useAppointmentOtherChooseHospital';

/** At which hospital the other person is to be seen. */
const AppointmentOtherChooseHospital = () => {
  const { brand, setBrand, hospitals, hasFailed, retry, chosen, choose } = useAppointmentOtherChooseHospital();
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <BrandTiles brand={brand} onPress={setBrand} />
      {hasFailed && <LoadFailed onRetry={retry} />}
      {hospitals?.length === 0 && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <HospitalTiles accounts={hospitals ?? []} chosen={chosen} onPress={choose} />
    </StepScreen>
  );
};

export default AppointmentOtherChooseHospital;
