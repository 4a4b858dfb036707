import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { codeScanner, type Scanned } from '@/platform/codeScanner';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { useScanQrCode } from './useScanQrCode';

const mockNavigate = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/platform/codeScanner', () => ({ codeScanner: { isAvailable: true, fromGallery: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: async () => 'granted' } }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const open = async () => {
  mockNavigate.mockClear();
  store.dispatch(resetAllModal());
  const { result } = renderHook(useScanQrCode, { wrapper });
  await act(async () => {});
  return result.current;
};
const opened = () => mockNavigate.mock.calls.map(([route, { codeInvite }]) => [route, codeInvite]);

test('the camera sees a code many times, and it counts once', async () => {
  const { getScanQrCode } = await open();
  for (const seen of ['  ', ' AB12CD34 ', 'AB12CD34', 'https://example.com']) act(() => getScanQrCode(seen));
  expect(opened()).toEqual([['AddRelation', 'AB12CD34']]);
});

test.each<[Scanned, unknown[], boolean]>([
  [{ outcome: 'done', codes: ['ab12cd34'] }, [['AddRelation', 'ab12cd34']], false],
  [{ outcome: 'done', codes: ['https://example.com'] }, [['ScanError', undefined]], false],
  [{ outcome: 'done', codes: [] }, [['ScanError', undefined]], false],
  [{ outcome: 'cancelled' }, [], false],
  [{ outcome: 'unavailable' }, [], true],
])('a picture: %j', async (scanned, routes, isTold) => {
  jest.mocked(codeScanner.fromGallery).mockResolvedValue(scanned);
  const { handleUploadQrCode } = await open();
  await act(handleUploadQrCode);
  expect(opened()).toEqual(routes);
  expect(modalError(store.getState()).isOpen).toBe(isTold);
});
