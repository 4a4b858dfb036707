import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Carousel } from '@/components/Carousel';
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

const styles = StyleSheet.create({
  section: { gap: 4 },
  slide: { flexGrow: 1, paddingLeft: MARGIN, paddingVertical: 12 },
  only: { paddingRight: MARGIN },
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

const Slides = ({ items }: { items: SmartNavigation[] }) => {
  const [current, setCurrent] = useState(0);
  const isOnly = items.length === 1;
  return (
    <View style={styles.section}>
      <Carousel
        data={items}
        keyOf={(item) => `${item.cardKey} ${item.id ?? item.appointment_id}`}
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

/** What is open for the person at the hospital right now, a card for each thing. */
export const OpenBusiness = () => {
  const { smartNavigation } = useAppSelector(userState);
  // Cards that come back start at the first one, and so must their dots.
  return smartNavigation && smartNavigation.length ? <Slides items={smartNavigation} /> : null;
};
