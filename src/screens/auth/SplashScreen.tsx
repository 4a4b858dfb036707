import { Logo, PictureGround } from './components/PictureGround';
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
