/*
 * Draws the arrow button for the previous or next month. One arrow picture serves both directions
 * by a half turn, and the spoken label follows the direction, not the look.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Press } from '../base/Press';
import { Icons } from '../icons';
import { TARGET } from './sizes';

const styles = StyleSheet.create({
  target: { width: TARGET, height: TARGET, alignItems: 'center', justifyContent: 'center' },
  square: { borderRadius: 8, alignItems: 'center', justifyContent: 'center', backgroundColor: STYLES.ORANGE.YELLOW },
});

interface MonthButtonProps {
  direction: 'back' | 'forward';
  /**
   * Measures the coloured square only: the area that takes the press stays at TARGET and the arrow
   * at 12, so a larger size does not move the header.
   */
  size: number;
  /**
   * Picks the other arrow picture and leaves it without a tint.
   */
  thin?: boolean;
  onPress: () => void;
}

export const MonthButton = ({ direction, size, thin, onPress }: MonthButtonProps) => {
  const { t } = useText();
  // The plain arrow points left, the thin one right.
  const turned = thin ? direction === 'back' : direction === 'forward';
  return (
    <Press
      style={styles.target}
      dim={0.5}
      onPress={onPress}
      aria-label={t(direction === 'back' ? 'app.control.previousMonth' : 'app.control.nextMonth')}
    >
      <View style={[styles.square, { width: size, height: size }]}>
        <Icons.Arrow
          type={thin ? 'thin' : undefined}
          rotate={turned ? 180 : 0}
          tintColor={thin ? undefined : STYLES.WHITE.WHITE}
          width={12}
          height={12}
        />
      </View>
    </Press>
  );
};
