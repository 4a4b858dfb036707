import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/Header/BackArrow';
import { Page } from '../Page';
import { ForgetPin } from './ForgetPin';
import { PinPad, type PinPadProps } from './PinPad';

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 15 },
  // A short phone needs all of its height for the keys.
  content: { justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
});

interface PinStepProps extends PinPadProps {
  onBack?: () => void;
  onForget?: () => void;
}

/** A screen that asks for a PIN, with a way back. */
export const PinStep = ({ onBack, onForget, ...asked }: PinStepProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <Page header={null} gap={0} scroll={{ alwaysBounceVertical: false, contentContainerStyle: styles.content }}>
        <PinPad {...asked} />
        {onForget && <ForgetPin onPress={onForget} />}
      </Page>
      {onBack && (
        <View style={[styles.back, { top: top + 20 }]}>
          <BackArrow onPress={onBack} reach={20} />
        </View>
      )}
    </>
  );
};
