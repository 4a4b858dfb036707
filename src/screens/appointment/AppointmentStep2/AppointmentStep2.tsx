import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { StepScreen } from '@/screens/shared/StepScreen';
import { BrandTiles, HospitalTiles } from '../components';
import { useAppointmentStep2 } from './useAppointmentStep2';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  section: { gap: 12 },
});

interface SectionProps extends ComponentProps<typeof HospitalTiles> {
  title: string;
}

const Section = ({ title, ...tiles }: SectionProps) =>
  tiles.accounts.length > 0 && (
    <View style={styles.section}>
      <Typography.Default title={title} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
      <HospitalTiles {...tiles} />
    </View>
  );

/** At which hospital. */
const AppointmentStep2 = () => {
  const { brand, setBrand, chosen, choose, known, others, isEmpty, hasFailed, reload } = useAppointmentStep2();
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <BrandTiles brand={brand} onPress={setBrand} />
      {hasFailed && <LoadFailed onRetry={reload} />}
      {isEmpty && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <Section title="appointment.hasRecords" accounts={known} chosen={chosen} onPress={choose} />
      <Section title="appointment.noRecords" accounts={others} chosen={chosen} onPress={choose} />
    </StepScreen>
  );
};

export default AppointmentStep2;
