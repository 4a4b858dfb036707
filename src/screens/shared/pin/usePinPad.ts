import { useEffect, useRef, useState } from 'react';

export const PIN_LENGTH = 6;

const MESSAGE_MS = 1500;

/** The dots stay full for a moment, so that the last digit is seen to have counted. */
const SHOW_FULL_MS = 300;

/** Says in words what was wrong. */
export type Tell = (message: string) => void;

/**
 * The entry of a PIN: the sixth digit acts at once, without a button. While the promise that `onComplete`
 * may return is pending, keys do nothing; afterwards the next entry begins.
 */
export const usePinPad = (onComplete: (pin: string, tell: Tell) => Promise<unknown> | void) => {
  const [pin, setPin] = useState('');
  const [message, setMessage] = useState('');
  const [isBusy, setBusy] = useState(false);
  // Quick fingers press again before the screen has been drawn.
  const current = useRef({ pin: '', isBusy: false });

  useEffect(() => {
    if (!message) return undefined;
    const timer = setTimeout(() => setMessage(''), MESSAGE_MS);
    return () => clearTimeout(timer);
  }, [message]);

  const begin = () => {
    current.current.pin = '';
    setTimeout(() => setPin(current.current.pin), SHOW_FULL_MS);
  };

  const hold = (value: boolean) => {
    current.current.isBusy = value;
    setBusy(value);
  };

  const complete = async (entry: string) => {
    const work = onComplete(entry, setMessage);
    if (work) {
      hold(true);
      try {
        await work;
      } finally {
        hold(false);
      }
    }
    begin();
  };

  return {
    pin,
    message,
    isBusy,
    /** A digit or "del". */
    press: (key: string) => {
      if (current.current.isBusy) return;
      const { pin: entered } = current.current;
      const next = key === 'del' ? entered.slice(0, -1) : entered + key;
      current.current.pin = next;
      setPin(next);
      setMessage('');
      if (next.length === PIN_LENGTH) void complete(next);
    },
    tell: setMessage as Tell,
    clear: () => {
      current.current.pin = '';
      setPin('');
      setMessage('');
    },
  };
};

export type PinPadState = ReturnType<typeof usePinPad>;
