/*
 * Folds and unfolds content below a header. A press flips the open state, which mounts or unmounts
 * the children at once; an effect then runs an animated value towards 1 or 0, which turns the
 * chevron and fades the children in. LayoutAnimation moves the surroundings over the same
 * duration. The open state lives here, so a section that gets a new key starts afresh from
 * startsOpen.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, LayoutAnimation, Platform, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Typography } from '../Typography';
import type { TypographyProps } from '../Typography/Default';

const DURATION = 400;

const styles = StyleSheet.create({
  section: { marginBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  disc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.ORANGE.YELLOW,
  },
  small: { width: 16, height: 16 },
  large: { width: 30, height: 30 },
});

/**
 * The props come last, so a caller can override the size and the font.
 */
export const SectionTitle = (props: TypographyProps) => (
  <Typography.Default size={STYLES.SIZE.S20} fontFamily={STYLES.FAMILY.MEDIUM} {...props} />
);

/** Of a section that is a heading of its screen. */
export const SectionHeading = (props: TypographyProps) => (
  <Typography.Default size={STYLES.SIZE.S22} fontFamily={STYLES.FAMILY.BOLD} color={STYLES.BLUE.CERULEAN} {...props} />
);

export interface SectionProps {
  title: ReactNode;
  /** Whether the section starts open. Afterwards only the person opens and closes it. */
  startsOpen?: boolean;
  /** A small chevron on a disc, or a large one without. */
  chevron?: 'disc' | 'plain';
  /**
   * Mounted only while the section is open, so state kept inside them is lost when it closes.
   */
  children: ReactNode;
}

/** A header that unfolds what belongs to it. */
export const Section = ({ title, startsOpen = false, chevron = 'plain', children }: SectionProps) => {
  const [open, setOpen] = useState(startsOpen);
  // The initialiser makes one Animated.Value for the life of the section. It begins at its end
  // position, so a section that starts open does not fade in.
  const [unfolded] = useState(() => new Animated.Value(startsOpen ? 1 : 0));

  useEffect(() => {
    // The web has no native driver. Elsewhere it can take this animation, because only opacity and
    // transform depend on the value.
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(unfolded, { toValue: open ? 1 : 0, duration: DURATION, useNativeDriver }).start();
  }, [open, unfolded]);

  const press = () => {
    // Has to come before setOpen, as it applies to the next layout change.
    LayoutAnimation.configureNext(LayoutAnimation.create(DURATION, 'easeInEaseOut', 'opacity'));
    setOpen(!open);
  };

  // Closed is 180 degrees, halfway 270 and open 360, so the image is upright when open and upside
  // down when closed.
  const rotate = unfolded.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '360deg'] });
  return (
    <View style={styles.section}>
      <Press style={styles.header} onPress={press} aria-expanded={open}>
        <View style={styles.title}>{title}</View>
        <View style={chevron === 'disc' && styles.disc}>
          <Animated.Image
            source={require('@/assets/images/icons/chevron-up.png')}
            resizeMode="contain"
            tintColor={chevron === 'disc' ? STYLES.WHITE.WHITE : STYLES.ORANGE.YELLOW}
            style={[chevron === 'disc' ? styles.small : styles.large, { transform: [{ rotate }] }]}
          />
        </View>
      </Press>
      {open && <Animated.View style={{ opacity: unfolded }}>{children}</Animated.View>}
    </View>
  );
};
