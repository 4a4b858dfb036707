import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import { StepScreen } from '../components';
import { useAppointmentOtherChooseHospital } from './useAppointmentOtherChooseHospital';

const BRANDS: HospitalAccount['group'][] = ['sv', 'bm'];

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  half: { width: '48%', flexGrow: 1, maxWidth: '50%' },
});

/** At which hospital the other person is to be seen. */
const AppointmentOtherChooseHospital = () => {
  const { language } = useText();
  const { brand, setBrand, hospitals, chosen, choose } = useAppointmentOtherChooseHospital();
  return (
    <StepScreen step="appointment.step2" title="appointment.step2Subtitle" progress={0.25}>
      <View style={styles.tiles}>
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
      {!hospitals.length && <Cards.NotFound textLine1="login.hospitalNotFound" />}
      <View style={styles.tiles}>
        {hospitals.map((account) => (
          <View key={account.key} style={styles.half}>
            <Cards.Hospital
              isChoose
              active={account.key === chosen}
              imageUri={account[`image_uri_${language}`]}
              nickname={account[`nickname_${language}`]}
              onPress={() => choose(account)}
              width="100%"
            />
          </View>
        ))}
      </View>
    </StepScreen>
  );
};

export default AppointmentOtherChooseHospital;
