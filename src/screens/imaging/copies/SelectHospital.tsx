import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { useSelectHospital } from './useSelectHospital';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  middle: { flex: 1, justifyContent: 'center' },
  page: { flexGrow: 1, padding: 20, gap: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { width: '48%', flexGrow: 1, maxWidth: '50%' },
});

interface AccountsProps {
  accounts: HospitalAccount[];
  chosen?: HospitalAccount;
  onChoose: (account: HospitalAccount) => void;
}

const Accounts = ({ accounts, chosen, onChoose }: AccountsProps) => {
  const { language } = useText();
  if (!accounts.length) {
    return (
      <View style={styles.middle}>
        <Cards.NotFound />
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Typography.Default
        title="appointment.hasRecords"
        size={SIZE.S22}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DARK_SHADE}
      />
      <View style={styles.tiles}>
        {accounts.map((account) => (
          <View key={account.key} style={styles.tile}>
            <Cards.Hospital
              isChoose
              accountKey={account.key}
              active={account.key === chosen?.key}
              imageUri={textOf(account, 'image_uri', language)}
              nickname={textOf(account, 'nickname', language)}
              onPress={() => onChoose(account)}
              width="100%"
            />
          </View>
        ))}
      </View>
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
