import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { endHospitalLink, linkState } from '@/store/hospitalLink';
import { resetUser, setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { useHospitalSync } from './useHospitalSync';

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
  store.dispatch(endHospitalLink());
  const { result } = renderScreenHook(useHospitalSync);
  await act(() => result.current.handleConnect());
  expect(linkState(store.getState())).toMatchObject({ isSyncHospital, isSyncID: !isSyncHospital });
  expect(moves).toContainEqual(['reset', 'StarterStack']);
});
