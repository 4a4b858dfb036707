/*
 * Lays content on a shadowed white circle and passes the remaining press props through unchanged.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press, type PressProps, reachFor, SMALLEST_TARGET } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  circle: {
    ...STYLES.SHADOW_ICON,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
  },
  off: { opacity: 0.4 },
});

/**
 * `style` is narrowed to a plain style and `reach` is worked out from the size, so callers can't
 * set it.
 */
export interface RoundButtonProps extends Omit<PressProps, 'style' | 'reach'> {
  /**
   * The diameter; half of it becomes the radius, so 52 gives 26.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture on a white circle, to lie on photos, maps and documents. */
export const RoundButton = ({ size = SMALLEST_TARGET, style, ...press }: RoundButtonProps) => (
  <Press
    {...press}
    reach={reachFor(size, size)}
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, press.disabled && styles.off, style]}
  />
);
