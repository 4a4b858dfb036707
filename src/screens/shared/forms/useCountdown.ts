import { useCallback, useEffect, useState } from 'react';

const inSeconds = (seconds: number): number => Date.now() + seconds * 1000;

/** Counts down to 0. It goes by the clock, since a phone stops the app while the person looks for the message. */
export const useCountdown = (seconds: number) => {
  const [end, setEnd] = useState(() => inSeconds(seconds));
  const [secondsLeft, setSecondsLeft] = useState(seconds);

  useEffect(() => {
    if (!end) return undefined;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSecondsLeft(left);
      if (!left) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const restart = useCallback(() => {
    setEnd(inSeconds(seconds));
    setSecondsLeft(seconds);
  }, [seconds]);

  const finish = useCallback(() => {
    setEnd(Date.now());
    setSecondsLeft(0);
  }, []);

  const stop = useCallback(() => {
    setEnd(0);
    setSecondsLeft(0);
  }, []);

  return { secondsLeft, isStopped: !end, restart, finish, stop };
};
