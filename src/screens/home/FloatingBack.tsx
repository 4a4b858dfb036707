import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  circle: {
    ...STYLES.SHADOW_ICON,
    position: 'absolute',
    left: 16,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    // The arrow brings its own room above.
    paddingBottom: 5,
    backgroundColor: STYLES.WHITE.WHITE,
  },
});

/** The way back from a screen that begins with a picture. */
export const FloatingBack = () => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.circle, { top: top + 12 }]}>
      <LeaveScreen reach={14} />
    </View>
  );
};
