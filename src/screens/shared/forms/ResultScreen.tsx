import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageBackground } from '@/components/base/ImageBackground';
import { BottomBar } from '@/components/BottomBar';
import { EDGE, STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: EDGE },
});

/** Tells in the middle what has happened, with the ways on at the bottom. */
export const ResultScreen = ({ footer, children }: { footer?: ReactNode; children: ReactNode }) => {
  const { top } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={require('@/assets/images/mock/BgLineShadow.png')}
      resizeMode="stretch"
      style={[styles.ground, { paddingTop: top }]}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      {!!footer && <BottomBar isTransparent>{footer}</BottomBar>}
    </ImageBackground>
  );
};
