import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/screen';
import { CardWithDashLine } from './CardWithDashLine';

test.each([
  ['2025-03-04T08:00:00Z', '4', '15:00'],
  ['2025-03-04T17:05:00Z', '5', '00:05'],
])('a visit at %s stands under the %sth at %s', (appointment_at, day, time) => {
  renderScreen(<CardWithDashLine record={{ appointment_at }} onPress={jest.fn()} />);
  screen.getByText(day);
  screen.getByText(time);
});
