import { act } from '@testing-library/react-native';
import { MyHealthService } from '@/services/MyHealthService';
import { moves, renderScreenHook } from '@/testing/screen';
import { useReportsEntry } from './useReportsEntry';

const reports = jest.spyOn(MyHealthService, 'CHECK_UP_REPORT');
const row = { key: 'sv1', group: 'sv' as const, patient: { hn: '1', checkup_reports: { a: { name: '2024' } } } };

const enter = async (isOwn = true) => {
  const { result } = renderScreenHook(() => useReportsEntry([], isOwn));
  await act(async () => undefined);
  return result;
};

beforeEach(() => jest.clearAllMocks());

test('reports that came late or failed at first can be opened; none of them belong beside a member', async () => {
  reports.mockResolvedValue({ success: true, data: [row] });
  const late = await enter();
  await act(async () => late.current?.());
  expect(moves).toEqual([['navigate', 'AnnualHealthExamReport', { listReport: [row] }]]);

  reports.mockResolvedValueOnce({ success: false });
  const failed = await enter();
  await act(async () => failed.current?.());
  expect(moves).toHaveLength(1);

  reports.mockClear();
  expect((await enter(false)).current).toBeUndefined();
  expect(reports).not.toHaveBeenCalled();

  reports.mockResolvedValue({ success: true, data: [] });
  expect((await enter()).current).toBeUndefined();
});
