/*
 * Turns a lab verdict into a small pill, a coloured dot and a word on a pale ground. The verdict
 * picks one entry of a table, which supplies text and both colours together.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Typography } from '../Typography';

const { GRAY, GREEN, RED, SIZE } = STYLES;

/**
 * The keys are the two booleans written as text, so `${pass}` finds its entry: false gives
 * "false".
 */
const VERDICTS = {
  true: { text: 'app.lab.normal', color: GREEN.HEDGE_GARDEN, ground: GREEN.LAVENDER },
  false: { text: 'app.lab.outside', color: RED.ORANGE, ground: RED.ROSE_WHITE },
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 20,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** Says in words and colour what a lab value means. Nothing when nobody judged it. */
export const Verdict = ({ pass }: { pass?: boolean }) => {
  // Only undefined stops here; a plain falsy check would also hide the results that failed.
  if (pass === undefined) return null;
  const { text, color, ground } = VERDICTS[`${pass}`];
  return (
    <View style={[styles.pill, { backgroundColor: ground }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Typography.Default title={text} size={SIZE.S18} color={GRAY.DARK_SHADE} />
    </View>
  );
};
