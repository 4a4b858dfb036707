import { act } from '@testing-library/react-native';
import { moves, renderScreenHook } from '@/testing/screen';
import { bodyOf } from './questions';
import { useHealthAssessmentQuestion } from './useHealthAssessmentQuestion';

const question = (id: number) => ({ id, answers: [{ id: id * 10 }, { id: id * 10 + 1 }] });
const assessment = { id: 3, questions_count: 10, questions: [question(1), question(2)] };

test('the latest choice of every page goes out, however the person turned the pages', () => {
  const { result: screen } = renderScreenHook(useHealthAssessmentQuestion, { assessment });
  const answer = (id: number) => act(() => screen.current.toggleCheck(id));
  const next = () => act(() => screen.current.handleButtonNext());
  const before = () => act(() => screen.current.handleButtonBefore());

  expect(screen.current).toMatchObject({ question: { no: 1 }, canGoOn: false });
  answer(10);
  answer(11);
  expect(screen.current.question?.answers.map(({ check }) => check)).toEqual([false, true]);
  next();
  expect(screen.current).toMatchObject({ question: { no: 2 }, canGoOn: false });
  answer(20);
  before();
  answer(10);
  next();
  expect(screen.current.canGoOn).toBe(true);
  next();

  const [way, route, { assessment: answered }] = moves[0];
  expect([way, route]).toEqual(['replace', 'ResultsHealthAssessment']);
  expect(bodyOf(answered)).toEqual({ assessment_id: 3, answers: [{ id: 10 }, { id: 20 }] });
});
