import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { LoadFailed } from '@/components/LoadFailed';
import { StepScreen } from '@/screens/shared/StepScreen';
import type { HospitalAccount } from '@/services/types/core';
import { BrandTiles } from '../components';
import { useAppointmentStep2 } from './useAppointmentStep2';

/** At which hospital. */
const AppointmentStep2 = () => {
  const { brand, setBrand, chosen, choose, known, others, isEmpty, hasFailed, reload } = useAppointmentStep2();
  const isChosen = ({ key }: HospitalAccount) => key === chosen;
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <BrandTiles brand={brand} onPress={setBrand} />
      {hasFailed && <LoadFailed onRetry={reload} />}
      {isEmpty && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <HospitalTiles title="appointment.hasRecords" accounts={known} isChosen={isChosen} onPress={choose} />
      <HospitalTiles title="appointment.noRecords" accounts={others} isChosen={isChosen} onPress={choose} />
    </StepScreen>
  );
};

export default AppointmentStep2;
