import type { ReactNode } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';

const EDGE = 24;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: EDGE },
  footer: { paddingHorizontal: EDGE, paddingTop: 12, gap: 4 },
});

/** Tells in the middle what has happened, with the ways on at the bottom. */
export const ResultScreen = ({ footer, children }: { footer?: ReactNode; children: ReactNode }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={require('@/assets/images/mock/BgLineShadow.png')}
      resizeMode="stretch"
      style={[styles.ground, { paddingTop: top }]}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      {!!footer && <View style={[styles.footer, { paddingBottom: Math.max(bottom, EDGE) }]}>{footer}</View>}
    </ImageBackground>
  );
};
