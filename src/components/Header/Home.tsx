/*
 * Draws its children over a background picture that reaches under the status bar, while the safe
 * area pads only the top so that the children begin below it.
 */
import { ImageBackground } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/**
 * Without the hidden overflow the picture would show past the rounded lower corners.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', borderBottomLeftRadius: 25, borderBottomRightRadius: 25, overflow: 'hidden' },
});

/** The picture area at the top of the home tab. */
export const Home = ({ children }: { children?: ReactNode }) => (
  <ImageBackground source={require('@/assets/images/mock/BgHome.png')} contentFit="cover" style={styles.picture}>
    <SafeAreaView edges={['top']}>{children}</SafeAreaView>
  </ImageBackground>
);
