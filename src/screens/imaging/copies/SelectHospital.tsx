import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { HospitalTiles } from '@/components/HospitalTiles';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { STYLES } from '@/constants/styles';
import type { HospitalAccount } from '@/services/types/core';
import { useSelectHospital } from './useSelectHospital';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  middle: { flex: 1, justifyContent: 'center' },
  page: { padding: 20 },
});

interface AccountsProps {
  accounts: HospitalAccount[];
  chosen?: HospitalAccount;
  onChoose: (account: HospitalAccount) => void;
}

const Accounts = ({ accounts, chosen, onChoose }: AccountsProps) => {
  if (!accounts.length) {
    return (
      <View style={styles.middle}>
        <Cards.NotFound />
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HospitalTiles
        title="appointment.hasRecords"
        accounts={accounts}
        isChosen={({ key }) => key === chosen?.key}
        onPress={onChoose}
      />
    </ScrollView>
  );
};

/** Which hospital's images the copy shall hold. */
const SelectHospital = () => {
  const { isLoaded, hasFailed, reload, accountsOf, chosen, choose, selectHospital } = useSelectHospital();
  const render = (brand: HospitalAccount['group']) => (
    <Accounts accounts={accountsOf(brand)} chosen={chosen} onChoose={choose} />
  );
  const renderSv = () => render('sv');
  const renderBm = () => render('bm');
  return (
    <View style={styles.ground}>
      <Header.Default isBack title="appointment.step2Subtitle2" />
      <View style={styles.middle}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {isLoaded && (
          <Tabs
            first={!accountsOf('sv').length && accountsOf('bm').length ? 'bm' : 'sv'}
            tabs={[
              { key: 'sv', title: 'appointment.step2HospitalTab.sv', content: renderSv() },
              { key: 'bm', title: 'appointment.step2HospitalTab.bm', content: renderBm() },
            ]}
          />
        )}
      </View>
      <BottomBar>
        <Buttons.DefaultButton title="common.button.confirm" disabled={!chosen} onPress={selectHospital} />
      </BottomBar>
    </View>
  );
};

export default SelectHospital;
