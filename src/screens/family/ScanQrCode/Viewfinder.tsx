import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';

const SIDE = Math.min(300, STYLES.DIMENSIONS_WIDTH - 60);
const CORNER = 36;
/** Wide enough to darken everything around the square on any phone. */
const AROUND = 1000;

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  shade: {
    position: 'absolute',
    width: SIDE + 2 * AROUND,
    height: SIDE + 2 * AROUND,
    borderWidth: AROUND,
    borderColor: 'rgba(0, 0, 0, 0.4)',
  },
  square: { width: SIDE, height: SIDE },
  corner: { position: 'absolute', width: CORNER, height: CORNER, borderColor: STYLES.WHITE.WHITE },
});

const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 4, borderLeftWidth: 4 },
  { top: 0, right: 0, borderTopWidth: 4, borderRightWidth: 4 },
  { bottom: 0, left: 0, borderBottomWidth: 4, borderLeftWidth: 4 },
  { bottom: 0, right: 0, borderBottomWidth: 4, borderRightWidth: 4 },
];

/** Shows where the code should be. */
export const Viewfinder = () => (
  <View style={styles.middle}>
    <View style={styles.shade} />
    <View style={styles.square}>
      {CORNERS.map((edges, index) => (
        <View key={index} style={[styles.corner, edges]} />
      ))}
    </View>
  </View>
);
