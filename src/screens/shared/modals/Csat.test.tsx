import { act, fireEvent, screen } from '@testing-library/react-native';
import { loadSheets, SheetHost } from '@/components/modals/BottomSheet';
import { csatService } from '@/services/csatService';
import type { Survey } from '@/services/types/core';
import { renderScreen } from '@/testing/screen';
import { Csat } from './Csat';
import { resumeStep } from './useCsat';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/components/modals/sheetStandIn'));

const success = <Data,>(data: Data) => ({ success: true as const, data });
const save = jest.spyOn(csatService, 'POST_SAVE_SURVEY');

const press = (text: string) => fireEvent.press(screen.getByText(text));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** The orders that the questions claim are not the ones that they come in. */
const questions = ['closed_ended', 'closed_ended', 'closed_ended', 'open', 'open'].map((type, position) => ({
  uuid: `q${position}`,
  type,
  order: 9 - position,
  question_th: `ข้อ ${position}`,
}));

const start = async (answers: Survey['answers'], onClose = jest.fn()) => {
  renderScreen(
    <>
      <Csat isOpen onClose={onClose} userSurvey={{ uuid: 's1', answers }} />
      <SheetHost />
    </>,
  );
  await wait(0);
  return onClose;
};

beforeAll(loadSheets);

beforeEach(() => {
  jest.useFakeTimers();
  save.mockReset().mockResolvedValue(success(undefined));
  jest.spyOn(csatService, 'GET_SURVEY_QUESTIONS_LIST').mockResolvedValue(success(questions));
  jest
    .spyOn(csatService, 'GET_SURVEY_FEATURES_LIST')
    .mockResolvedValue(success(['pay', 'book'].map((key) => ({ key, name_th: key }))));
});

test.each<[string, Survey['answers'], string]>([
  ['nothing', undefined, 'stepStart'],
  ['a yes', [{ is_answer: true }], 'stepAssesment2'],
  ['a no', [{ is_answer: false }], 'stepAssesment1'],
  ['picked features', [{ is_answer: true }, {}], 'step2'],
  ['the second question', [{ is_answer: true }, {}, { is_answer: false }], 'step3'],
])('goes on after %s', (_, answers, step) => {
  expect(resumeStep({ answers })).toBe(step);
});

test('a no leads to the features, sent in the order they were picked in', async () => {
  await start([]);
  press('ยินยอม');
  screen.getByText('ข้อ 0');
  press('ไม่');
  await wait(999);
  expect(screen.queryByText('ข้อ 4')).toBeNull();
  await wait(1);
  screen.getByText('ข้อ 4');

  press('pay');
  press('book');
  press('pay');
  press('pay');
  press('ถัดไป');
  await wait(1000);
  screen.getByText('ข้อ 1');
  expect(save.mock.calls.flat()).toEqual([
    { survey_uuid: 's1', question_uuid: 'q0', is_answer: false },
    { survey_uuid: 's1', question_uuid: 'q4', answers: { features: ['book', 'pay'] } },
  ]);
});

test.each<[string, () => unknown]>([
  ['the answer is refused', () => save.mockResolvedValue({ success: false })],
  ['the request breaks', () => save.mockRejectedValue(new Error('no network'))],
])('ends when %s', async (_, fail) => {
  fail();
  const onClose = await start([{ is_answer: true }, {}]);
  press('ไม่');
  await wait(0);
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.getByText('ข้อ 1');
});
