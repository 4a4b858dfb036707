import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { useFreshList } from './useFreshList';

jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('the list is fresh when the app comes back to the front, and a failure then takes nothing away', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const ask = jest.fn(async (): Promise<ApiResult<string[]>> => ({ success: false }));
  const { result } = renderHook(() => useFreshList(ask), { wrapper });
  const comeBack = () => act(async () => listen.mock.lastCall![1]('active'));
  await comeBack();
  expect(result.current.hasFailed).toBe(true);

  ask.mockResolvedValueOnce({ success: true, data: ['agreed'] });
  await comeBack();
  expect(result.current).toMatchObject({ items: ['agreed'], hasFailed: undefined });
  await comeBack();
  expect(result.current).toMatchObject({ items: ['agreed'], hasFailed: undefined });
});
