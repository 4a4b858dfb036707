import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Place } from './Section';

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  rows: { gap: 16 },
});

/** Stands where something will be that is on its way. */
export const Waiting = () => (
  <View style={styles.middle}>
    <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} testID="waiting" />
  </View>
);

/** Keeps the places of the first rows of a list. */
export const WaitingRows = () => (
  <View style={styles.rows} role="progressbar">
    {[1, 2, 3, 4].map((row) => (
      <Place key={row} width="100%" height={96} />
    ))}
  </View>
);
