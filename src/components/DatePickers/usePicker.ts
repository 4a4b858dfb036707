import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { useText } from '@/lang';
import { dayjs } from '@/utils/date';
import { type Choice, choicesOf, type Step } from './dateParts';

const NEXT: Record<Step, Step> = { years: 'year', year: 'month', month: 'day', day: 'day' };

/** The day under choice, from opening to confirming. */
export const usePicker = (kept: Dayjs | null, isSelectFuture?: boolean) => {
  const { language } = useText();
  const [latest] = useState(() => (isSelectFuture ? dayjs() : undefined));
  const [chosen, setChosen] = useState(() => (kept && !(latest && kept.isAfter(latest)) ? kept : dayjs()));
  // Without a day to start from, a day that must lie in the past is most often a birth date.
  const [step, setStep] = useState<Step>(latest && !kept ? 'years' : 'day');

  const [isChosen, setChosenDay] = useState(!!kept);

  return {
    language,
    chosen,
    latest,
    step,
    choices: step === 'day' ? [] : choicesOf[step]({ chosen, latest, language }),
    /** Today, or a day that only a year and a month have led to, was nobody's choice. */
    isChosen,
    choose: ({ day }: Pick<Choice, 'day'>) => {
      setChosen(day);
      if (step === 'day') setChosenDay(true);
      setStep(NEXT[step]);
    },
    goTo: setStep,
  };
};
