import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { bannerService } from '@/services/bannerService';
import { store } from '@/store';
import { setModalResult, tellNews } from '@/store/modal';
import { setUser } from '@/store/user';
import { renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { type AnnouncementRecord, useAnnouncement } from './useAnnouncement';

const request = jest.spyOn(bannerService, 'GET_ANNOUNCEMENT_LIST');

const answer = (...begins: (string | null)[]) =>
  request.mockResolvedValue({
    success: true,
    data: begins.map((begin_at, id): AnnouncementRecord => ({ id, begin_at })),
  });

const open = () => act(async () => Event.emit('OPEN_ANNOUNCEMENT'));

let popup: { current: ReturnType<typeof useAnnouncement> };

beforeEach(async () => {
  request.mockReset();
  await storage.clear();
  store.dispatch(setUser({}));
  popup = renderScreenHook(useAnnouncement).result;
});

test('a tick remembers the newest, and taking it back does not bring the old ones again', async () => {
  answer('2024-04-01T00:00:00Z', '2024-06-01T00:00:00.900Z', null, '2024-05-01T00:00:00Z');
  await open();
  expect(request).toHaveBeenLastCalledWith({});
  expect(popup.current.isVisible).toBe(true);

  await act(() => popup.current.toggleSeen());
  await act(() => popup.current.toggleSeen());
  await open();
  expect(request).toHaveBeenLastCalledWith({ lastseen_ts: '1717200000' });
});

test('what has become of a payment is read first', async () => {
  answer('2024-04-01T00:00:00Z');
  act(() => void store.dispatch(tellNews({ title: 'Paid' })));
  await open();
  expect(popup.current.isVisible).toBe(false);
  act(() => void store.dispatch(setModalResult({ isOpen: false })));
  expect(popup.current.isVisible).toBe(true);
});

const look = (...open: string[]) =>
  act(async () => {
    front.follow(() => ({ routes: open.map((key) => ({ key, name: key })) }));
    front.changed();
  });

test('what a message has opened at the start is seen first', async () => {
  answer('2024-04-01T00:00:00Z');
  await look('HomeStack', 'bill');
  await open();
  expect(popup.current.isVisible).toBe(false);
  // The way back from there may have led to other tabs than those of the start.
  await look('HomeStack');
  expect(popup.current.isVisible).toBe(true);
  front.follow(() => undefined);
});

test('an answer that comes over another screen waits until the person is back', async () => {
  let come = (_: unknown) => {};
  request.mockReturnValue(new Promise((resolve) => (come = resolve)) as never);
  await look('HomeStack');
  await open();
  await look('HomeStack', 'bill');
  await act(async () => come({ success: true, data: [{ id: 1 }] }));
  expect(popup.current.isVisible).toBe(false);
  await look('HomeStack');
  expect(popup.current.isVisible).toBe(true);
  front.follow(() => undefined);
});

test.each<[string, () => unknown]>([
  ['there are none', () => answer()],
  ['the server refuses', () => request.mockResolvedValue({ success: false })],
  ['the request breaks', () => request.mockRejectedValue(new Error('no network'))],
  ['a survey is due', () => store.dispatch(setUser({ survey: { uuid: 's1' } }))],
])('it goes when %s', async (_, change) => {
  answer('2024-04-01T00:00:00Z');
  await open();
  act(() => void change());
  await open();
  expect(popup.current.isVisible).toBe(false);
});
