import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { BackArrow } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';
import { ForgetPin } from '@/screens/shared/pin/ForgetPin';
import { PinPad } from '@/screens/shared/pin/PinPad';
import { PinSaved } from './PinSaved';
import { usePinCode } from './usePinCode';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  back: { position: 'absolute', left: 15 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
});

const PinCode = () => {
  const screen = usePinCode();
  const { top, bottom } = useSafeAreaInsets();
  if (screen.isSaved) return <PinSaved />;
  return (
    <View style={styles.ground}>
      <AndroidBackControl exit />
      {screen.isReady && (
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={[styles.content, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}
        >
          <PinPad
            pad={screen.pad}
            title={screen.title}
            keys={screen.keys}
            biometricsIcon={screen.biometricsIcon}
            onBiometrics={screen.askSensor}
          />
          {screen.canForget && <ForgetPin onPress={screen.forget} />}
        </ScrollView>
      )}
      {!!screen.back && (
        <View style={[styles.back, { top: top + 20 }]}>
          <BackArrow onPress={screen.back} reach={20} />
        </View>
      )}
    </View>
  );
};

export default PinCode;
