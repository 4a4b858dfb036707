import { act } from '@testing-library/react-native';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { setIsForceAppointment } from '@/store/appointmentNews';
import { moves, renderScreenHook } from '@/testing/screen';
import { dayjs } from '@/utils/date';
import { useHistoryAppointment } from './useHistoryAppointment';

test('a family member’s appointments are asked for, and open, as those of the member', async () => {
  const ask = jest.spyOn(appointmentService, 'GET_PATIENT_APPOINTMENTS').mockResolvedValue({ success: true, data: [] });
  const member = { patient_id: 32, member_id: 501, detailsMember: { id: 501, patient: { id: 32 } } };
  const { result } = renderScreenHook(useHistoryAppointment, { isMemberAppointment: true, ...member });
  await act(async () => undefined);
  await act(async () => void store.dispatch(setIsForceAppointment(true)));
  expect(ask.mock.calls).toEqual(Array(2).fill([32, { force: true, member_id: 501 }]));

  act(() => result.current.open({ appointment_id: 1 }, true));
  expect(moves).toEqual([
    [
      'navigate',
      'YourAppointment',
      { isHistoryAppointment: true, appointment_id: 1, isMemberAppointment: true, ...member },
    ],
  ]);
});

test('a second change while the lists load is not lost, and an old answer does not undo the new one', async () => {
  const answers: ((reply: ApiResult<Appointment[]>) => void)[] = [];
  const ask = jest
    .spyOn(appointmentService, 'GET_MY_APPOINTMENTS')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const change = () => act(async () => void store.dispatch(setIsForceAppointment(true)));
  const answer = (load: number, key: string) =>
    act(async () =>
      answers[load]({
        success: true,
        data: [{ appointment_id: 1, appointment_at: dayjs().add(1, 'day').toISOString(), status: { key } }],
      }),
    );

  const { result } = renderScreenHook(useHistoryAppointment);
  await change();
  await change();
  expect(ask.mock.calls).toEqual([[undefined], [{ force: true }], [{ force: true }]]);

  await answer(2, 'CANCELLED');
  await answer(0, 'APPROVED');
  await answer(1, 'CONFIRMED');
  expect(result.current).toMatchObject({ loading: false, upcoming: [], past: [{ appointment_id: 1 }] });
});

test('a list that stays open over midnight sorts anew', async () => {
  jest.useFakeTimers({ now: Date.parse('2025-03-04T23:59+07:00') });
  const data = [{ appointment_id: 1, appointment_at: '2025-03-04T09:00+07:00', status: { key: 'APPROVED' } }];
  jest.spyOn(appointmentService, 'GET_MY_APPOINTMENTS').mockResolvedValue({ success: true, data });
  const { result } = renderScreenHook(useHistoryAppointment);
  await act(async () => undefined);
  expect(result.current.upcoming).toHaveLength(1);
  await act(async () => jest.advanceTimersByTime(120_000));
  expect(result.current).toMatchObject({ upcoming: [], past: data });
  jest.useRealTimers();
});
