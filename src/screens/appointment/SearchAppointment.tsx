import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const SHOW_MS = 1000;

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
});

const TEXT = {
  size: STYLES.SIZE.S26,
  fontFamily: STYLES.FAMILY.BOLD,
  color: STYLES.BLUE.CERULEAN,
  textAlign: 'center',
} as const;

/** Says for a moment what is looked for, and gives its place to the choice of the right. */
const SearchAppointment = () => {
  const navigation = useAppNavigation();

  useEffect(() => {
    const timer = setTimeout(() => navigation.replace(ROUTER_PATH.APPOINTMENT_STACK.STEP_4), SHOW_MS);
    return () => clearTimeout(timer);
  }, [navigation]);

  return (
    <ImageBackground source={require('@/assets/images/mock/BgLineShadow.png')} resizeMode="cover" style={styles.ground}>
      <Icons.SearchData width="100%" height={STYLES.DIMENSIONS_HEIGHT * 0.1} />
      <Typography.Default {...TEXT} title="appointment.pleaseWaitmoment" />
      <Typography.Default {...TEXT} title="appointment.searching" />
    </ImageBackground>
  );
};

export default SearchAppointment;
