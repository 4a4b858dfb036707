import { act, waitFor } from '@testing-library/react-native';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setIsVitaroConfig, setOmbrixUser, userState } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { usePreOmbrix } from './usePreOmbrix';

const askForLink = jest.spyOn(userService, 'GET_OMBRIX_LOGIN_URL');

test('without a way in the portal stays closed, whoever was there before, until a link comes', async () => {
  store.dispatch(setIsVitaroConfig(true));
  store.dispatch(setCurrentHospital({ patient: { id: 7 } } as never));
  store.dispatch(setOmbrixUser({ uri: 'https://portal.test/earlier' }));
  askForLink.mockResolvedValue({ success: false, data: undefined, status: 500, error: 'down' });
  const { result } = renderScreenHook(usePreOmbrix);
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(moves).toEqual([]);

  askForLink.mockResolvedValue({ success: true, data: { uri: 'https://portal.test/in' } });
  await act(async () => result.current.retry());
  expect(moves).toEqual([['replace', 'Ombrix']]);
  expect(userState(store.getState()).ombrixUser).toEqual({ uri: 'https://portal.test/in' });
});
