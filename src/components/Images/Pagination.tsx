/*
 * Draws a row of dots and marks the one at the current position by colour and, if asked, by width.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';

export interface PaginationProps {
  /** How many dots. */
  index: number;
  /**
   * Counted from 0. A position outside the row marks no dot.
   */
  currentIndex: number;
  /**
   * The width of the marked dot; left out or 0, it stays 8 like the others.
   */
  activeStyle?: { width?: number };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 10, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
});

/** The dots under a carousel. */
export const Pagination = ({ index, currentIndex, activeStyle }: PaginationProps) => (
  <View style={styles.row}>
    {Array.from({ length: index || 0 }, (_, position) => (
      <View
        key={position}
        style={[
          styles.dot,
          position === currentIndex && { backgroundColor: STYLES.ORANGE.YELLOW, width: activeStyle?.width || 8 },
        ]}
      />
    ))}
  </View>
);
