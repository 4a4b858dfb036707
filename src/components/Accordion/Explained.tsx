/*
 * Wraps a line in a Hint with an information icon when there is text to tell, and in a plain view
 * otherwise.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Hint } from '../base/Hint';

/**
 * The blank is as wide as the icon, 20, so the contents of both kinds of line start at the same
 * distance from the left.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  plain: { minHeight: 0 },
  content: { flexShrink: 1 },
  information: { width: 20, height: 20 },
  blank: { width: 20 },
});

interface ExplainedProps {
  /**
   * Undefined, null and an empty string all give the plain line.
   */
  text?: string | null;
  children: ReactNode;
}

/** A line that tells more about itself when it is pressed, if there is more to tell. */
export const Explained = ({ text, children }: ExplainedProps) =>
  text ? (
    <Hint text={text} style={styles.line}>
      <Image source={require('@/assets/images/icons/information.png')} style={styles.information} />
      <View style={styles.content}>{children}</View>
    </Hint>
  ) : (
    <View style={[styles.line, styles.plain]}>
      <View style={styles.blank} />
      <View style={styles.content}>{children}</View>
    </View>
  );
