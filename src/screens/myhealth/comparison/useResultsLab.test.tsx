import { act } from '@testing-library/react-native';
import { orientation } from '@/platform/orientation';
import { blur, moves, renderScreenHook } from '@/testing/screen';
import { useResultsLab } from './useResultsLab';

const params = {
  type: 'HEMATOLOGY',
  dataList: [{ checkup_no: '1', labs: { HEMATOLOGY: [{ name_en: 'Glucose', result_value: '5.4' }] } }],
};
jest.mock('@/platform/orientation', () => ({
  orientation: { canTurn: true, lockPortrait: jest.fn(async () => 'done'), lockLandscape: jest.fn(async () => 'done') },
}));

test('a table that lies on its side opens no graph, and stands up before the person leaves it', async () => {
  jest.useFakeTimers();
  const { result, unmount } = renderScreenHook(useResultsLab, params);
  expect(result.current.rows[0].onGraph).toBeDefined();

  await act(async () => result.current.turn?.());
  expect(orientation.lockLandscape).toHaveBeenCalledTimes(1);
  expect(result.current.rows[0].onGraph).toBeUndefined();

  await act(async () => result.current.leave());
  expect(orientation.lockPortrait).toHaveBeenCalledTimes(1);
  expect(moves).toEqual([]);
  jest.runAllTimers();
  expect(moves).toEqual([['goBack']]);

  // Whoever leaves by the phone's own back button finds the app upright too.
  unmount();
  expect(orientation.lockPortrait).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('whatever opens above a table that lies on its side stands upright', async () => {
  const { result } = renderScreenHook(useResultsLab, params);
  await act(async () => result.current.turn?.());
  jest.mocked(orientation.lockPortrait).mockClear();
  await blur();
  expect(orientation.lockPortrait).toHaveBeenCalledTimes(1);
  expect(result.current.isPortrait).toBe(true);
});
