import { Image, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 24 },
  logo: { width: 84, height: 65 },
  line: { width: 1, height: 48, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
});

/** The two brands that the app belongs to. */
export const HospitalLogos = () => (
  <View style={styles.row}>
    <Image
      source={require('@/assets/images/mock/sorvanaSignIn.png')}
      aria-label="Sorvana"
      role="img"
      accessible
      resizeMode="contain"
      style={styles.logo}
    />
    <View style={styles.line} />
    <Image
      source={require('@/assets/images/mock/belmoraSignIn.png')}
      aria-label="Belmora"
      role="img"
      accessible
      resizeMode="contain"
      style={styles.logo}
    />
  </View>
);
