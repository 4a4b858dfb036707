import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { picture } from '@/components/icons/pictures';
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

/** Taken by itself: the first screen need not wait for every icon of the app. */
const Vitaro = picture(require('@/assets/images/icons/VitaroLogo.png'));

export const Logo = () => <Vitaro width={STYLES.DIMENSIONS_WIDTH / 2} height={STYLES.DIMENSIONS_HEIGHT / 5} />;
