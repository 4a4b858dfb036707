import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { ApiResult } from '@/services/types/core';
import { renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useLoad } from './useLoad';
import { useOnReturn } from './useOnReturn';

test('the list is fresh when the app comes back to the front, and a failure then takes nothing away', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const ask = jest.fn(async (): Promise<ApiResult<string[]>> => ({ success: false }));
  const { result } = renderScreenHook(() => {
    const list = useLoad(ask, []);
    useOnReturn(list.reload, list.refresh);
    return list;
  });
  const comeBack = () => act(async () => listen.mock.lastCall![1]('active'));
  await comeBack();
  expect(result.current.hasFailed).toBe(true);

  ask.mockResolvedValueOnce({ success: true, data: ['agreed'] });
  await comeBack();
  expect(result.current).toMatchObject({ data: ['agreed'], hasFailed: false });
  await comeBack();
  expect(result.current).toMatchObject({ data: ['agreed'], hasFailed: false });

  ask.mockResolvedValueOnce({ success: true, data: ['agreed', 'new'] });
  await act(async () => Event.emit('HOSPITAL_NEWS'));
  expect(result.current.data).toEqual(['agreed', 'new']);
});
