import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Press, reachFor } from '@/components/base/Press';
import { type ButtonProps, colors } from './style';
import { usePressGuard } from './usePressGuard';

interface TitledProps {
  button: ButtonProps;
  /** How long further presses are dropped, unless the button says otherwise. */
  delay: number;
  dim: number;
  fills: { idle: string; pressed: string };
  styles: { ButtonStyled: ViewStyle; ButtonItemBox: ViewStyle };
  children: ReactNode;
}

/** What the buttons with a title share: their box, their colours, and that a double tap acts once. */
export const Titled = ({ button, delay, dim, fills, styles, children }: TitledProps) => {
  const press = usePressGuard(button.onPress, button.delay ?? delay);
  return (
    <Press
      onPress={press}
      disabled={button.disabled}
      dim={dim}
      reach={reachFor(button.height)}
      aria-label={button.accessibilityLabel}
      testID={button.testID}
      style={(pressed) => [colors(button, pressed, fills), button.customStyle, styles.ButtonStyled]}
    >
      <View style={styles.ButtonItemBox}>{children}</View>
    </Press>
  );
};
