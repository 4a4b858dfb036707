import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Steady } from '@/components/base/Steady';
import { useReadOut } from '@/components/base/useReadOut';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { dialPadWith } from '../biometrics/dialPad';
import { PIN_LENGTH, type PinPadState } from './usePinPad';

const { DIMENSIONS_WIDTH: WIDTH, DIMENSIONS_HEIGHT: HEIGHT, GREEN, RED } = STYLES;

const HAS_ROOM = HEIGHT >= 700;
const KEY = Math.max(64, WIDTH * 0.19);
const DOT = Math.max(12, WIDTH / 12 - 18);

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  title: { marginTop: 8 },
  // Room for the message stays when there is none, so that no key moves under the finger.
  message: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 24 },
  dots: { flexDirection: 'row', gap: 20, marginTop: HAS_ROOM ? 12 : 4, marginBottom: HAS_ROOM ? 28 : 12 },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
  keys: { flexDirection: 'row', flexWrap: 'wrap', width: 3 * (KEY + 28) },
  busy: { opacity: 0.4 },
  // The cells touch each other: a finger that lands between two keys still presses one.
  cell: { width: KEY + 28, height: KEY + (HAS_ROOM ? 18 : 8), alignItems: 'center', justifyContent: 'center' },
  key: { width: KEY, height: KEY, borderRadius: KEY, alignItems: 'center', justifyContent: 'center' },
  digit: { borderWidth: 1, borderColor: GREEN.PERSIAN, backgroundColor: STYLES.WHITE.AZURE },
  pressed: { backgroundColor: GREEN.PERSIAN_2 },
});

const Message = ({ message, isBusy }: PinPadState) => {
  useReadOut(message);
  return (
    <View style={styles.message} role="alert">
      {isBusy && !message && <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
      {!!message && (
        <Typography.Default
          title={message}
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={RED.ORANGE}
          textAlign="center"
        />
      )}
    </View>
  );
};

const SHAKE = [8, -8, 6, -6, 0];

const Dots = ({ pin, message }: PinPadState) => {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!message) return;
    Animated.sequence(
      SHAKE.map((toValue) => Animated.timing(offset, { toValue, duration: 60, useNativeDriver: false })),
    ).start();
  }, [message, offset]);

  const filled = { backgroundColor: message ? RED.ORANGE : GREEN.PERSIAN };
  return (
    <Animated.View
      style={[styles.dots, { transform: [{ translateX: offset }] }]}
      accessible
      role="img"
      aria-label={`${pin.length} / ${PIN_LENGTH}`}
    >
      {Array.from({ length: PIN_LENGTH }, (_, place) => (
        <View key={place} style={[styles.dot, place < pin.length && filled]} />
      ))}
    </Animated.View>
  );
};

/** A press that was made this soon after a touch is the end of that touch. */
const SAME_TOUCH_MS = 700;

/** When the finger did it: a busy phone hands on a press much later, and one tap would count twice. */
const timeOf = (event?: GestureResponderEvent): number => event?.timeStamp ?? Date.now();

/**
 * Acts when the finger lands, and for every finger: a press alone is lost when the finger slides or when the
 * next one comes down before the first has left. A mouse, a keyboard or a screen reader only presses.
 */
const useEveryTouch = (act: () => void) => {
  const touch = useRef({ isDown: false, endedAt: 0 });
  const end = (event?: GestureResponderEvent) => {
    touch.current = { isDown: false, endedAt: timeOf(event) };
  };
  return {
    onTouchStart: () => {
      touch.current.isDown = true;
      act();
    },
    onTouchEnd: end,
    onTouchCancel: end,
    onPress: (event?: GestureResponderEvent) => {
      const { isDown, endedAt } = touch.current;
      if (!isDown && timeOf(event) - endedAt > SAME_TOUCH_MS) act();
    },
  };
};

interface KeyProps {
  label?: string;
  isDigit?: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Key = ({ label, isDigit, onPress, children }: KeyProps) => (
  <Press {...useEveryTouch(onPress)} dim={1} aria-label={label} style={styles.cell}>
    {(pressed) => <View style={[styles.key, isDigit && styles.digit, pressed && styles.pressed]}>{children}</View>}
  </Press>
);

interface KeysProps extends Required<Pick<PinPadProps, 'keys'>>, Pick<PinPadProps, 'biometricsIcon'> {
  onKey: (key: string) => void;
  onBiometrics: () => void;
}

const Keys = ({ keys, biometricsIcon, onKey, onBiometrics }: KeysProps) => {
  const { t } = useText();
  return keys.map((key) => {
    if (!key) return <View key="empty" style={styles.cell} />;
    if (key === 'del') {
      return (
        <Key key={key} label={t('common.button.delete')} onPress={() => onKey(key)}>
          <Icons.DeletePin width={WIDTH * 0.075} height={WIDTH * 0.075} />
        </Key>
      );
    }
    if (!/^\d$/.test(key)) {
      return (
        <Key key={key} label={key} onPress={onBiometrics}>
          {biometricsIcon}
        </Key>
      );
    }
    return (
      <Key key={key} isDigit onPress={() => onKey(key)}>
        <Typography.Default
          title={key}
          size={STYLES.SIZE.S40}
          fontFamily={STYLES.FAMILY.MEDIUM}
          color={GREEN.PERSIAN}
        />
      </Key>
    );
  });
};

export interface PinPadProps {
  /** What `usePinPad` gives. */
  pad: PinPadState;
  title: string;
  /** The keys in their order. One that is no digit, "del" or empty stands for the biometric sensor. */
  keys?: string[];
  biometricsIcon?: ReactNode;
  onBiometrics?: () => void;
}

/** Asks for a PIN: what is wanted, what was wrong, six dots and the keys. */
export const PinPad = ({ pad, title, keys = dialPadWith(), biometricsIcon, onBiometrics }: PinPadProps) => (
  <View style={styles.box}>
    {HAS_ROOM && <Icons.Vitaro width={WIDTH * 0.31} height={WIDTH * 0.2} />}
    <Typography.Heading rank="page" title={title} textAlign="center" customStyle={styles.title} />
    <Message {...pad} />
    <Dots {...pad} />
    <View style={[styles.keys, pad.isBusy && styles.busy]} aria-disabled={pad.isBusy}>
      {/* A digit changes the dots alone. */}
      <Steady>
        <Keys
          keys={keys}
          biometricsIcon={biometricsIcon}
          onKey={pad.press}
          onBiometrics={() => !pad.isBusy && onBiometrics?.()}
        />
      </Steady>
    </View>
  </View>
);
