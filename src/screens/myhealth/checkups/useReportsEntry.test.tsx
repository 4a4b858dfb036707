import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { MyHealthService } from '@/services/MyHealthService';
import { store } from '@/store';
import { useReportsEntry } from './useReportsEntry';

const mockNavigate = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const reports = jest.spyOn(MyHealthService, 'CHECK_UP_REPORT');
const row = { key: 'sv1', group: 'sv' as const, patient: { hn: '1', checkup_reports: { a: { name: '2024' } } } };

const enter = async (isOwn = true) => {
  const { result } = renderHook(() => useReportsEntry([], isOwn), { wrapper });
  await act(async () => undefined);
  return result;
};

beforeEach(() => jest.clearAllMocks());

test('reports that came late or failed at first can be opened; none of them belong beside a member', async () => {
  reports.mockResolvedValue({ success: true, data: [row] });
  const late = await enter();
  await act(async () => late.current?.());
  expect(mockNavigate).toHaveBeenCalledWith('AnnualHealthExamReport', { listReport: [row] });

  reports.mockResolvedValueOnce({ success: false });
  const failed = await enter();
  await act(async () => failed.current?.());
  expect(mockNavigate).toHaveBeenCalledTimes(2);

  reports.mockClear();
  expect((await enter(false)).current).toBeUndefined();
  expect(reports).not.toHaveBeenCalled();

  reports.mockResolvedValue({ success: true, data: [] });
  expect((await enter()).current).toBeUndefined();
});
