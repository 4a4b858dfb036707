import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';
import { ForgetPin } from './ForgetPin';
import { PinPad, type PinPadProps } from './PinPad';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  back: { position: 'absolute', left: 15 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
});

interface PinStepProps extends PinPadProps {
  onBack: () => void;
  onForget?: () => void;
}

/** A screen that asks for a PIN, with a way back. */
export const PinStep = ({ onBack, onForget, ...asked }: PinStepProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}
      >
        <PinPad {...asked} />
        {onForget && <ForgetPin onPress={onForget} />}
      </ScrollView>
      <View style={[styles.back, { top: top + 20 }]}>
        <BackArrow onPress={onBack} reach={20} />
      </View>
    </View>
  );
};
