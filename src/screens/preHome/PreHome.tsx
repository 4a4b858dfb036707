import { ActivityIndicator, StyleSheet } from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { usePreHome } from './usePreHome';

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    backgroundColor: STYLES.WHITE.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    gap: 16,
  },
});

const PreHome = () => {
  const { loading } = usePreHome();
  return (
    <ImageBackground
      source={require('@/assets/images/mock/BgSplashScreen.png')}
      resizeMode="stretch"
      style={styles.ground}
    >
      <Icons.Vitaro width={STYLES.DIMENSIONS_WIDTH / 2} height={STYLES.DIMENSIONS_HEIGHT / 5} />
      <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} animating={loading} />
    </ImageBackground>
  );
};

export default PreHome;
