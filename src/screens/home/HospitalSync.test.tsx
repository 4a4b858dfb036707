import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { resetUser, setUser, userState } from '@/store/user';
import { useHospitalSync } from './useHospitalSync';

const mockNavigation = { reset: jest.fn() };
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => mockNavigation }));

test.each([
  ['somsri', { cid: '1100500123515' }, true],
  ['somsri', { cid: '', passport: 'GB1234567' }, true],
  ['somsri', {}, false],
  [null, { cid: '1100500123515' }, false],
])('remembered as %s with %j, the next step is the hospital: %s', async (userId, profile, isSyncHospital) => {
  await storage.clear();
  if (userId) await storage.setItem('user_uuid', userId);
  store.dispatch(resetUser());
  store.dispatch(setUser({ profile }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useHospitalSync, { wrapper });
  await act(() => result.current.handleConnect());
  expect(userState(store.getState())).toMatchObject({ isSyncHospital, isSyncID: !isSyncHospital });
  expect(mockNavigation.reset).toHaveBeenCalledWith('StarterStack');
});
