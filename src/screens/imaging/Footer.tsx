import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';

const EDGE = 20;

const styles = StyleSheet.create({
  footer: { paddingHorizontal: EDGE, paddingTop: 12, backgroundColor: STYLES.WHITE.WHITE },
});

/** The next step stays in sight below a list. */
export const Footer = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: Math.max(bottom, EDGE) }]}>{children}</View>;
};
