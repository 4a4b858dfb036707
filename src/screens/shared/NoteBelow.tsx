import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  note: { paddingHorizontal: EDGE, paddingTop: 10 },
});

/** Always in sight below a list: how far back it reaches. */
export const NoteBelow = ({ text }: { text?: string }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.note, { paddingBottom: Math.max(bottom, 12) }]}>
      {!!text && (
        <Typography.Default title={text} size={STYLES.SIZE.S18} color={STYLES.RED.ORANGE} textAlign="center" />
      )}
    </View>
  );
};
