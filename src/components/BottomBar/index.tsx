import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EDGE, STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: EDGE, paddingTop: 12 },
  ground: {
    backgroundColor: STYLES.WHITE.WHITE,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: STYLES.GRAY.GAINSBORO,
  },
});

interface BottomBarProps {
  /** Lets the picture show that the screen lies on. */
  isTransparent?: boolean;
  children: ReactNode;
}

/** Keeps the next step in sight below what scrolls, clear of the phone's lower edge. */
export const BottomBar = ({ isTransparent, children }: BottomBarProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, !isTransparent && styles.ground, { paddingBottom: Math.max(bottom, EDGE) }]}>
      {children}
    </View>
  );
};
