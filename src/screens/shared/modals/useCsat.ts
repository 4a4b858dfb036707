import { useEffect, useRef, useState } from 'react';
import { usePlacedSheet } from '@/components/modals/usePlacedSheet';
import { csatService } from '@/services/csatService';
import type { Survey } from '@/services/types/core';
import type { CsatAnswer, CsatFeature, CsatQuestion } from '@/services/types/survey';

export interface CsatProps {
  isOpen: boolean;
  /** Told when the survey has ended, whichever way. */
  onClose: () => void;
  userSurvey?: Survey | null;
}

export type CsatStep = 'stepStart' | 'step1' | 'stepAssesment1' | 'stepAssesment2' | 'step2' | 'step3' | 'stepEnd';

/** The server sends its questions in this order; what they say of themselves does not count. */
export const POSITION: Partial<Record<CsatStep, number>> = {
  step1: 0,
  step2: 1,
  step3: 2,
  stepAssesment2: 3,
  stepAssesment1: 4,
};

const NEXT_MS = 1000;

/** The step that follows the answers given so far. Only picked features count as neither yes nor no. */
export const resumeStep = ({ answers }: Partial<Survey> = {}): CsatStep => {
  const last = answers?.[answers.length - 1];
  if (!answers?.length) return 'stepStart';
  if (answers.length === 1) return last?.is_answer === true ? 'stepAssesment2' : 'stepAssesment1';
  return typeof last?.is_answer === 'boolean' ? 'step3' : 'step2';
};

export const useCsat = ({ isOpen, onClose, userSurvey }: CsatProps) => {
  const [isReady, setReady] = useState(false);
  const [step, setStep] = useState<CsatStep>();
  const [features, setFeatures] = useState<CsatFeature[]>([]);
  const [questions, setQuestions] = useState<CsatQuestion[]>([]);
  const [picked, setPicked] = useState<string[]>([]);
  const [isBusy, setBusy] = useState(false);
  const { sheetRef } = usePlacedSheet(isOpen && isReady);
  const latest = useRef({ onClose, userSurvey });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = { onClose, userSurvey };
  });

  useEffect(() => {
    if (!isOpen) {
      latest.current.onClose();
      return undefined;
    }
    let wanted = true;
    const load = async () => {
      const [featureList, questionList] = await Promise.allSettled([
        csatService.GET_SURVEY_FEATURES_LIST(),
        csatService.GET_SURVEY_QUESTIONS_LIST(),
      ]);
      if (!wanted) return;
      if (featureList.status === 'fulfilled' && featureList.value.success) setFeatures(featureList.value.data ?? []);
      if (questionList.status === 'fulfilled' && questionList.value.success)
        setQuestions(questionList.value.data ?? []);
      setStep(resumeStep(latest.current.userSurvey ?? undefined));
      setReady(true);
    };
    void load();
    return () => {
      wanted = false;
      clearTimeout(timer.current);
      setBusy(false);
      setReady(false);
      setPicked([]);
    };
  }, [isOpen]);

  const end = () => {
    setBusy(false);
    onClose();
  };

  /** Saves the answer to the step's question: yes, no, or with null the picked features. */
  const answer = async (is_answer: boolean | null, next: CsatStep) => {
    setBusy(true);
    const question = step && questions[POSITION[step] ?? -1];
    if (!question) return end();
    const body: CsatAnswer = {
      survey_uuid: userSurvey?.uuid,
      question_uuid: question.uuid,
      ...(question.type === 'closed_ended' ? { is_answer } : { answers: { features: picked } }),
    };
    const reply = await csatService.POST_SAVE_SURVEY(body).catch(() => undefined);
    if (!reply?.success) return end();
    timer.current = setTimeout(() => {
      setBusy(false);
      setStep(next);
    }, NEXT_MS);
  };

  const putOff = async () => {
    setBusy(true);
    await csatService.DELETE_CANCEL_SURVEY({ survey_uuid: userSurvey?.uuid }).catch(() => undefined);
    end();
  };

  const pick = (key: string) =>
    setPicked((keys) => (keys.includes(key) ? keys.filter((one) => one !== key) : [...keys, key]));

  return {
    sheetRef,
    step,
    features,
    picked,
    isBusy,
    question: questions[POSITION[step ?? 'stepStart'] ?? -1] as CsatQuestion | undefined,
    accept: () => setStep('step1'),
    answer,
    putOff,
    pick,
  };
};
