import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { BackKey, InFront } from '@/hooks/useBackButton';
import { useOpener } from '@/hooks/useOpener';
import { useFront } from '@/utils/front';
import { isWithDoctor } from '@/utils/sparingCall';
import { Press } from '../base/Press';
import { useCover } from './covers';
import { createLayers } from './layers';
import { useNavigationBridge } from './useNavigationBridge';

/** The loading modal lies between the two: it covers a screen in a window, and a card is read above it. */
const LEVEL = { screen: 9000, card: 10000 } as const;

export interface WindowProps {
  isOpen: boolean;
  /** What the app itself tells stays, whichever screen comes to the front. Nobody is disturbed at the doctor's. */
  isOfApp?: boolean;
  level?: keyof typeof LEVEL;
  /** It only tells something: a screen reader reads it out at once, wherever the person is. */
  isNews?: boolean;
  /** Without it the system's back button does nothing while the window shows. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const windows = createLayers();

const FADE_MS = 160;
const NATIVE = Platform.OS !== 'web';

const styles = StyleSheet.create({
  // It holds the focus only so that nothing beneath does: no frame need tell.
  window: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  aside: { display: 'none' },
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

interface ContentProps extends WindowProps {
  /** Another screen is in front of the one that opened it. */
  isAside: boolean;
  /** Called when nothing of the window is left on the screen. */
  onGone: () => void;
}

const Content = ({ isOpen, isAside, onBack, level = 'screen', isNews, style, children, onGone }: ContentProps) => {
  const view = useRef<View>(null);
  const isHidden = useCover(view, isOpen && !isAside, LEVEL[level]);
  // A screen shows at once: what it covers may be what it guards.
  const [opacity] = useState(() => new Animated.Value(level === 'card' ? 0 : 1));
  const gone = useRef(onGone);

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration: FADE_MS, useNativeDriver: NATIVE });
    fade.start(({ finished }) => finished && !isOpen && gone.current());
    return () => fade.stop();
  }, [isOpen, opacity]);

  return (
    <Animated.View
      ref={view}
      style={[styles.window, { zIndex: LEVEL[level] }, style, { opacity }, isAside && styles.aside]}
      pointerEvents={isOpen ? 'auto' : 'none'}
      aria-hidden={isHidden}
      role={isNews ? 'alert' : 'dialog'}
      tabIndex={-1}
      aria-modal
      accessibilityViewIsModal={!isHidden}
    >
      <InFront value={!isHidden}>
        <BackKey press={() => onBack?.()} />
        {children}
      </InFront>
    </Animated.View>
  );
};

/**
 * A window above screens and sheets, as long as the screen that opened it is in front. It is drawn inside the app's own
 * view, not in a window of the system: of those a phone may show only one, and an error could not be told above another.
 */
export const Window = (props: WindowProps) => {
  const id = useId();
  const bridge = useNavigationBridge();
  const { isOpen, isOfApp = false, onBack } = props;
  const back = useRef(onBack);
  const isWithOpener = useOpener(isOpen && !isOfApp, () => back.current?.());
  const isDisturbing = useFront(isWithDoctor);
  const isInFront = isOfApp ? !isDisturbing : isWithOpener;
  const drawn = useRef(false);

  useLayoutEffect(() => {
    back.current = onBack;
    if (!isOpen && !drawn.current) return;
    drawn.current = true;
    const onGone = () => {
      drawn.current = false;
      windows.remove(id);
    };
    windows.put(id, bridge(<Content {...props} isAside={!isInFront} onGone={onGone} />));
  });
  useLayoutEffect(() => () => windows.remove(id), [id]);

  return null;
};

/** Where the windows appear. Mounted once, above everything. */
export const WindowHost = () => windows.useDrawn();

/** Fills the whole window with a screen, which ends it itself. */
export const ScreenWindow = ({ style, ...props }: WindowProps) => (
  <Window {...props} level="screen" style={[styles.screen, style]} />
);

export interface CardWindowProps extends Omit<WindowProps, 'level'> {
  onPressOutside: () => void;
  /** A press on the card itself, for a card that holds nothing to press. */
  onPress?: () => void;
  /** Leaves the screen behind as bright as it is. */
  clear?: boolean;
}

/** A card in the middle of the window. What lies around it takes presses and hands on none. */
export const CardWindow = ({ onPressOutside, onPress, clear, style, children, ...props }: CardWindowProps) => {
  const { t } = useText();
  return (
    <Window {...props} isNews={!!onPress} level="card" style={[styles.outside, !clear && styles.dimmed]}>
      <Press
        dim={1}
        style={StyleSheet.absoluteFill}
        onPress={onPressOutside}
        aria-label={t('common.button.close')}
        testID="outside"
      />
      {onPress ? (
        <Press role="none" dim={1} style={[styles.card, style]} onPress={onPress} accessible={false} focusable={false}>
          {children}
        </Press>
      ) : (
        <View style={[styles.card, style]}>{children}</View>
      )}
    </Window>
  );
};
