/*
 * Shows banners that move on by themselves, with dots below. The timer asks the carousel to move,
 * the carousel reports the new position through onMove, and that report feeds both the dots and
 * the next step; a swipe takes the same way back. The first slide is special throughout: it has
 * its own picture, name and press.
 */
import { Image } from 'expo-image';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalGuest } from '@/store/modal';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { pictureOf } from '@/utils/textOf';
import { Press } from '../base/Press';
import { Carousel, type CarouselHandle } from '../Carousel';
import { Pagination } from './Pagination';

export interface Banner {
  name?: string | null;
  image_th_uri?: string | null;
  image_en_uri?: string | null;
  link_uri?: string | null;
}

export interface SwiperImageProps {
  /** The first one only keeps the place of the exercise videos, which always come first. */
  data?: Banner[] | null;
  autoPlay?: boolean;
  loop?: boolean;
  /**
   * The number of dots only; the steps and the spoken "1 / 5" go by the length of data.
   */
  lengthData?: number;
  isGuest?: boolean;
  /** Drawn as every slide, instead of the pictures. */
  component?: ReactNode;
  marginHorizontal?: number;
}

const PERIOD_MS = 3000;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const VIDEOS = require('@/assets/images/mock/AllYouCanFits.png');

const styles = StyleSheet.create({
  column: { gap: 10 },
  frame: { flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: STYLES.WHITE.GHOST },
  picture: { width: '100%', height: '100%' },
});

const Slides = ({
  data,
  autoPlay = true,
  loop,
  lengthData,
  isGuest,
  component,
  marginHorizontal,
}: SwiperImageProps) => {
  const { t, language } = useText();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const carousel = useRef<CarouselHandle>(null);
  const [position, setPosition] = useState(0);
  // The position a second time, for the timer: its callback outlives many renders and would go on
  // reading the state of the render that made it.
  const current = useRef(0);
  const banners = data ?? [];
  const margin = marginHorizontal ?? 16;

  // Keeps the ref and the state in step; setting only one would part the dots from the timer.
  const move = (to: number) => {
    current.current = to;
    setPosition(to);
  };

  const count = banners.length;
  // An empty list must stop here, as a remainder by 0 is no position. The timer depends on the
  // count, not on the position, so a swipe does not restart it and the next step may follow sooner
  // than 3 seconds.
  useEffect(() => {
    if (!autoPlay || !count) return;
    const timer = setInterval(() => carousel.current?.moveTo((current.current + 1) % count), PERIOD_MS);
    return () => clearInterval(timer);
  }, [autoPlay, count]);

  // The first slide ignores its banner's link. A later one without a link does nothing when
  // pressed.
  const press = ({ link_uri: link }: Banner, at: number) => {
    if (at > 0) {
      if (link) void links.open(link);
    } else if (isGuest) {
      dispatch(openModalGuest());
    } else {
      navigate(ROUTER_PATH.HOME_STACK.ALL_YOU_CAN_FIT.MAIN);
    }
  };

  // An empty name falls back to the general word too. The second of five unnamed banners is read
  // as that word followed by ", 2 / 5".
  const nameOf = ({ name }: Banner, at: number): string => {
    const title = at === 0 ? t('app.control.exerciseVideos') : name || t('app.control.banner');
    return `${title}, ${at + 1} / ${count}`;
  };

  // A given component stands without the pressable frame, so neither the press nor the spoken name
  // applies to it.
  const slide = (banner: Banner, at: number) =>
    component ?? (
      <Press
        style={[styles.frame, { marginHorizontal: margin }]}
        onPress={() => press(banner, at)}
        aria-label={nameOf(banner, at)}
      >
        <Image
          source={at === 0 ? VIDEOS : pictureOf(banner, language)}
          contentFit="fill"
          priority="normal"
          transition={150}
          style={styles.picture}
        />
      </Press>
    );

  // The height keeps the framed picture at 16:9 after both margins are taken off: 400 wide with
  // margins of 16 leaves 368, and 368 * 9 / 16 = 207.
  return (
    <View style={styles.column}>
      <Carousel
        handle={carousel}
        data={banners}
        slideWidth={WIDTH}
        height={((WIDTH - 2 * margin) * 9) / 16}
        loop={loop}
        onMove={move}
        renderItem={slide}
      />
      <Pagination index={lengthData ?? 0} currentIndex={position} />
    </View>
  );
};

/** The banners of the home screen. Another hospital starts them anew. */
export const SwiperImage = (props: SwiperImageProps) => {
  // The key rebuilds the slides for another hospital, which also clears the old timer and starts a
  // new period from the first slide.
  const hospital = useAppSelector(selectCurrentHospital);
  return <Slides key={hospital ? hospital.key : ''} {...props} />;
};
