import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 12 },
  text: { flex: 1, minWidth: 0 },
});

interface StatusCardProps {
  icon: ReactNode;
  text: string;
  color: string;
  backgroundColor: string;
}

/** Something that the person should know before reading on. */
export const StatusCard = ({ icon, text, color, backgroundColor }: StatusCardProps) => (
  <View style={[styles.card, { backgroundColor }]}>
    {icon}
    <Typography.Default
      title={text}
      size={STYLES.SIZE.S21}
      fontFamily={STYLES.FAMILY.BOLD}
      color={color}
      customStyle={styles.text}
    />
  </View>
);
