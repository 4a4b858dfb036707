import { type ReactNode, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Window } from '../modals/Window';
import { Typography } from '../Typography';

const MARGIN = 16;
const RIGHT = 15;
const DOWN = 40;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  plain: { minHeight: 0 },
  content: { flexShrink: 1 },
  information: { width: 20, height: 20 },
  blank: { width: 20 },
  overlay: { flex: 1, backgroundColor: STYLES.GRAY.SHADOW_BACK },
  box: {
    position: 'absolute',
    marginRight: MARGIN,
    maxWidth: STYLES.DIMENSIONS_WIDTH * 0.8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: STYLES.BLACK,
  },
});

interface ExplainedProps {
  text?: string | null;
  children: ReactNode;
}

/** A line that tells more about itself when it is pressed, if there is more to tell. */
export const Explained = ({ text, children }: ExplainedProps) => {
  const line = useRef<View>(null);
  const window = useWindowDimensions();
  const [at, setAt] = useState<{ x: number; y: number }>();

  if (!text) {
    return (
      <View style={[styles.line, styles.plain]}>
        <View style={styles.blank} />
        <View style={styles.content}>{children}</View>
      </View>
    );
  }

  // In the lower half of the window a long text has more room above the line than below it.
  const place = (x: number, y: number) => ({
    // On a wide window the app stands in the middle.
    left: x - (window.width - STYLES.DIMENSIONS_WIDTH) / 2 + RIGHT,
    ...(y < window.height / 2 ? { top: y + DOWN } : { bottom: window.height - y }),
  });
  const close = () => setAt(undefined);
  return (
    <>
      <Press
        ref={line}
        style={styles.line}
        onPress={() => line.current?.measureInWindow((x, y) => setAt({ x, y }))}
        accessibilityHint={text}
      >
        <Image source={require('@/assets/images/icons/information.png')} style={styles.information} />
        <View style={styles.content}>{children}</View>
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
