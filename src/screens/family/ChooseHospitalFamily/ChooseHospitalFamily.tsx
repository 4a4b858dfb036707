import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { Content } from '@/screens/shared/Content';
import { StepScreen } from '@/screens/shared/StepScreen';
import type { HospitalAccount } from '@/services/types/core';
import { useChooseHospitalFamily } from './useChooseHospitalFamily';

const BRANDS: HospitalAccount['group'][] = ['sv', 'bm'];

const styles = StyleSheet.create({
  none: { paddingTop: '30%', paddingBottom: 24 },
});

/** The hospital whose records a caregiver will see. */
const ChooseHospitalFamily = () => {
  const { accounts, hasFailed, reload, chosen, choose, confirm } = useChooseHospitalFamily();

  const choice = {
    isChosen: ({ key }: HospitalAccount) => key === chosen?.key,
    /** Without a record there would be nothing for a caregiver to see. */
    canChoose: ({ patient }: HospitalAccount) => !!patient?.id,
    onPress: choose,
  };

  const pageOf = (brand: HospitalAccount['group']) => {
    const own = (accounts ?? []).filter(({ group }) => group === brand);
    const proven = own.filter(({ patient }) => !!patient?.validated_at);
    const others = own.filter(({ patient }) => !patient?.validated_at);
    return (
      <Content gap={24}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {!!accounts && !proven.length && (
          <View style={styles.none}>
            <Cards.NotFound
              textLine1="myFamily.noFoundHospital"
              textLine2={own.length ? undefined : 'app.record.bookFirst'}
            />
          </View>
        )}
        <HospitalTiles title="appointment.hasRecords" accounts={proven} {...choice} />
        <HospitalTiles title="appointment.noRecords" accounts={others} {...choice} />
      </Content>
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
