import { ActivityIndicator, StyleSheet } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Logo, PictureGround } from '@/screens/shared/forms/PictureGround';
import { usePreHome } from './usePreHome';

const styles = StyleSheet.create({ ground: { gap: 16 } });

const PreHome = () => {
  const { loading } = usePreHome();
  return (
    <PictureGround style={styles.ground}>
      <Logo />
      <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} animating={loading} />
    </PictureGround>
  );
};

export default PreHome;
