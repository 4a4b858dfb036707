/*
 * Works out the look of a plain card surface: `style` turns the props into one flat view style,
 * and `Default` lays its children in a View that wears it. What `customStyle` holds is merged
 * last, so it wins over the other props.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';

export interface CardProps {
  children?: ReactNode;
  width?: DimensionValue;
  /** A number is the least height: long texts make the card grow. */
  height?: DimensionValue;
  pd?: number;
  /**
   * Overrides `pd` above and below: pd 14 with pdV 6 pads the sides by 14, the top and bottom by
   * 6.
   */
  pdV?: number;
  borderWidth?: number;
  borderColor?: string;
  borderRadius?: number;
  backgroundColor?: string;
  isDisableShadow?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

const EDGE = '0px 1px 4px 0px rgba(0, 0, 0, 0.08)';
const DROP = '0px 2px 2.62px 0px rgba(0, 0, 0, 0.1)';
export const CARD_SHADOW = `${EDGE}, ${DROP}`;

/**
 * Zero counts as not given: a borderRadius of 0 still gives 8, so square corners need
 * `customStyle`.
 */
export const style = (props: CardProps): ViewStyle =>
  StyleSheet.flatten([
    {
      width: props.width || undefined,
      ...(typeof props.height === 'number' ? { minHeight: props.height || undefined } : { height: props.height }),
      padding: props.pd || undefined,
      paddingVertical: props.pdV || undefined,
      borderWidth: props.borderWidth || undefined,
      borderColor: props.borderColor || undefined,
      borderRadius: props.borderRadius || 8,
      backgroundColor: props.backgroundColor || STYLES.WHITE.WHITE,
      boxShadow: props.isDisableShadow ? EDGE : CARD_SHADOW,
    },
    props.customStyle,
  ]);

/** The white surface of cards and tiles. */
export const Default = (props: CardProps) => <View style={style(props)}>{props.children}</View>;
