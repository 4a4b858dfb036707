import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const WIDTH = 55;

const styles = StyleSheet.create({
  button: { width: WIDTH, alignItems: 'center', justifyContent: 'center', backgroundColor: STYLES.RED.DELETE },
});

interface SwipeRowProps {
  /** The name of the button that lies behind the row's end. */
  action: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A row that a finger pulls to the left to reach a button behind it. Not everybody finds that: offer another way too,
 * the only one for a keyboard and a screen reader.
 */
export const SwipeRow = ({ action, onPress, children }: SwipeRowProps) => (
  <Swipeable
    overshootRight={false}
    rightThreshold={WIDTH / 2}
    renderRightActions={() => (
      <Press onPress={onPress} style={styles.button} role="none" accessible={false} focusable={false} aria-hidden>
        <Typography.Default title={action} size={STYLES.SIZE.S20} color={STYLES.WHITE.WHITE} textAlign="center" />
      </Press>
    )}
  >
    {children}
  </Swipeable>
);
