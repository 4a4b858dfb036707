import { fireEvent, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { Header } from '.';

const mockGoBack = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ goBack: mockGoBack }) }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

test('the back arrow leaves the screen, unless the screen has its own way back', async () => {
  await changeLanguage('en');
  const { rerender } = render(<Header.Default isBack />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(mockGoBack).toHaveBeenCalledTimes(1);

  const onPress = jest.fn();
  rerender(<Header.Default isBack onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a picture shows only when it is asked for', () => {
  const src = { uri: 'https://pictures.example/own.png' };
  const { rerender } = render(<Header.Default src={src} />);
  expect(screen.queryByTestId('header-picture')).toBeNull();
  rerender(<Header.Default src={src} isImage />);
  expect(screen.getByTestId('header-picture')).toHaveProp('source', [src]);
});

test('the second tap of one press, which falls on the screen beneath, leaves nothing', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(10_000);
  mockGoBack.mockClear();
  const back = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  const { rerender } = render(<Header.Default isBack onPress={jest.fn()} />);
  back();
  rerender(<Header.Default isBack />);
  now.mockReturnValue(10_200);
  back();
  expect(mockGoBack).not.toHaveBeenCalled();
  now.mockReturnValue(10_700);
  back();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  now.mockRestore();
});
