import type { ComponentType } from 'react';
import { View } from 'react-native';
import { lazyView } from '@/utils/lazy';
import type { CarouselProps } from './types';

export type { CarouselHandle, CarouselProps } from './types';

const Slides = lazyView(async () => (await import('./Slides')).Slides as ComponentType<CarouselProps<unknown>>);

/** Slides that a sideways finger moves, one at a time. Its place is there before its code is. */
export const Carousel = <Item,>(props: CarouselProps<Item>) => (
  <View style={{ width: props.width ?? props.slideWidth, height: props.height }}>
    {props.data.length > 0 && <Slides {...(props as CarouselProps<unknown>)} />}
  </View>
);

export const loadCarousel = Slides.load;
