import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

/** A shorter way is a click with an unsteady hand. */
const LEAST = 6;
const SETTLE_MS = 450;

/** A list has a method of this name too, which takes other values. */
const scrollTo = Element.prototype.scrollTo as (options: ScrollToOptions) => void;

/** Where a list that stops at its slides comes to rest: one slide further, or back. */
const restOf = (list: HTMLElement, from: number): number => {
  const step = list.firstElementChild?.firstElementChild?.clientWidth || 1;
  const moved = list.scrollLeft - from;
  const slides = Math.abs(moved) < step / 5 ? 0 : Math.sign(moved);
  return (Math.round(from / step) + slides) * step;
};

/** A finger scrolls a sideways list by itself; a mouse without a second wheel needs this. */
export const MouseDrag = ({ children }: { children: ReactNode }) => {
  const area = useRef<View>(null);

  useEffect(() => {
    const node = area.current as unknown as HTMLElement;
    const list = node.firstElementChild as HTMLElement;
    const stopsAtSlides = getComputedStyle(list).scrollSnapType !== 'none';
    let start: { x: number; left: number } | undefined;
    let isDragging = false;

    const begin = (event: PointerEvent) => {
      isDragging = false;
      start = event.pointerType === 'mouse' && !event.button ? { x: event.clientX, left: list.scrollLeft } : undefined;
    };
    const move = ({ clientX }: PointerEvent) => {
      if (!start) return;
      if (!isDragging && Math.abs(clientX - start.x) < LEAST) return;
      isDragging = true;
      list.style.scrollSnapType = 'none';
      list.scrollLeft = start.left + start.x - clientX;
    };
    const end = () => {
      if (start && isDragging && stopsAtSlides) {
        scrollTo.call(list, { left: restOf(list, start.left), behavior: 'smooth' });
        setTimeout(() => (list.style.scrollSnapType = ''), SETTLE_MS);
      }
      start = undefined;
    };
    /** The end of a drag is no press on what lies under the mouse. */
    const click = (event: MouseEvent) => {
      if (!isDragging) return;
      isDragging = false;
      event.stopPropagation();
      event.preventDefault();
    };
    const keepPicture = (event: DragEvent) => event.preventDefault();

    node.addEventListener('pointerdown', begin);
    node.addEventListener('click', click, true);
    node.addEventListener('dragstart', keepPicture);
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', end);
    return () => {
      node.removeEventListener('pointerdown', begin);
      node.removeEventListener('click', click, true);
      node.removeEventListener('dragstart', keepPicture);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', end);
    };
  }, []);

  return <View ref={area}>{children}</View>;
};
