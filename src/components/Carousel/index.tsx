import { type Key, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { MouseDrag } from '../base/MouseDrag';

export interface CarouselHandle {
  moveTo(position: number): void;
}

export interface CarouselProps<Item> {
  data: Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  /** What a slide keeps when others come before it; its position when absent, or where a slide has none. */
  keyOf?: (item: Item) => Key | undefined;
  /** How far one swipe moves. */
  slideWidth: number;
  /** How much shows at once; one slide when absent. */
  width?: number;
  /** As high as the highest slide when absent. */
  height?: number;
  /** The slide in front stands in the middle, not at the left. */
  isCentred?: boolean;
  /** After the last slide comes the first again. */
  loop?: boolean;
  /** Told as soon as another slide has the larger share of the view. */
  onMove?: (position: number) => void;
  handle?: Ref<CarouselHandle>;
}

/** What `snapToInterval` and `disableIntervalMomentum` are to a phone: a quick finger must not skip a slide. */
const SNAPS = { scrollSnapType: 'x mandatory' } as object;
const STOPS = { scrollSnapStop: 'always' } as object;

const styles = StyleSheet.create({
  list: { flexGrow: 0, ...SNAPS },
  slide: { ...STOPS },
});

const stopAt = (place: 'start' | 'center') => ({ scrollSnapAlign: place }) as ViewStyle;

/** Slides that a sideways finger moves, one at a time. All are as high as the highest. */
export const Carousel = <Item,>(props: CarouselProps<Item>) => {
  const { data, renderItem, keyOf, slideWidth, width = slideWidth, height, isCentred, loop, onMove, handle } = props;
  const list = useRef<ScrollView>(null);
  const shown = useRef(0);
  const isHeld = useRef(false);
  const last = Math.max(0, data.length - 1);

  // The first and the last slide stand once more at the other end: from there the list jumps to the real one unseen.
  const isEndless = !!loop && last > 0;
  const before = isEndless ? 1 : 0;
  const slides = isEndless ? [data[last], ...data, data[0]] : data;

  const scrollTo = (position: number, animated: boolean) =>
    list.current?.scrollTo({ x: (position + before) * slideWidth, animated });

  const tell = (position: number) => {
    if (position === shown.current) return;
    shown.current = position;
    onMove?.(position);
  };

  // Nothing moves away under a finger.
  useImperativeHandle(handle, () => ({ moveTo: (position) => !isHeld.current && scrollTo(position, true) }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / slideWidth;
    const nearest = Math.round(place) - before;
    if (!isEndless) return tell(Math.max(0, Math.min(nearest, last)));
    const position = (nearest + data.length) % data.length;
    tell(position);
    if (place < 0.01 || place > data.length + 0.99) scrollTo(position, false);
  };

  useEffect(() => {
    if (shown.current <= last) return;
    // The slide in front is gone.
    scrollTo(last, false);
    tell(last);
  });

  const beside = isCentred ? (width - slideWidth) / 2 : 0;
  return (
    <MouseDrag>
      <ScrollView
        ref={list}
        horizontal
        snapToInterval={slideWidth}
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={follow}
        onScrollBeginDrag={() => (isHeld.current = true)}
        onScrollEndDrag={() => (isHeld.current = false)}
        onContentSizeChange={isEndless ? () => scrollTo(shown.current, false) : undefined}
        style={[styles.list, { width, height }]}
        contentContainerStyle={{ paddingLeft: beside, paddingRight: width - slideWidth - beside }}
      >
        {slides.map((item, place) => {
          const position = (place - before + data.length) % data.length;
          return (
            <View
              key={(isEndless ? undefined : keyOf?.(item)) ?? place}
              style={[styles.slide, stopAt(isCentred ? 'center' : 'start'), { width: slideWidth }]}
            >
              {renderItem(item, position)}
            </View>
          );
        })}
      </ScrollView>
    </MouseDrag>
  );
};
