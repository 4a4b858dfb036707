import { fireEvent, render, screen } from '@testing-library/react-native';
import { front } from '@/utils/front';
import { Press } from './Press';

test('the second tap of a trembling finger chooses nothing on the screen that the first has opened', () => {
  let open = 'Hospitals';
  front.follow(() => ({ routes: [{ key: open, name: open }] }));
  const onPress = jest.fn();
  render(<Press onPress={onPress} />);
  const taps = (timestamp: number, pageX: number, isTaken: boolean) => {
    onPress.mockReset();
    fireEvent.press(screen.getByRole('button'), { nativeEvent: { timestamp, pageX, pageY: 300 } });
    expect(onPress).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  };

  taps(1000, 100, true);
  taps(1200, 100, true);
  open = 'Clinics';
  taps(1400, 110, false);
  taps(1600, 90, false);
  taps(2100, 100, true);
  open = 'Doctors';
  taps(2300, 200, true);

  front.follow(() => undefined);
});
