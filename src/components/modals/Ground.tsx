import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InFront } from '@/hooks/useBackButton';
import { useGround } from './covers';

const styles = StyleSheet.create({ ground: { flex: 1 } });

/** The screens stand on it. While a sheet or a window is open, only that can be reached. */
export const Ground = ({ children }: { children: ReactNode }) => {
  const view = useRef<View>(null);
  const isHidden = useGround(view);
  return (
    // A phone leaves out a view that does nothing: hiding it would then move every screen into a new one.
    <View ref={view} style={styles.ground} collapsable={false} aria-hidden={isHidden}>
      <InFront value={!isHidden}>{children}</InFront>
    </View>
  );
};
