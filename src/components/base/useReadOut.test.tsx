import { NavigationRouteContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { front } from '@/utils/front';
import { useReadOut } from './useReadOut';

const Line = () => {
  useReadOut('Offline');
  return null;
};

test('a screen beneath another says nothing until it is in front', () => {
  jest.useFakeTimers();
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  let open = 'Call';
  front.follow(() => ({
    routes: [
      { key: 'Room', name: 'Room' },
      { key: open, name: open },
    ],
  }));
  render(
    <NavigationRouteContext value={{ key: 'Room', name: 'Room' }}>
      <Line />
    </NavigationRouteContext>,
  );
  act(() => jest.runAllTimers());
  expect(said).not.toHaveBeenCalled();
  open = 'Room';
  act(() => {
    front.changed();
  });
  act(() => jest.runAllTimers());
  expect(said).toHaveBeenCalledTimes(1);
  front.follow(() => undefined);
});
