import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Press } from './Press';

test('the second tap of a trembling finger chooses nothing that the first has brought there', () => {
  const onPress = jest.fn();
  const tile = (name: string) => (
    <View>
      <Press key={name} onPress={onPress} />
    </View>
  );
  const { rerender } = render(tile('hospital'));
  const taps = (timestamp: number, pageX: number, isTaken: boolean) => {
    onPress.mockReset();
    fireEvent.press(screen.getByRole('button'), { nativeEvent: { timestamp, pageX, pageY: 300 } });
    expect(onPress).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  };

  taps(1000, 100, true);
  taps(1200, 100, true);
  rerender(tile('clinic'));
  taps(1400, 110, false);
  taps(1600, 90, false);
  taps(2100, 100, true);
  rerender(tile('doctor'));
  taps(2300, 200, true);
});
