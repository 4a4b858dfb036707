import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { setIsVitaroConfig } from '@/store/user';
import { renderScreen } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { ToggleSwitch } from '.';

test.each(['Default', 'Circle'] as const)('%s reports a flip and stands where it is told', (name) => {
  const flip = jest.fn();
  const Toggle = ToggleSwitch[name];
  const { rerender } = render(<Toggle isToggle setIsToggle={flip} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(flip).toHaveBeenCalledWith(false);
  expect(screen.getByRole('switch')).toBeChecked();
  rerender(<Toggle isToggle={false} setIsToggle={flip} />);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('the mode switch tells its position at once and after each flip, and follows nobody else', () => {
  const told = jest.fn();
  Event.on('MODE_QAR', told);
  store.dispatch(setIsVitaroConfig(true));
  renderScreen(<ToggleSwitch.QAR />);
  expect(told.mock.calls).toEqual([[false]]);
  fireEvent.press(screen.getByRole('switch'));
  expect(told.mock.calls).toEqual([[false], [true]]);
  act(() => void store.dispatch(setIsVitaroConfig(true)));
  expect(screen.getByRole('switch')).toBeChecked();
});
