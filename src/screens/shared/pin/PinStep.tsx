import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';
import { PinPad, type PinPadProps } from './PinPad';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  back: { position: 'absolute', left: 15 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
});

/** A screen that asks for a PIN, with a way back. */
export const PinStep = ({ onBack, ...asked }: Pick<PinPadProps, 'pad' | 'title'> & { onBack: () => void }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}
      >
        <PinPad {...asked} />
      </ScrollView>
      <View style={[styles.back, { top: top + 20 }]}>
        <BackArrow onPress={onBack} reach={20} />
      </View>
    </View>
  );
};
