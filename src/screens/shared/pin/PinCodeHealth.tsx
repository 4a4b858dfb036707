import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';
import { ForgetPin } from './ForgetPin';
import { PinPad } from './PinPad';
import { usePinCodeHealth } from './usePinCodeHealth';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  back: { position: 'absolute', left: 15 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
});

/** Stands before the health records until the owner of the account has shown that it is he or she. */
const PinCodeHealth = () => {
  const gate = usePinCodeHealth();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}
      >
        <PinPad
          pad={gate.pad}
          title="login.enterPin"
          keys={gate.keys}
          biometricsIcon={gate.biometricsIcon}
          onBiometrics={gate.askSensor}
        />
        <ForgetPin onPress={gate.forget} />
      </ScrollView>
      <View style={[styles.back, { top: top + 20 }]}>
        <BackArrow onPress={gate.leave} reach={20} />
      </View>
    </View>
  );
};

export default PinCodeHealth;
