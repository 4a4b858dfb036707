/*
 * Wraps any content in a pressable box with the shared colours and sizes. Unlike the titled
 * buttons it has no press guard, so a handler that must not run twice has to see to that itself.
 */
import type { ReactNode } from 'react';
import { Press, reachFor } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';
import { type BoxProps, boxStyle, type ColorProps, colors } from './style';

/**
 * Inner side and top spacing are left out, so the box falls back to 0 for both.
 */
export interface CustomButtonProps extends Omit<BoxProps, 'ph' | 'pv'>, ColorProps {
  onPress?: () => unknown;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

export const styled = (props: CustomButtonProps) => ({ ButtoncustomStyle: boxStyle(props, '100%') });

/**
 * Used where the caller names no fill for that state.
 */
const COLORS = { idle: STYLES.ORANGE.YELLOW, pressed: STYLES.ORANGE.CARROT };

/** A pressable frame around content of the screen's own. Every press counts. */
export const CustomButton = (props: CustomButtonProps) => {
  const { ButtoncustomStyle } = styled(props);
  return (
    <Press
      onPress={props.onPress}
      disabled={props.disabled}
      dim={1}
      reach={reachFor(props.height)}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      style={(pressed) => [colors(props, pressed, COLORS), props.customStyle, ButtoncustomStyle]}
    >
      {props.children}
    </Press>
  );
};
