import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 20 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  underlined: { textDecorationLine: 'underline' },
});

/** One thing in the middle of the screen. */
export const Middle = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.middle}>{children}</ScrollView>
);

export const Message = ({ title }: { title: string }) => (
  <Typography.Default
    title={title}
    size={STYLES.SIZE.S26}
    fontFamily={STYLES.FAMILY.BOLD}
    color={STYLES.BLUE.CERULEAN}
    textAlign="center"
  />
);

export const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.link}>
    <Typography.Default
      title={title}
      size={STYLES.SIZE.S21}
      color={STYLES.BLUE.CERULEAN}
      textAlign="center"
      customStyle={styles.underlined}
    />
  </Press>
);
