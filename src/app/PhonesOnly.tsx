import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({ ground: { flex: 1, justifyContent: 'center', padding: 32, gap: 16 } });

const TEXTS = [
  'Vitaro เป็นแอปสำหรับโทรศัพท์ หน้านี้มีไว้สำหรับผู้พัฒนาเท่านั้น',
  'Vitaro is an app for phones. This page is for its developers only.',
];

/** What a browser shows of a release. Its stand-ins for the finger, the safe and the camera protect nobody. */
export const PhonesOnly = () => (
  <View style={styles.ground}>
    {TEXTS.map((text) => (
      <Typography.Default key={text} title={text} size={STYLES.SIZE.S22} textAlign="center" />
    ))}
  </View>
);
