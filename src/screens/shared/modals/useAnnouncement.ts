import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { storage } from '@/platform/storage';
import { bannerService } from '@/services/bannerService';
import { presentSession } from '@/services/session';
import type { Localised } from '@/services/types/core';
import type { Announcement } from '@/services/types/home';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalNews } from '@/store/modal';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { setAnnouncementTimeStamp } from '@/store/userPersist';
import { readDate } from '@/utils/date';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';

export interface AnnouncementRecord
  extends Announcement, Localised<'announcement_title'>, Localised<'announcement_text'> {
  /** "text" makes a text card, everything else a picture. */
  type?: string;
  begin_at?: string | null;
}

const { HOME_STACK } = ROUTER_PATH.BOTTOM_BAR;

const LAST_SEEN = 'announcementTimeStamp';

const secondsOf = (time: string | null | undefined): string | undefined => readDate(time)?.unix().toString();

/** When the newest of them began, in the server's own words. */
const newest = (list: AnnouncementRecord[]): string | undefined =>
  list
    .flatMap(({ begin_at }) => (begin_at && readDate(begin_at) ? [begin_at] : []))
    .sort((one, other) => Number(readDate(other)) - Number(readDate(one)))[0];

/** The news must not lie over what somebody has opened in the meantime, or what has opened the app. */
const isAtHome = () => (front.screen()?.name ?? HOME_STACK) === HOME_STACK;

export const useAnnouncement = () => {
  const [list, setList] = useState<AnnouncementRecord[]>([]);
  const [isVisible, setVisible] = useState(false);
  const [isSeen, setSeen] = useState(false);
  /** What has become of the person's own money, say, is read first. */
  const isTold = useAppSelector(modalNews).length === 0;
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(setAnnouncementTimeStamp(''));
  }, [dispatch]);

  useEffect(() => {
    const load = async () => {
      const session = presentSession();
      // A survey that is due has the turn.
      if (userState(store.getState()).user.survey) return setVisible(false);
      try {
        const lastseen_ts = secondsOf(await storage.getItem(LAST_SEEN));
        const reply = await bannerService.GET_ANNOUNCEMENT_LIST(lastseen_ts ? { lastseen_ts } : {});
        if (!reply.success) throw new Error(reply.data?.error_code);
        setList(reply.data ?? []);
        if (reply.data?.length) front.once(isAtHome, () => session === presentSession() && setVisible(true));
        else setVisible(false);
      } catch (failure) {
        console.warn('No announcements:', (failure as Error).message);
        setVisible(false);
      }
    };
    Event.on('OPEN_ANNOUNCEMENT', load);
    return () => Event.off('OPEN_ANNOUNCEMENT', load);
  }, [store]);

  /** Unticking forgets the tick only: what was seen once stays seen. */
  const toggleSeen = async () => {
    setSeen(!isSeen);
    const time = isSeen ? undefined : newest(list);
    dispatch(setAnnouncementTimeStamp(secondsOf(time) ?? ''));
    if (time) await storage.setItem(LAST_SEEN, time).catch(() => console.warn('What was seen could not be stored.'));
  };

  return { list, isVisible: isVisible && isTold, isSeen, close: () => setVisible(false), toggleSeen };
};
