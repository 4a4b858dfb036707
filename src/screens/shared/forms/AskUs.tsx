import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';

/** The way on for whoever can't prove who he or she is: with a new phone number nobody gets a code at the old one. */
export const AskUs = ({ onPress }: { onPress: () => void }) => (
  // The button keeps an edge of its own.
  <View style={{ marginTop: 20, marginHorizontal: -16 }}>
    <Buttons.ContactButton notShowText onPress={onPress} />
  </View>
);
