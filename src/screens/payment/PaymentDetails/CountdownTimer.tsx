import { useEffect, useRef, useState } from 'react';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Event } from '@/utils/Event';
import { serverNow } from '@/utils/serverTime';
import { payWindowEnd } from '../invoice';
import { remainingTime } from './remainingTime';

export interface CountdownTimerProps {
  visible: boolean;
  targetTime?: string | null;
  /** How long the person has from then on. */
  countdownMinte?: number | null;
  /** Told `false` once the time is over. */
  handleSetState: (isOpen: boolean) => void;
}

/** How long the invoice can still be paid in the app. */
export const CountdownTimer = ({ visible, targetTime, countdownMinte, handleSetState }: CountdownTimerProps) => {
  const { language } = useText();
  const end = payWindowEnd(targetTime, countdownMinte);
  const [now, setNow] = useState(serverNow);
  const whenOver = useRef(handleSetState);
  useEffect(() => {
    whenOver.current = handleSetState;
  });

  useEffect(() => {
    if (!visible || end === undefined) return undefined;
    const tick = () => {
      setNow(serverNow());
      if (serverNow() < end) return;
      clearInterval(timer);
      Event.emit('GET_SMARTNAVIGATE');
      whenOver.current(false);
    };
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [visible, end]);

  // Without a limit there is nothing to count.
  if (!visible || end === undefined) return null;
  return (
    <Typography.Default
      title={end > now ? remainingTime(end - now, language) : '-'}
      size={STYLES.SIZE.S23}
      fontFamily={STYLES.FAMILY.BOLD}
      color={STYLES.ORANGE.BITTERSWEET}
      textAlign="center"
    />
  );
};
