/*
 * Runs the hook on fake timers against a clinic service that answers when the test says so. Each
 * request leaves its resolver in `answers`, so the arrival of a reply and the passing of time can
 * be moved separately. That is what lets the tests tell waiting for data from waiting out the
 * minimum display time.
 */
import { act } from '@testing-library/react-native';
import { clinicService } from '@/services/clinicService';
import type { Clinic } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { renderScreenHook } from '@/testing/screen';
import { useSymptomClinics } from './useSymptomClinics';

let answers: ((reply: ApiResult<Clinic[]>) => void)[];
/**
 * Takes the newest pending request off the list; with none pending nothing happens. `answer(1, 2)`
 * replies with two clinics, which have nothing but ids.
 */
const answer = (...ids: number[]) =>
  act(async () => answers.pop()?.({ success: true, data: ids.map((id) => ({ id })) }));
const pass = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));
const open = () => renderScreenHook(useSymptomClinics, { symptoms: { id: 4 } }).result;

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
  jest
    .spyOn(clinicService, 'GET_CLINICS_LIST_BY_SYMPTOM_ID')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
});
afterEach(() => jest.useRealTimers());

test('a slow answer is waited for: nobody is told that there is no clinic', async () => {
  const found = open();
  // Far beyond the 1500 ms minimum, so the missing answer alone keeps `isWaiting` true.
  await pass(5000);
  expect(found.current).toMatchObject({ isWaiting: true, mode: undefined });
  await answer(1);
  expect(found.current).toMatchObject({ isWaiting: false, mode: 'single' });
});

test('a fast answer leaves time to read; a search that finds one clinic keeps the grid', async () => {
  const found = open();
  await answer(1, 2);
  expect(found.current).toMatchObject({ isWaiting: true, mode: 'multiple' });
  await pass(1500);
  expect(found.current.isWaiting).toBe(false);

  await act(async () => found.current.search.field.onChangeText('heart'));
  // Typed text has to rest before it becomes a request, so time passes before the reply.
  await pass(1500);
  await answer(2);
  // One clinic would mean 'single' in a first answer, but `mode` is set once and stays.
  expect(found.current).toMatchObject({ mode: 'multiple', isWaiting: false, clinics: { items: [{ id: 2 }] } });
});

test('a refused search says so at once, and can be repeated', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const found = open();
  await act(async () => answers.pop()?.({ success: false, status: 500 }));
  expect(found.current).toMatchObject({ isWaiting: false, hasFailed: true });
  await act(async () => void found.current.clinics.reload());
  expect(found.current.isWaiting).toBe(true);
});
