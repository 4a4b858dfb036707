import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import { EDGE, StepScreen } from '../components';
import { type Brand, useAppointmentStep2 } from './useAppointmentStep2';

const { FAMILY, GRAY, SIZE } = STYLES;

const GAP = 12;
const BRANDS: Brand[] = ['sv', 'bm'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // As a row, so that neighbours are equally high.
  half: { flexDirection: 'row', width: (STYLES.DIMENSIONS_WIDTH - 2 * EDGE - GAP) / 2 },
  section: { gap: 12 },
});

interface SectionProps {
  title: string;
  accounts: HospitalAccount[];
  chosen?: string;
  onPress: (account: HospitalAccount) => void;
}

const Section = ({ title, accounts, chosen, onPress }: SectionProps) => {
  const { language } = useText();
  if (!accounts.length) return null;
  return (
    <View style={styles.section}>
      <Typography.Default title={title} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
      <View style={styles.row}>
        {accounts.map((account) => (
          <View key={account.key} style={styles.half}>
            <Cards.Hospital
              isChoose
              active={account.key === chosen}
              imageUri={account[`image_uri_${language}`]}
              nickname={account[`nickname_${language}`]}
              onPress={() => onPress(account)}
              width="100%"
            />
          </View>
        ))}
      </View>
    </View>
  );
};

/** At which hospital. */
const AppointmentStep2 = () => {
  const { brand, setBrand, chosen, choose, known, others, isEmpty, hasFailed, retry } = useAppointmentStep2();
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <View style={styles.row}>
        {BRANDS.map((group) => (
          <View key={group} style={styles.half}>
            <Cards.HospitalLogo
              isChoose
              group={group}
              active={group === brand}
              onPress={() => setBrand(group)}
              width="100%"
            />
          </View>
        ))}
      </View>
      {hasFailed && <LoadFailed onRetry={retry} />}
      {isEmpty && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <Section title="appointment.hasRecords" accounts={known} chosen={chosen} onPress={choose} />
      <Section title="appointment.noRecords" accounts={others} chosen={chosen} onPress={choose} />
    </StepScreen>
  );
};

export default AppointmentStep2;
