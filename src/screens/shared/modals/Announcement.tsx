import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Carousel, type CarouselHandle } from '@/components/Carousel';
import { Checkbox } from '@/components/Checkbox';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Window } from '@/components/modals/Window';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { pictureOf, textOf } from '@/utils/textOf';
import { type AnnouncementRecord, useAnnouncement } from './useAnnouncement';

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const PAGE = WIDTH * 0.95;
const DOT = 10;
const CARD_HEIGHT = Math.min(WIDTH * 0.9, STYLES.DIMENSIONS_HEIGHT / 2);

const styles = StyleSheet.create({
  // Dark enough to read the words that lie on it.
  dimmed: { backgroundColor: '#000000BF', justifyContent: 'center', alignItems: 'center' },
  page: { paddingHorizontal: 6 },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: STYLES.WHITE.WHITE },
  picture: { height: CARD_HEIGHT },
  /** Grows with its words before they have to be scrolled. */
  words: { minHeight: CARD_HEIGHT, maxHeight: STYLES.DIMENSIONS_HEIGHT * 0.62 },
  text: { flexGrow: 1, paddingTop: 48, paddingHorizontal: 42, paddingBottom: 24, gap: 16 },
  close: { position: 'absolute', top: 10, right: 10 },
  dots: { flexDirection: 'row', gap: 5, marginTop: 16 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
  current: { backgroundColor: STYLES.ORANGE.YELLOW },
  /** Words lie on a ground of their own, not on the headings of the screen beneath. */
  seen: {
    alignSelf: 'flex-start',
    marginTop: 20,
    marginLeft: WIDTH * 0.05,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 24,
    backgroundColor: STYLES.GRAY.GRAY20,
  },
});

interface CardProps {
  item: AnnouncementRecord;
  close: () => void;
}

const TextCard = ({ item, close }: CardProps) => {
  const { language } = useText();
  return (
    <>
      <Image
        source={require('@/assets/images/mock/announcementBG.png')}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }} showsVerticalScrollIndicator={false}>
        <Pressable onPress={close} style={styles.text}>
          <Typography.Heading
            rank="page"
            title={textOf(item, 'announcement_title', language)}
            textAlign="center"
            color={STYLES.BLACK}
          />
          <Typography.Default title={textOf(item, 'announcement_text', language)} size={STYLES.SIZE.S24} />
        </Pressable>
      </ScrollView>
    </>
  );
};

const PictureCard = ({ item }: CardProps) => {
  const { t, language } = useText();
  return (
    <Press
      role="link"
      aria-label={item.name || t('common.button.seeMore')}
      style={{ flex: 1 }}
      onPress={() => item.link_uri && links.open(item.link_uri)}
    >
      <Images.Default src={pictureOf(item, language)} />
    </Press>
  );
};

const CloseButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useText();
  return (
    <Press onPress={onPress} reach={10} style={styles.close} aria-label={t('common.button.close')}>
      <Icons.Round
        roundWidth={28}
        roundHeight={28}
        roundRadius={14}
        borderRoundColor={STYLES.ORANGE.YELLOW}
        bgRoundColor={STYLES.WHITE.WHITE}
      >
        <Icons.Plus rotate={45} width={13} height={13} />
      </Icons.Round>
    </Press>
  );
};

/** What the hospitals have to say, once the person has come in. */
export const Announcement = () => {
  const { list, isVisible, isSeen, close, toggleSeen } = useAnnouncement();
  return (
    <Window isOpen={isVisible} level="card" onBack={close} style={styles.dimmed}>
      {/* Who cannot see it has the button on each card. */}
      <Press
        role="none"
        dim={1}
        style={StyleSheet.absoluteFill}
        onPress={close}
        accessible={false}
        focusable={false}
        testID="outside"
      />
      <Cards list={list} close={close} />
      <View style={styles.seen}>
        <Checkbox.Default
          type="checkbox"
          borderRadius={4}
          value={isSeen}
          onPress={toggleSeen}
          text="announcement.showText"
          fontSize={STYLES.SIZE.S22}
          colorText={STYLES.WHITE.WHITE}
        />
      </View>
    </Window>
  );
};

const Cards = ({ list, close }: { list: AnnouncementRecord[]; close: () => void }) => {
  const carousel = useRef<CarouselHandle>(null);
  const [current, setCurrent] = useState(0);
  return (
    <>
      <Carousel
        handle={carousel}
        data={list}
        slideWidth={PAGE}
        onMove={setCurrent}
        renderItem={(item) => (
          <View style={styles.page}>
            <View style={[styles.card, item.type === 'text' ? styles.words : styles.picture]}>
              {item.type === 'text' ? (
                <TextCard item={item} close={close} />
              ) : (
                <PictureCard item={item} close={close} />
              )}
              <CloseButton onPress={close} />
            </View>
          </View>
        )}
      />
      <View style={styles.dots}>
        {list.map((item, index) => (
          <Press
            key={item.id ?? index}
            reach={{ top: 17, bottom: 17, left: 2, right: 2 }}
            aria-label={`${index + 1}/${list.length}`}
            aria-selected={index === current}
            onPress={() => carousel.current?.moveTo(index)}
            style={[styles.dot, index === current && styles.current]}
          />
        ))}
      </View>
    </>
  );
};
