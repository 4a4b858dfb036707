import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Carousel, type CarouselProps } from '.';

const onMove = jest.fn();
const slides = (data: string[], props?: Partial<CarouselProps<string>>) => (
  <Carousel data={data} slideWidth={300} onMove={onMove} renderItem={(text) => <Text>{text}</Text>} {...props} />
);
const scroll = (...places: number[]) => {
  for (const x of places)
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x } } });
  return onMove.mock.calls.flat();
};

beforeEach(() => onMove.mockClear());

test('tells each slide once, and none beyond the ends', () => {
  render(slides(['a', 'b', 'c']));
  expect(scroll(140, 160, 300, 600, 900, 300, -200)).toEqual([1, 2, 1, 0]);
});

test('the last slide moves up when the one in front goes', () => {
  const { rerender } = render(slides(['a', 'b', 'c']));
  scroll(600);
  rerender(slides(['a', 'b']));
  expect(scroll()).toEqual([2, 1]);
});

test('without an end the last slide stands before the first, and the first after the last', () => {
  render(slides(['a', 'b', 'c'], { loop: true }));
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['c', 'a', 'b', 'c', 'a']);
  expect(scroll(300, 0, 900, 1200, 300)).toEqual([2, 0]);
});
