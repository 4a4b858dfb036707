import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { resetAllModal, tellFailure } from '@/store/modal';
import type { RootState } from '@/store/types';
import { Event, type EventName } from '@/utils/Event';
import { front } from '@/utils/front';

type Load = () => Promise<ComponentType>;

/** The member, once it was wanted and its code has come. A failure is told, and the next opening tries again. */
const useLoaded = (wanted: boolean | number, load: Load): ReactNode => {
  const [member, setMember] = useState<ReactNode>();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!wanted || member) return;
    load().then(
      (View) => setMember(<View />),
      () => {
        // No flag may say that something shows which doesn't.
        dispatch(resetAllModal());
        dispatch(tellFailure());
      },
    );
  }, [wanted, member, load, dispatch]);

  return member;
};

/** An app-wide member whose code loads when the store first opens it. */
export const onFirstOpening = (isOpen: (state: RootState) => unknown, load: Load): ComponentType => {
  const Member = () => useLoaded(!!useAppSelector(isOpen), load);
  return Member;
};

/**
 * An app-wide member whose code loads when `opening` is first heard. That event, and those of `others` that
 * follow before the code has come, are then told again to the member.
 */
export const onFirstEvent = (opening: EventName, others: EventName[], load: Load): ComponentType => {
  const Member = () => {
    const [called, setCalled] = useState(0);
    const missed = useRef<{ name: EventName; payload: unknown; by?: string }[]>([]);
    const member = useLoaded(called, load);

    useEffect(() => {
      if (member) {
        // Not over a screen that has come in the meantime.
        for (const { name, payload, by } of missed.current.splice(0)) {
          const tell = () => Event.emit(name, payload as never);
          front.when(by, tell, tell);
        }
        return undefined;
      }
      const hear = (name: EventName) => {
        const listener = (payload: unknown) => {
          if (name !== opening && !missed.current.length) return;
          missed.current.push({ name, payload, by: front.screen()?.key });
          setCalled((times) => times + 1);
        };
        Event.on(name, listener);
        return () => Event.off(name, listener);
      };
      const stops = [opening, ...others].map(hear);
      return () => stops.forEach((stop) => stop());
    }, [member]);

    return member;
  };
  return Member;
};
