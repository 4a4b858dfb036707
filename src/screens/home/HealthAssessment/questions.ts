import type { Assessment, AssessmentAnswer, AssessmentBody, AssessmentQuestion } from '@/services/types/assessment';

export interface CheckedQuestion extends AssessmentQuestion {
  /** Its place, from 1. */
  no: number;
  answers: (AssessmentAnswer & { check: boolean })[];
}

/** An assessment with what the person has chosen. */
export type CheckedAssessment = Omit<Assessment, 'questions'> & { questions: CheckedQuestion[] };

export const newMapQuestions = (questions: Assessment['questions']): CheckedQuestion[] =>
  (questions ?? []).map((question, index) => ({
    ...question,
    no: index + 1,
    answers: (question.answers ?? []).map((answer) => ({ ...answer, check: false })),
  }));

/** One answer a question: another one takes its place. */
export const withAnswer = (question: CheckedQuestion, answerId: AssessmentAnswer['id']): CheckedQuestion => ({
  ...question,
  answers: question.answers.map((answer) => ({ ...answer, check: answer.id === answerId })),
});

export const isAnswered = ({ answers }: CheckedQuestion): boolean => answers.some(({ check }) => check);

export const bodyOf = ({ id, questions }: CheckedAssessment): AssessmentBody => ({
  assessment_id: id,
  answers: questions.flatMap(({ answers }) =>
    answers.filter(({ check }) => check).map((answer) => ({ id: answer.id })),
  ),
});
