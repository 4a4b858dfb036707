import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Carousel, type CarouselHandle } from '@/components/Carousel';
import { Pagination } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useText } from '@/lang';
import { appointmentService } from '@/services/appointmentService';
import { otherById, otherByNumber } from '@/services/ownPatients';
import type { SmartNavigation } from '@/services/types/home';
import { useAppDispatch, useAppSelector } from '@/store';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { userState } from '@/store/user';
import { formatDate } from '@/utils/date';
import { namesOf, textOf } from '@/utils/textOf';
import { usePressSmartNavigate } from './usePressSmartNavigate';

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const MARGIN = 20;
/** So much of the next card shows that there is more to see. */
const PEEK = 12;
const STEP = WIDTH - MARGIN - PEEK;

const styles = StyleSheet.create({
  section: { gap: 4 },
  slide: { flexGrow: 1, paddingLeft: MARGIN, paddingVertical: 12 },
  only: { paddingRight: MARGIN },
  old: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: MARGIN,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: STYLES.GRAY.BLACK_HAZE,
  },
  words: { flex: 1 },
});

/** Whose it is, when it is not the user's own. */
const useOther = ({ account, hn, member_detail, appointment_id }: SmartNavigation) => {
  const { user } = useAppSelector(userState);
  const known = otherByNumber(user, account, hn) ?? member_detail?.user_patient?.patient;
  // Until the first visit a record has no number, and only the appointment itself says for whom it is.
  const mayBeNew = !known && user.others?.some((other) => !other.hn && other.account?.key === account?.key);
  const { data } = useLoad(
    appointmentService.GET_MY_APPOINTMENTS_DETAIL_BY_ID,
    mayBeNew && appointment_id !== undefined && [appointment_id],
  );
  return known ?? otherById(user, data?.patient_id);
};

const Card = memo(function Card({ item }: { item: SmartNavigation }) {
  const { language } = useText();
  const handlePressSmartNavigate = usePressSmartNavigate();
  const other = useOther(item);
  return (
    <Cards.SmartNavigations
      data={item}
      cardKey={item.cardKey}
      status={item.status?.key}
      hn={item.hn}
      vn={item.vn_an}
      clinic={item.clinic}
      date={item.appointment_at}
      patientName={other ? namesOf(other, language).filter(Boolean).join(' ') : undefined}
      group={item.account?.group}
      image_uri={textOf(item.account, 'image_uri', language)}
      is_member={item.member_id}
      isReceiveMedicine={item.invoice_id}
      invoiceId={item.invoice_id}
      onPress={() => handlePressSmartNavigate(item)}
    />
  );
});

const Slides = ({ items }: { items: SmartNavigation[] }) => {
  const [current, setCurrent] = useState(0);
  const isOnly = items.length === 1;
  const slides = useRef<CarouselHandle>(null);
  /** A line for each card, empty where nobody is called. */
  const called = items.map(({ event, hn, queue_no }) => (event === 'CALL' ? `${hn} ${queue_no}` : '')).join('\n');
  const followed = useRef('');
  const isFocused = useIsFocused();
  // Bills come before the queue, or another card is being looked at, and a call cannot wait.
  useEffect(() => {
    // Beneath another screen nothing moves: the call is followed on the way back.
    if (!isFocused) return;
    const known = followed.current.split('\n');
    const calls = called.split('\n');
    followed.current = called;
    const isNews = (call: string) => !!call && !known.includes(call);
    if (calls.some(isNews)) return slides.current?.moveTo(calls.findIndex(isNews));
    // The one in front stays there when other cards come or go before it.
    const place = known[current] ? calls.indexOf(known[current]) : -1;
    if (place >= 0 && place !== current) slides.current?.moveTo(place);
  }, [isFocused, called, current]);
  return (
    <View style={styles.section}>
      <Carousel
        handle={slides}
        data={items}
        keyOf={({ cardKey, appointment_id, invoice_id, id = appointment_id ?? invoice_id }) =>
          id ? `${cardKey} ${id}` : undefined
        }
        slideWidth={isOnly ? WIDTH : STEP}
        width={WIDTH}
        onMove={setCurrent}
        renderItem={(item) => (
          <View style={[styles.slide, isOnly && styles.only]}>
            <Card item={item} />
          </View>
        )}
      />
      <Pagination index={items.length} currentIndex={current} />
    </View>
  );
};

interface OldNewsProps {
  /** When the cards below were new; absent where there are none. */
  since?: number;
  refresh: () => Promise<unknown>;
}

/** Nobody may take an old place in the queue for the present one, or a missing one for none. */
const OldNews = ({ since, refresh }: OldNewsProps) => {
  const { t, language } = useText();
  const [isBusy, setBusy] = useState(false);
  const retry = () => {
    setBusy(true);
    void refresh().finally(() => setBusy(false));
  };
  return (
    <View role="alert" style={styles.old}>
      <Typography.Default size={STYLES.SIZE.S20} color={STYLES.GRAY.DARK_SHADE} customStyle={styles.words}>
        {since
          ? t('app.openBusiness.old', { time: formatDate(since, 'D MMM HH:mm', language) })
          : t('app.openBusiness.none')}
      </Typography.Default>
      <Buttons.OutlineButton title="app.retry" onPress={retry} disabled={isBusy} ph={16} />
    </View>
  );
};

/** The start has asked for the cards just before the screen opens. */
const NEW_MS = 10_000;

/** What is open for the person at the hospital right now, a card for each thing. */
export const OpenBusiness = () => {
  const { smartNavigation, smartNavigationNews, isGuest } = useAppSelector(userState);
  const dispatch = useAppDispatch();
  const refresh = () => dispatch(getSmartNavigations());
  // Whoever comes back, or takes the phone out of the pocket, sees whose turn it is now.
  const look = () => !isGuest && refresh();
  useOnReturn(look, look);
  useEffect(() => {
    // Some ways home build the screen anew.
    const { at } = smartNavigationNews;
    if (at && Date.now() - at > NEW_MS) void look();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const items = smartNavigation || [];
  return (
    <>
      {smartNavigationNews.isMissing && !isGuest && (
        <OldNews since={items.length ? smartNavigationNews.at : undefined} refresh={refresh} />
      )}
      {/* Cards that come back start at the first one, and so must their dots. */}
      {items.length > 0 && <Slides items={items} />}
    </>
  );
};
