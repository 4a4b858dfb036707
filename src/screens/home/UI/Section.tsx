import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/base/Text';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  title: { textAlign: 'center', fontFamily: 'DBOzoneX-Light', fontSize: 30, color: STYLES.BLACK },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});

export const Section = ({ title, children }: { title?: string; children?: ReactNode }) => (
  <View style={styles.section}>
    {!!title && (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;
