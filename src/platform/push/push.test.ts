import { getInitialNotification } from '@react-native-firebase/messaging';
import { push } from './index.native';

jest.mock('@react-native-firebase/messaging', () => ({ getMessaging: jest.fn(), getInitialNotification: jest.fn() }));

it('tells of a pressed message once, though the phone keeps it', async () => {
  const pressed = jest.mocked(getInitialNotification) as jest.Mock;
  const tell = async (messageId: string) => {
    pressed.mockResolvedValue({ messageId, data: { source_id: '7' } });
    return (await push.initialMessage())?.messageId;
  };
  expect([await tell('a'), await tell('a'), await tell('b'), await tell('a')]).toEqual([
    'a',
    undefined,
    'b',
    undefined,
  ]);
});
