import { screen } from '@testing-library/react-native';
import { store } from '@/store';
import { setUser } from '@/store/user';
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

test('the visit of a friend stands there with the friend’s name', () => {
  store.dispatch(setUser({ patients: [{ id: 1 }], others: [{ id: 2 }] }));
  const visit = { appointment_at: '2025-03-04T08:00:00Z', patient_name_th: 'สมศรี มีสุข' };
  renderScreen(<CardWithDashLine record={{ ...visit, patient_id: 1 }} onPress={jest.fn()} />);
  expect(screen.queryByText(/สมศรี/)).toBeNull();
  renderScreen(<CardWithDashLine record={{ ...visit, patient_id: 2 }} onPress={jest.fn()} />);
  screen.getByText(/สมศรี มีสุข/);
});
