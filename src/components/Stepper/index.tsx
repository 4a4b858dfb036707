import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

export const FEWEST = 1;
export const MOST = 10;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  number: { minWidth: 36 },
  step: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: STYLES.ORANGE.YELLOW,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { opacity: 0.4 },
});

interface StepperProps {
  count: number;
  setCountPlus: () => void;
  setCountMinus: () => void;
}

/** How many of something are wanted, from one to ten. */
export const Stepper = ({ count, setCountPlus, setCountMinus }: StepperProps) => {
  const { t } = useText();
  const step = (label: string, Icon: typeof Icons.Plus, disabled: boolean, onPress: () => void) => (
    <Press aria-label={t(label)} disabled={disabled} onPress={onPress} style={[styles.step, disabled && styles.off]}>
      <Icon width={16} height={16} />
    </Press>
  );
  return (
    <View style={styles.row}>
      {step('app.control.fewer', Icons.Minus, count <= FEWEST, setCountMinus)}
      <Typography.Default
        size={STYLES.SIZE.S25}
        fontFamily={STYLES.FAMILY.BOLD}
        textAlign="center"
        customStyle={styles.number}
      >
        {count}
      </Typography.Default>
      {step('app.control.more', Icons.Plus, count >= MOST, setCountPlus)}
    </View>
  );
};
