/*
 * Lays out a back arrow, a title and an icon in one row. The columns share the width 1:3:1, and
 * the side ones stand there even when empty, which keeps the title in the middle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';
import { BackArrow } from './BackArrow';

export interface TitleHeaderProps {
  isBack?: boolean;
  /**
   * Without it the arrow still shows when isBack is set, but a press leaves nothing: this row does
   * not go back by itself.
   */
  onPress?: () => unknown;
  title?: ReactNode;
  rightIcon?: ReactNode;
  /**
   * When left out, the safe area pads all four edges.
   */
  edges?: Edge[];
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: STYLES.DIMENSIONS_WIDTH * 0.05,
    marginTop: 15,
  },
  left: { flex: 1, paddingLeft: 15, alignItems: 'flex-start' },
  title: { flex: 3, alignItems: 'center' },
  right: { flex: 1, paddingRight: 15, alignItems: 'flex-end' },
});

/** A title row without a background. */
export const Title = ({ isBack, onPress, title, rightIcon, edges }: TitleHeaderProps) => (
  <SafeAreaView edges={edges}>
    <View style={styles.row}>
      <View style={styles.left}>{isBack && <BackArrow onPress={() => onPress?.()} reach={10} />}</View>
      <View style={styles.title} role="heading">
        {title}
      </View>
      <View style={styles.right}>{rightIcon}</View>
    </View>
  </SafeAreaView>
);
