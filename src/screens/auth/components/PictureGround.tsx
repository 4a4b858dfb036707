import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE, alignItems: 'center', justifyContent: 'center' },
});

/** The picture behind the screens that greet. */
export const PictureGround = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <ImageBackground
    source={require('@/assets/images/mock/BgSplashScreen.png')}
    resizeMode="stretch"
    style={[styles.ground, style]}
  >
    {children}
  </ImageBackground>
);

export const Logo = () => <Icons.Vitaro width={STYLES.DIMENSIONS_WIDTH / 2} height={STYLES.DIMENSIONS_HEIGHT / 5} />;
