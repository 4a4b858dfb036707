import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

/** A short window has no room for pictures beside the keyboard. */
const HAS_ROOM = STYLES.DIMENSIONS_HEIGHT >= 700;

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, marginBottom: 20 },
});

interface IntroProps {
  Icon?: ComponentType<IconProps>;
  /** Share of the window's width. */
  size?: number;
  /** The person types below it. */
  aboveKeyboard?: boolean;
  title: string;
  titleColor?: string;
  subtitle?: string;
  children?: ReactNode;
}

/** Says at the top of a step what it is about. */
export const Intro = ({ Icon, size = 0.346, aboveKeyboard, title, titleColor, subtitle, children }: IntroProps) => {
  const side = STYLES.DIMENSIONS_WIDTH * size;
  return (
    <View style={styles.box}>
      {!!Icon && (HAS_ROOM || !aboveKeyboard) && <Icon width={side} height={side} />}
      <Typography.Heading rank="page" title={title} color={titleColor || STYLES.BLUE.CERULEAN} textAlign="center" />
      {!!subtitle && (
        <Typography.Default title={subtitle} size={STYLES.SIZE.S20} color={STYLES.GRAY.MATTERHORN} textAlign="center" />
      )}
      {children}
    </View>
  );
};
