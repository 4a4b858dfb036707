import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const PICTURE = STYLES.DIMENSIONS_WIDTH * 0.346;

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, marginBottom: 24 },
  picture: { width: PICTURE, height: PICTURE },
});

interface IntroProps {
  picture?: ImageSourcePropType;
  title: string;
  titleColor?: string;
  subtitle?: string;
  children?: ReactNode;
}

/** Says at the top of a step what it is about. */
export const Intro = ({ picture, title, titleColor = STYLES.BLUE.CERULEAN, subtitle, children }: IntroProps) => (
  <View style={styles.box}>
    {!!picture && <Image source={picture} style={styles.picture} />}
    <Typography.Default
      title={title}
      size={STYLES.SIZE.S28}
      fontFamily={STYLES.FAMILY.BOLD}
      color={titleColor}
      textAlign="center"
      accessibilityRole="header"
    />
    {!!subtitle && (
      <Typography.Default title={subtitle} size={STYLES.SIZE.S20} color={STYLES.GRAY.MATTERHORN} textAlign="center" />
    )}
    {children}
  </View>
);
