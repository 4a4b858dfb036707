import { act, fireEvent, screen } from '@testing-library/react-native';
import { moves, renderScreen } from '@/testing/screen';
import type { CarouselProps } from '../Carousel';
import { links } from '@/platform/links';
import { store } from '@/store';
import { modalGuest } from '@/store/modal';
import { setCurrentHospital } from '@/store/userHospitals';
import { type Banner, SwiperImage, type SwiperImageProps } from './SwiperImage';

/** All slides at once, and a swipe is a call. */
let mockSlides: CarouselProps<Banner>;
/**
 * Holds only moves made through the handle; a swipe calls onMove directly and leaves no entry.
 */
const mockMoves: number[] = [];
jest.mock('../Carousel', () => ({
  Carousel: (props: CarouselProps<Banner>) => {
    mockSlides = props;
    const { useImperativeHandle, Fragment } = jest.requireActual('react');
    useImperativeHandle(props.handle, () => ({
      moveTo: (position: number) => {
        mockMoves.push(position);
        props.onMove?.(position);
      },
    }));
    return props.data.map((item, i) => <Fragment key={i}>{props.renderItem(item, i)}</Fragment>);
  },
}));

/**
 * Links count from 0, so the second banner leads to the address ending in 1.
 */
const banners = (count: number): Banner[] =>
  Array.from({ length: count }, (_, i) => ({ link_uri: `https://hospital.example/${i}` }));

const show = (props: SwiperImageProps) => renderScreen(<SwiperImage {...props} />);
/**
 * One period is 3000 ms. Several periods pass inside one act, so each step must find the new
 * position without waiting for a render.
 */
const tick = (times = 1) => act(() => jest.advanceTimersByTime(3000 * times));

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mock keeps writing to this same array.
  mockMoves.length = 0;
});
afterEach(() => jest.useRealTimers());

// The first tick goes from 0 to 1. After the swipe to 3 the next three go to 4, then (4 + 1) % 5 =
// 0, then 1.
test('moves on by itself, returns to the first slide, and goes on from where the person swiped to', () => {
  show({ data: banners(5) });
  tick();
  act(() => mockSlides.onMove?.(3));
  tick(3);
  expect(mockMoves).toEqual([1, 4, 0, 1]);
});

test.each([{ data: banners(3), autoPlay: false }, { data: [] }, {}])('stays where it is with %j', (props) => {
  show(props);
  tick(2);
  expect(mockMoves).toEqual([]);
});

// Two ticks reach slide 2. The next move is 1 and not 3, because the change of hospital put the
// position back to 0.
test('starts anew at another hospital', () => {
  show({ data: banners(5) });
  tick(2);
  act(() => void store.dispatch(setCurrentHospital({ key: 'sv2', group: 'sv' })));
  tick();
  expect(mockMoves).toEqual([1, 2, 1]);
});

test('the first slide opens the videos, which guests are asked to sign in for; the others open their link', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue('done');
  const { unmount } = show({ data: banners(2) });
  fireEvent.press(screen.getByRole('button', { name: 'วิดีโอออกกำลังกาย, 1 / 2' }));
  expect(moves).toContainEqual(['navigate', 'AllYouCanFit']);
  // The first screen must go before the next one is drawn, or two buttons would bear the same
  // name.
  unmount();

  show({ data: banners(2), isGuest: true });
  fireEvent.press(screen.getByRole('button', { name: 'วิดีโอออกกำลังกาย, 1 / 2' }));
  expect(moves).toEqual([]);
  expect(modalGuest(store.getState())).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'แบนเนอร์, 2 / 2' }));
  expect(open).toHaveBeenCalledWith('https://hospital.example/1');
});
