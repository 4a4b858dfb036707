import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Window } from '../modals/Window';
import { Typography } from '../Typography';
import { Press } from './Press';

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const MARGIN = 16;
const RIGHT = 15;
const DOWN = 40;

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: STYLES.GRAY.SHADOW_BACK },
  box: {
    position: 'absolute',
    marginRight: MARGIN,
    maxWidth: WIDTH * 0.8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: STYLES.BLACK,
  },
});

interface HintProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Something that tells more about itself when it is pressed. */
export const Hint = ({ text, style, children }: HintProps) => {
  const pressed = useRef<View>(null);
  const window = useWindowDimensions();
  const [at, setAt] = useState<{ x: number; y: number }>();

  // In the lower half of the window a long text has more room above than below.
  const place = (x: number, y: number) => ({
    // On a wide window the app stands in the middle. Half of its width is left even for what stands at the right.
    left: Math.min(x - (window.width - WIDTH) / 2 + RIGHT, WIDTH / 2),
    ...(y < window.height / 2 ? { top: y + DOWN } : { bottom: window.height - y }),
  });
  const close = () => setAt(undefined);
  return (
    <>
      <Press
        ref={pressed}
        style={style}
        onPress={() => pressed.current?.measureInWindow((x, y) => setAt({ x, y }))}
        accessibilityHint={text}
      >
        {children}
      </Press>
      <Window isOpen={!!at} level="card" onBack={close}>
        <Pressable style={styles.overlay} onPress={close}>
          {at && (
            <View style={[styles.box, place(at.x, at.y)]}>
              <Typography.Default title={text} size={STYLES.SIZE.S20} fontWeight="500" color={STYLES.WHITE.WHITE} />
            </View>
          )}
        </Pressable>
      </Window>
    </>
  );
};
