import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  badge: { borderRadius: 12, paddingHorizontal: 10, paddingVertical: 2, backgroundColor: '#007D75' },
  quiet: { backgroundColor: STYLES.GRAY.DIM_GRAY },
});

/** Marks an account or a login that is in use. */
export const Badge = ({ text, isQuiet }: { text: string; isQuiet?: boolean }) => (
  <View style={[styles.badge, isQuiet && styles.quiet]}>
    <Typography.Default title={text} size={STYLES.SIZE.S16} color={STYLES.WHITE.WHITE} />
  </View>
);
