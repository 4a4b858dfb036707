import type { ReactNode, Ref } from 'react';

export interface CarouselHandle {
  moveTo(position: number): void;
}

export interface CarouselProps<Item> {
  data: Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  /** How far one swipe moves. */
  slideWidth: number;
  height: number;
  /** How much shows at once; one slide when absent. */
  width?: number;
  /** After the last slide comes the first again. */
  loop?: boolean;
  /** Told as soon as another slide has the larger share of the view. */
  onMove?: (position: number) => void;
  handle?: Ref<CarouselHandle>;
}
