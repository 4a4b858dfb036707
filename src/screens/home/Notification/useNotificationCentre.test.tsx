import { act } from '@testing-library/react-native';
import { notificationService } from '@/services/notificationService';
import type { NotificationItem } from '@/services/types/home';
import { store } from '@/store';
import { loadingFor, modalError } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useNotificationCentre } from './useNotificationCentre';

jest.mock('@/services/notificationService', () => ({
  notificationService: {
    GET_MY_NOTIFICATIONS: jest.fn(),
    GET_COUNT_MY_NOTIFICATIONS: jest.fn(),
    UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID: jest.fn(),
  },
}));
const list = notificationService.GET_MY_NOTIFICATIONS as jest.Mock;
const count = notificationService.GET_COUNT_MY_NOTIFICATIONS as jest.Mock;
const markRead = notificationService.UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID as jest.Mock;

const FAILURE = { success: false };
const page = (ids: number[], current_page = 1, last_page = 1) => ({
  success: true,
  data: ids.map((id): NotificationItem => ({ id, notification_type: 'queue' })),
  page: { current_page, last_page, per_page: 10, to: 0, total: 0 },
});
const lists = () => list.mock.calls.map(([query]) => query);

const open = async () => {
  const { result } = renderScreenHook(useNotificationCentre);
  await act(async () => {});
  return result;
};
type Centre = Awaited<ReturnType<typeof open>>;

const ids = (centre: Centre) => centre.current.items?.map(({ id }) => id);
const dots = ({ current }: Centre) => current.categories.filter(({ hasSeen }) => hasSeen).map(({ type }) => type);
const choose = (centre: Centre, wanted: string) =>
  act(async () => centre.current.handleClickMenu(centre.current.categories.find(({ type }) => type === wanted)!));

beforeEach(() => {
  [list, count, markRead].forEach((one) => one.mockReset());
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  list.mockResolvedValue(page([1]));
  count.mockResolvedValue({ success: true, data: {} });
  markRead.mockResolvedValue({ success: true });
});

test.each([
  [{ health: 2, finance: 0, queue: 0, other: 1 }, ['all', 'health', 'other']],
  [{ health: 0, finance: 0 }, []],
])('unread %j', async (data, marked) => {
  count.mockResolvedValue({ success: true, data });
  const centre = await open();
  expect(dots(centre)).toEqual(marked);
});

test('a category filters the list, and a late answer for another one changes nothing', async () => {
  const centre = await open();
  let answerLate = (_: unknown) => {};
  list.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValueOnce(page([7]));
  await choose(centre, 'finance');
  await choose(centre, 'queue');
  await act(async () => answerLate(page([5])));
  expect(ids(centre)).toEqual([7]);
  expect(lists().slice(-2)).toEqual([
    { per_page: 10, offset: 0, type: 'finance' },
    { per_page: 10, offset: 0, type: 'queue' },
  ]);

  await choose(centre, 'all');
  expect(lists().at(-1)).toEqual({ per_page: 10, offset: 0 });

  list.mockResolvedValue(FAILURE);
  await choose(centre, 'health');
  expect(centre.current).toMatchObject({ items: undefined, hasFailed: true });
});

test('the end of the list brings the next page once, until there is none', async () => {
  list.mockResolvedValue(page([1, 2], 1, 2));
  const centre = await open();
  list.mockClear().mockResolvedValue(page([2, 3], 2, 2));
  await act(async () => {
    void centre.current.loadMore();
    void centre.current.loadMore();
  });
  await act(async () => centre.current.loadMore());
  expect(lists()).toEqual([{ per_page: 10, offset: 11 }]);
  expect(ids(centre)).toEqual([1, 2, 3]);
});

test('no page is asked for before the first, nor put on a list that has begun anew', async () => {
  list.mockResolvedValue(page([1], 1, 3));
  const centre = await open();
  list.mockClear().mockReturnValue(new Promise(() => {}));
  await choose(centre, 'queue');
  await act(async () => void centre.current.loadMore());
  expect(lists()).toEqual([{ per_page: 10, offset: 0, type: 'queue' }]);

  list.mockResolvedValue(page([1], 1, 3));
  await choose(centre, 'all');
  list.mockResolvedValue(page([2], 2, 3));
  await act(async () => centre.current.loadMore());
  const answers: ((reply: unknown) => void)[] = [];
  list.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await act(async () => {
    void centre.current.reload();
    void centre.current.loadMore();
  });
  await act(async () => answers[0](page([1], 1, 3)));
  await act(async () => answers[1](page([3], 3, 3)));
  expect(ids(centre)).toEqual([1]);
});

test('a press opens what the notification is about at once, and marks it as read', async () => {
  count.mockResolvedValue({ success: true, data: { queue: 1 } });
  const centre = await open();
  const counted = jest.fn();
  Event.on('GET_COUNT_NOTIFICATION', counted);
  let answer = (_: unknown) => {};
  markRead.mockReturnValue(new Promise((resolve) => (answer = resolve)));

  const item = { ...centre.current.items![0], click_action: 'OPEN_INVOICE', click_id: 70001 };
  act(() => centre.current.handleCardPress(item));
  expect(moves).toContainEqual(['push', 'PaymentDetails', { invoice_id: '70001' }]);
  counted.mockClear();

  count.mockResolvedValue({ success: true, data: { queue: 0 } });
  list.mockResolvedValue({ ...page([1]), data: [{ ...item, acknowledged_at: '2025-03-04T08:00:00Z' }] });
  await act(async () => answer({ success: true }));
  expect(markRead).toHaveBeenCalledWith(1);
  expect(counted).toHaveBeenCalledTimes(1);
  expect(centre.current.items![0].acknowledged_at).toBeTruthy();
  expect(dots(centre)).toEqual([]);
  Event.off('GET_COUNT_NOTIFICATION', counted);
});

test('a message that comes while the list is open stands in it', async () => {
  const centre = await open();
  list.mockResolvedValue(page([2, 1]));
  count.mockResolvedValue({ success: true, data: { queue: 1 } });
  await act(async () => Event.emit('HOSPITAL_NEWS'));
  expect([ids(centre), dots(centre)]).toEqual([
    [2, 1],
    ['all', 'queue'],
  ]);
});

test('marking all as read brings the list anew, and a failure is told', async () => {
  const centre = await open();
  let answer = (_: unknown) => {};
  list.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => void centre.current.readAll());
  expect(count).toHaveBeenCalledWith({ mark_as_read: 'all' });
  // Until then they look unread.
  expect(loadingFor(store.getState())).not.toEqual([]);
  await act(async () => answer(page([9])));
  expect(loadingFor(store.getState())).toEqual([]);
  expect(ids(centre)).toEqual([9]);
  expect(modalError(store.getState()).isOpen).toBe(false);

  count.mockResolvedValue(FAILURE);
  await act(async () => void (await centre.current.readAll()));
  expect(modalError(store.getState()).isOpen).toBe(true);
});
