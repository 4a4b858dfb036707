import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { backButton } from '@/platform/backButton';
import { useNavigationBridge } from './useNavigationBridge';

/** The loading modal lies between the two: it covers a screen in a window, and a card is read above it. */
const LEVEL = { screen: 9000, card: 10000 } as const;

export interface WindowProps {
  isOpen: boolean;
  level?: keyof typeof LEVEL;
  /** Without it the system's back button does nothing while the window shows. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface Layer {
  id: string;
  content: ReactNode;
}

let layers: Layer[] = [];
const hosts = new Set<() => void>();

const show = (next: Layer[]) => {
  layers = next;
  for (const draw of hosts) draw();
};

const put = (id: string, content: ReactNode) => {
  const isNew = !layers.some((layer) => layer.id === id);
  show(isNew ? [...layers, { id, content }] : layers.map((layer) => (layer.id === id ? { id, content } : layer)));
};

const remove = (id: string) => {
  if (layers.some((layer) => layer.id === id)) show(layers.filter((layer) => layer.id !== id));
};

const watch = (draw: () => void) => {
  hosts.add(draw);
  return () => void hosts.delete(draw);
};

const styles = StyleSheet.create({
  screen: { backgroundColor: STYLES.WHITE.WHITE },
  outside: { alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: '#00000066' },
  card: {
    width: '82%',
    maxHeight: '80%',
    backgroundColor: STYLES.WHITE.WHITE,
    borderRadius: 16,
    padding: 24,
    gap: 12,
    alignItems: 'center',
  },
});

const Content = ({ level = 'screen', style, children }: WindowProps) => {
  const view = useRef<View>(null);

  useEffect(() => {
    // Else the enter key would press again what lies beneath.
    if (Platform.OS === 'web') view.current?.focus();
  }, []);

  return (
    <Animated.View
      ref={view as never}
      // A screen shows at once: what it covers may be what it guards.
      entering={level === 'card' ? FadeIn.duration(180) : undefined}
      exiting={FadeOut.duration(140)}
      style={[StyleSheet.absoluteFill, { zIndex: LEVEL[level] }, style]}
      role={level === 'card' ? 'alert' : 'dialog'}
      tabIndex={-1}
      accessibilityViewIsModal
    >
      {children}
    </Animated.View>
  );
};

/**
 * A window above screens and sheets, wherever it is placed. It is drawn inside the app's own view, not in a
 * window of the system: of those a phone may show only one, and an error could not be told above another.
 */
export const Window = (props: WindowProps) => {
  const id = useId();
  const bridge = useNavigationBridge();
  const { isOpen, onBack } = props;
  const back = useRef(onBack);

  useLayoutEffect(() => {
    back.current = onBack;
    if (isOpen) put(id, bridge(<Content {...props} />));
    else remove(id);
  });
  useLayoutEffect(() => () => remove(id), [id]);

  useEffect(() => {
    if (!isOpen) return undefined;
    return backButton.listen(() => {
      back.current?.();
      return true;
    });
  }, [isOpen]);

  return null;
};

/** Where the windows appear. Mounted once, above everything. */
export const WindowHost = () =>
  useSyncExternalStore(watch, () => layers).map(({ id, content }) => <Fragment key={id}>{content}</Fragment>);

/** Fills the whole window with a screen, which ends it itself. */
export const ScreenWindow = ({ style, ...props }: WindowProps) => (
  <Window {...props} level="screen" style={[styles.screen, style]} />
);

export interface CardWindowProps extends Omit<WindowProps, 'level'> {
  onPressOutside: () => void;
  /** Leaves the screen behind as bright as it is. */
  clear?: boolean;
}

/** A card in the middle of the window. What lies around it takes presses and hands on none. */
export const CardWindow = ({ onPressOutside, clear, style, children, ...props }: CardWindowProps) => {
  const { t } = useText();
  return (
    <Window {...props} level="card" style={[styles.outside, !clear && styles.dimmed]}>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onPressOutside}
        role="button"
        aria-label={t('common.button.close')}
        testID="outside"
      />
      <View style={[styles.card, style]}>{children}</View>
    </Window>
  );
};
