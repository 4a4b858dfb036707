import { useCallback, useEffect, useRef, useState } from 'react';
import { type Outcome as Told, useWhenInFront } from '@/hooks/useWhenInFront';
import { presentSession } from '@/services/session';
import type { Invoice } from '@/services/types/payment';
import { Event } from '@/utils/Event';
import { outcomeOf, PAYMENT_TEXTS } from '../PaymentResult/outcome';
import { paidBills } from '../PaymentResult/paidBills';
import { checkOut, type CheckOutEvent, type Outcome, START, UNKNOWN } from './checkOut';
import { askFor } from './useExpiredTokenChecker';

/** A bank that charges a card without a page takes seconds. */
export const CHARGE_MS = 60_000;
/** So long somebody may still pay a saved code that stands on no screen any more. */
const LEFT_MS = 15 * 60_000;

/** What is still asked for after its checkout has been left for good, by the bill. */
const left = new Map<Invoice['id'] | undefined, () => void>();

const toldOf = (outcome: Outcome): Told => {
  const result = outcomeOf(outcome);
  const [title, des] = PAYMENT_TEXTS[result === 'cancelled' ? 'failed' : result];
  return { type: result === 'paid' ? 'success' : 'fail', title, des };
};

/**
 * The checkout's one state. What it is stands fast at once: two messages of a page may come before the next drawing.
 * It goes on when the screen has been left for good, until the outcome is known and told, or the person signs out.
 */
export const useCheckOut = (id: Invoice['id'] | undefined) => {
  const [state, setState] = useState(START);
  const latest = useRef(state);
  const whenInFront = useWhenInFront();
  const [session] = useState(presentSession);
  /** The result's own screen tells the outcome. */
  const isShown = useRef(false);

  const send = useCallback(
    (event: CheckOutEvent) => {
      const { outcome } = latest.current;
      latest.current = checkOut(latest.current, event);
      setState(latest.current);
      const known = latest.current.outcome;
      if (outcome || !known || session !== presentSession()) return;
      // A link of the bank may have opened the result above this screen.
      whenInFront(
        () => undefined,
        () => (isShown.current || paidBills().has(id) ? undefined : toldOf(known)),
      );
    },
    [id, session, whenInFront],
  );

  const isLeft = useRef(false);
  const goOnAlone = useCallback(() => {
    if (!isLeft.current || latest.current.outcome || session !== presentSession()) return;
    const isCharged = latest.current.step === 'waiting';
    // That a code has run out is no news to somebody who has turned away from it.
    if (!isCharged) send({ type: 'back' });
    if (!latest.current.payments.length) return;
    const stopAsking = askFor(latest.current.payments, (payment, result) => {
      send({ type: 'learn', id: payment, result });
      if (!latest.current.outcome) return;
      stop();
      Event.emit('GET_SMARTNAVIGATE');
    });
    const giveUp = () => {
      stop();
      if (isCharged) send({ type: 'finish', outcome: UNKNOWN });
    };
    const timer = setTimeout(giveUp, isCharged ? CHARGE_MS : LEFT_MS);
    const stop = () => {
      stopAsking();
      clearTimeout(timer);
    };
    left.set(id, stop);
  }, [id, session, send]);

  useEffect(() => {
    left.get(id)?.();
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      goOnAlone();
    };
  }, [id, goOnAlone]);

  const showResult = useCallback(
    (open: () => void) =>
      whenInFront(() => {
        isShown.current = true;
        open();
      }),
    [whenInFront],
  );

  return { state, latest, send, goOnAlone, showResult };
};
