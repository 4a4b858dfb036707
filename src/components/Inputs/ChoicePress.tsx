import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { roleOf } from '@/components/Checkbox/Default';
import type { MarkProps } from '@/components/Checkbox/Mark';

export interface ChoiceProps extends MarkProps {
  title?: string | null;
  onPress?: () => unknown;
  disabled?: boolean;
  /** Hides the check control. */
  disabledRadio?: boolean;
  error?: string | null | false;
  /** In place of the title, where a picture completes it. */
  accessibilityLabel?: string;
  testID?: string;
}

const styles = StyleSheet.create({
  // In a browser a view may else become lower than what it holds.
  area: { flex: 1, minHeight: 'auto' },
});

/** The pressable area of a choice card. The card is the control: its mark only shows the state. */
export const ChoicePress = ({
  dim,
  children,
  ...props
}: ChoiceProps & { dim: number; children: (pressed: boolean) => ReactNode }) => {
  const role = props.value === undefined ? 'button' : roleOf(props.type);
  return (
    <Press
      onPress={props.onPress}
      disabled={props.disabled}
      dim={dim}
      role={role}
      aria-checked={role === 'button' ? undefined : !!props.value}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      style={styles.area}
    >
      {children}
    </Press>
  );
};
