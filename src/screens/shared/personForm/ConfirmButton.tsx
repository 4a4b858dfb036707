import { Pressable, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';

interface ConfirmButtonProps {
  isComplete: boolean;
  onPress: () => unknown;
  /** A press while something is missing is answered too. */
  onMissing: () => unknown;
}

export const ConfirmButton = ({ isComplete, onPress, onMissing }: ConfirmButtonProps) => (
  <View>
    <Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={onPress} disabled={!isComplete} />
    {!isComplete && (
      <Pressable
        onPress={onMissing}
        style={StyleSheet.absoluteFill}
        accessible={false}
        tabIndex={-1}
        testID="what-is-missing"
      />
    )}
  </View>
);
