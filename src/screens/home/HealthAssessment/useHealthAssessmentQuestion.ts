import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import type { AssessmentAnswer } from '@/services/types/assessment';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type CheckedQuestion, isAnswered, newMapQuestions, withAnswer } from './questions';

/** One question a page. What the person has chosen stays, whichever way he or she turns the pages. */
export const useHealthAssessmentQuestion = () => {
  const { assessment } = useParams<'HealthAssessmentQuestion'>();
  const { replace } = useAppNavigation();
  const [questions, setQuestions] = useState(() => newMapQuestions(assessment?.questions));
  const [page, setPage] = useState(1);
  const question: CheckedQuestion | undefined = questions[page - 1];

  const saveAnswers = (answered: CheckedQuestion) =>
    setQuestions((before) => before.map((one) => (one.no === answered.no ? answered : one)));

  return {
    question,
    canGoOn: !!question && isAnswered(question),
    toggleCheck: (answerId: AssessmentAnswer['id']) => saveAnswers(withAnswer(question, answerId)),
    handleButtonBefore: () => setPage(page - 1),
    handleButtonNext: () => {
      // The count that comes with an assessment may differ from the questions that are really there.
      if (page < questions.length) setPage(page + 1);
      else if (assessment) {
        replace(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.RESULT_ASSESSMENT, {
          assessment: { ...assessment, questions },
        });
      }
    },
  };
};
