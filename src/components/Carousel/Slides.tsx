import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import Carousel, { type ICarouselInstance } from 'react-native-reanimated-carousel';
import type { CarouselProps } from './types';

/** Only a sideways finger is for the carousel: an upward one scrolls the page below it. */
const onlySideways = (pan: PanGesture) => {
  pan.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  Object.assign(pan.config, { touchAction: 'pan-y' });
};

export const Slides = <Item,>(props: CarouselProps<Item>) => {
  const { data, renderItem, slideWidth, width = slideWidth, height, loop = false, onMove, handle } = props;
  const carousel = useRef<ICarouselInstance>(null);
  const shown = useRef(0);

  useImperativeHandle(handle, () => ({
    moveTo: (index) => carousel.current?.scrollTo({ index, animated: true }),
  }));

  const follow = (_offset: number, progress: number) => {
    const position = Math.round(progress) % (data.length || 1);
    if (position === shown.current) return;
    shown.current = position;
    onMove?.(position);
  };

  return (
    <Carousel
      ref={carousel}
      data={data}
      width={slideWidth}
      height={height}
      style={{ width }}
      loop={loop}
      onConfigurePanGesture={onlySideways}
      onProgressChange={follow}
      renderItem={({ item, index }) => <View style={{ flex: 1 }}>{renderItem(item, index)}</View>}
    />
  );
};
