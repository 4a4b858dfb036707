import { memo, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { MouseDrag } from '@/components/base/MouseDrag';
import { Cards } from '@/components/Cards';
import { Pagination } from '@/components/Images';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { SmartNavigation } from '@/services/types/home';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { textOf } from '@/utils/textOf';
import { usePressSmartNavigate } from './usePressSmartNavigate';

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const MARGIN = 20;
/** So much of the next card shows that there is more to see. */
const PEEK = 12;
const STEP = WIDTH - MARGIN - PEEK;

/** What `disableIntervalMomentum` is to a phone: a quick finger must not skip a card. */
const ONE_AT_A_TIME = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

const styles = StyleSheet.create({
  section: { gap: 4 },
  // Every card becomes as high as the highest one.
  slide: {
    ...ONE_AT_A_TIME,
    width: STEP,
    maxWidth: STEP,
    flexGrow: 1,
    paddingLeft: MARGIN,
    paddingVertical: 12,
  },
  only: { width: WIDTH, maxWidth: WIDTH, paddingRight: MARGIN },
  end: { paddingRight: WIDTH - STEP },
});

const Card = memo(function Card({ item }: { item: SmartNavigation }) {
  const { language } = useText();
  const handlePressSmartNavigate = usePressSmartNavigate();
  return (
    <Cards.SmartNavigations
      data={item}
      cardKey={item.cardKey}
      status={item.status?.key}
      hn={item.hn}
      vn={item.vn_an}
      clinic={item.clinic}
      date={item.appointment_at}
      group={item.account?.group}
      image_uri={textOf(item.account, 'image_uri', language)}
      is_member={item.member_id}
      isReceiveMedicine={item.invoice_id}
      invoiceId={item.invoice_id}
      onPress={() => handlePressSmartNavigate(item)}
    />
  );
});

const Carousel = ({ items }: { items: SmartNavigation[] }) => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const count = items.length;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrentIndex(Math.round(nativeEvent.contentOffset.x / STEP));

  return (
    <View style={styles.section}>
      <MouseDrag>
        <ScrollView
          horizontal
          pagingEnabled
          snapToInterval={STEP}
          decelerationRate="fast"
          disableIntervalMomentum
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={64}
          onScroll={follow}
          contentContainerStyle={count > 1 && styles.end}
        >
          {items.map((item) => (
            <View
              key={`${item.cardKey} ${item.id ?? item.appointment_id}`}
              style={[styles.slide, count === 1 && styles.only]}
            >
              <Card item={item} />
            </View>
          ))}
        </ScrollView>
      </MouseDrag>
      <Pagination index={count} currentIndex={Math.min(currentIndex, count - 1)} />
    </View>
  );
};

/** What is open for the person at the hospital right now, a card for each thing. */
export const OpenBusiness = () => {
  const { smartNavigation } = useAppSelector(userState);
  // Cards that come back start at the first one, and so must their dots.
  return smartNavigation && smartNavigation.length ? <Carousel items={smartNavigation} /> : null;
};
