import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 24 },
  logo: { width: 84, height: 65 },
  line: { width: 1, height: 48, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
});

const Logo = ({ source, name }: { source: ImageSourcePropType; name: string }) => (
  <Image source={source} accessible role="img" aria-label={name} resizeMode="contain" style={styles.logo} />
);

/** The two brands that the app belongs to. */
export const HospitalLogos = () => (
  <View style={styles.row}>
    <Logo source={require('@/assets/images/mock/sorvanaSignIn.png')} name="Sorvana" />
    <View style={styles.line} />
    <Logo source={require('@/assets/images/mock/belmoraSignIn.png')} name="Belmora" />
  </View>
);
