/*
 * Checks the buttons through what a person can do with them: how many presses get through, and
 * which style props reach the box. The clock is mocked, so the interval between presses is exact
 * and no test has to wait.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Buttons } from '.';

const now = jest.spyOn(Date, 'now');

const pressAt = (ms: number) => {
  // The large base matters: the guard's last accepted time starts at 0, so a first press at time 0
  // would itself count as too soon and be dropped.
  now.mockReturnValue(1_700_000_000_000 + ms);
  fireEvent.press(screen.getByRole('button'));
};

// The limit itself is still too soon: with the default of 1000 ms a press at 1000 is dropped. In
// the case of 800 and 1100, the second is measured from the press at 0, so it acts.
test.each([
  ['DefaultButton', undefined, [0, 300], 1],
  ['DefaultButton', undefined, [0, 1000], 1],
  ['DefaultButton', undefined, [0, 1200], 2],
  ['DefaultButton', 2000, [0, 1500], 1],
  ['OutlineButton', undefined, [0, 400], 1],
  ['OutlineButton', undefined, [0, 600], 2],
  // The dropped press at 800 must not start the interval again.
  ['DefaultButton', undefined, [0, 800, 1100], 2],
  // The device's clock was set back.
  ['DefaultButton', undefined, [0, -3_600_000], 2],
] as const)('%s with delay %s pressed at %j acts %i times', (name, delay, times, expected) => {
  const onPress = jest.fn();
  const Button = Buttons[name];
  const { rerender } = render(<Button title="Pay" onPress={onPress} delay={delay} />);
  for (const time of times) {
    pressAt(time);
    // Drawing again with the same props shows that the accepted time outlives a render.
    rerender(<Button title="Pay" onPress={onPress} delay={delay} />);
  }
  expect(onPress).toHaveBeenCalledTimes(expected);
});

test('a custom button passes on every press', () => {
  const onPress = jest.fn();
  render(<Buttons.CustomButton onPress={onPress} />);
  pressAt(0);
  pressAt(1);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a disabled button passes on none', () => {
  const onPress = jest.fn();
  render(<Buttons.DefaultButton title="Pay" onPress={onPress} disabled />);
  pressAt(0);
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByRole('button')).toBeDisabled();
});

test('a custom style changes the colours but not the box; only a border width of 0 is taken as it is', () => {
  render(
    <Buttons.DefaultButton
      title="Pay"
      onPress={jest.fn()}
      height={0}
      borderWidth={0}
      m={10}
      mt={4}
      customStyle={{ backgroundColor: 'teal', borderRadius: 99, height: 10, margin: 50 }}
    />,
  );
  // The box style is applied last, so its height, corners and side margins beat the custom ones. A
  // height of 0 falls back to the default through `||`, while the border width uses `??` and keeps
  // its 0.
  const style = StyleSheet.flatten(screen.getByRole('button').props.style);
  expect(style).toMatchObject({ backgroundColor: 'teal', borderWidth: 0, marginTop: 4, marginLeft: 10 });
  expect(style.minHeight).toBeGreaterThan(44);
  expect(style.height).toBe('auto');
  expect(style.borderRadius).toBeLessThan(20);
});
