import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { LoadFailed } from '@/components/LoadFailed';
import { StepScreen } from '@/screens/shared/StepScreen';
import { BrandTiles } from '../components';
import { useAppointmentOtherChooseHospital } from './useAppointmentOtherChooseHospital';

/** At which hospital the other person is to be seen. */
const AppointmentOtherChooseHospital = () => {
  const { brand, setBrand, hospitals, hasFailed, retry, chosen, choose } = useAppointmentOtherChooseHospital();
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <BrandTiles brand={brand} onPress={setBrand} />
      {hasFailed && <LoadFailed onRetry={retry} />}
      {hospitals?.length === 0 && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <HospitalTiles accounts={hospitals ?? []} isChosen={({ key }) => key === chosen} onPress={choose} />
    </StepScreen>
  );
};

export default AppointmentOtherChooseHospital;
