import { Logo, PictureGround } from '@/screens/shared/forms/PictureGround';
import { useSplashScreen } from './useSplashScreen';

const SplashScreen = () => {
  useSplashScreen();
  return (
    <PictureGround>
      <Logo />
    </PictureGround>
  );
};

export default SplashScreen;
