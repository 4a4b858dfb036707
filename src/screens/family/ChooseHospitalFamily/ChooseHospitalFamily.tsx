import { ScrollView, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { listContent, StepScreen } from '@/screens/shared/StepScreen';
import type { HospitalAccount } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { useChooseHospitalFamily } from './useChooseHospitalFamily';

const GAP = 15;
const BRANDS: HospitalAccount['group'][] = ['sv', 'bm'];

const styles = StyleSheet.create({
  page: { ...listContent, gap: 24 },
  section: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: { width: (STYLES.DIMENSIONS_WIDTH - 2 * EDGE - GAP) / 2 },
  none: { paddingTop: '30%', paddingBottom: 24 },
});

interface SectionProps {
  title: string;
  accounts: HospitalAccount[];
  chosen?: HospitalAccount;
  choose: (account: HospitalAccount) => void;
}

const Section = ({ title, accounts, chosen, choose }: SectionProps) => {
  const { language } = useText();
  if (!accounts.length) return null;
  return (
    <View style={styles.section}>
      <Typography.Default
        title={title}
        size={STYLES.SIZE.S22}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.GRAY.DARK_SHADE}
      />
      <View style={styles.tiles}>
        {accounts.map((account) => (
          <View key={account.key} style={styles.tile}>
            <Cards.Hospital
              isChoose
              active={account.key === chosen?.key}
              imageUri={textOf(account, 'image_uri', language)}
              nickname={textOf(account, 'nickname', language)}
              // There would be nothing for a caregiver to see.
              disabled={!account.patient?.id}
              onPress={() => choose(account)}
              width="100%"
            />
          </View>
        ))}
      </View>
    </View>
  );
};

/** The hospital whose records a caregiver will see. */
const ChooseHospitalFamily = () => {
  const { accounts, hasFailed, reload, chosen, choose, confirm } = useChooseHospitalFamily();

  const pageOf = (brand: HospitalAccount['group']) => {
    const own = (accounts ?? []).filter(({ group }) => group === brand);
    const proven = own.filter(({ patient }) => !!patient?.validated_at);
    const others = own.filter(({ patient }) => !patient?.validated_at);
    return (
      <ScrollView contentContainerStyle={styles.page}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {!!accounts && !proven.length && (
          <View style={styles.none}>
            <Cards.NotFound textLine1="myFamily.noFoundHospital" />
          </View>
        )}
        <Section title="appointment.hasRecords" accounts={proven} chosen={chosen} choose={choose} />
        <Section title="appointment.noRecords" accounts={others} chosen={chosen} choose={choose} />
      </ScrollView>
    );
  };

  return (
    <StepScreen
      title="myFamily.chooseHospital"
      isList
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!chosen} onPress={confirm} />}
    >
      <Tabs
        tabs={BRANDS.map((brand) => ({
          key: brand,
          title: `appointment.step2HospitalTab.${brand}`,
          content: pageOf(brand),
        }))}
      />
    </StepScreen>
  );
};

export default ChooseHospitalFamily;
