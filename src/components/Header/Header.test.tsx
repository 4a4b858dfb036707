/*
 * Presses the back arrow of the default header and switches its picture on, checking what reaches
 * the recorded navigation moves. The time of the last back press lives in a module variable, so it
 * outlives a rerender and even passes from one test to the next.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { moves, renderScreen } from '@/testing/screen';
import { Header } from '.';

test('the back arrow leaves the screen, unless the screen has its own way back', async () => {
  await changeLanguage('en');
  const { rerender } = renderScreen(<Header.Default isBack />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(moves).toEqual([['goBack']]);

  // This press follows the first one at once and still counts: the time limit holds back only the
  // arrow that leaves by itself, not a handler of the screen's own.
  const onPress = jest.fn();
  rerender(<Header.Default isBack onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(moves).toEqual([['goBack']]);
});

test('a picture shows only when it is asked for', () => {
  const src = { uri: 'https://pictures.example/own.png' };
  const { rerender } = renderScreen(<Header.Default src={src} />);
  expect(screen.queryByTestId('header-picture')).toBeNull();
  rerender(<Header.Default src={src} isImage />);
  expect(screen.getByTestId('header-picture')).toHaveProp('source', [src]);
});

test('the second tap of one press, which falls on the screen beneath, leaves nothing', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(10_000);
  const back = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  const { rerender } = renderScreen(<Header.Default isBack onPress={jest.fn()} />);
  back();
  rerender(<Header.Default isBack />);
  now.mockReturnValue(10_200);
  back();
  expect(moves).toEqual([]);
  // The ignored tap at 10 200 was recorded as a press too, so the 400 ms run from there: 10 700 is
  // 500 ms later and leaves again.
  now.mockReturnValue(10_700);
  back();
  expect(moves).toEqual([['goBack']]);
  now.mockRestore();
});
