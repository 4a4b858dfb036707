import { ActivityIndicator } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Logo, PictureGround } from '@/screens/shared/forms/PictureGround';
import { useSplashScreen } from './useSplashScreen';

const SplashScreen = () => {
  const { isSlow } = useSplashScreen();
  return (
    <PictureGround>
      <Logo />
      {/* Of the same height before it turns: the logo stays where it is. */}
      <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} animating={isSlow} />
    </PictureGround>
  );
};

export default SplashScreen;
