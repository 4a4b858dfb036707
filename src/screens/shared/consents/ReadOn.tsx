import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const FADE = 56;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingBottom: 10,
    paddingHorizontal: 20,
    backgroundColor: STYLES.WHITE.WHITE,
  },
  fade: { position: 'absolute', left: 0, right: 0, top: -FADE, height: FADE },
  text: { flexShrink: 1 },
});

/** Between a document and its answers, until it has been read to its end: more follows, and the answers wait for it. */
export const ReadOn = () => (
  <View style={styles.strip} pointerEvents="none">
    <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={styles.fade} />
    <Icons.Arrow width={12} height={12} rotate={270} />
    <Typography.Default
      title="app.readToEnd"
      size={STYLES.SIZE.S18}
      color={STYLES.BLUE.CERULEAN}
      customStyle={styles.text}
    />
  </View>
);
