import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { useLoad } from './useLoad';
import { useOnReturn } from './useOnReturn';

jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('the list is fresh when the app comes back to the front, and a failure then takes nothing away', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const ask = jest.fn(async (): Promise<ApiResult<string[]>> => ({ success: false }));
  const { result } = renderHook(
    () => {
      const list = useLoad(ask, []);
      useOnReturn(list.reload, list.refresh);
      return list;
    },
    { wrapper },
  );
  const comeBack = () => act(async () => listen.mock.lastCall![1]('active'));
  await comeBack();
  expect(result.current.hasFailed).toBe(true);

  ask.mockResolvedValueOnce({ success: true, data: ['agreed'] });
  await comeBack();
  expect(result.current).toMatchObject({ data: ['agreed'], hasFailed: false });
  await comeBack();
  expect(result.current).toMatchObject({ data: ['agreed'], hasFailed: false });
});
