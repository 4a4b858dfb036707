import { act } from '@testing-library/react-native';
import { codeScanner, type Scanned } from '@/platform/codeScanner';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { useScanQrCode } from './useScanQrCode';

jest.mock('@/platform/codeScanner', () => ({ codeScanner: { isAvailable: true, fromGallery: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: async () => 'granted' } }));

const open = async () => {
  store.dispatch(resetAllModal());
  const { result } = renderScreenHook(useScanQrCode);
  await act(async () => {});
  return result.current;
};
const opened = () => moves.map(([, route, { codeInvite }]) => [route, codeInvite]);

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
