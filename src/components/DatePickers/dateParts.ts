import type { Dayjs } from 'dayjs';
import { LANGUAGE, type Language } from '@/constants/languages';
import { dayjs, formatDate } from '@/utils/date';

/** A day is found in four presses, however long ago it was: ten years, year, month, day. */
export type Step = 'years' | 'year' | 'month' | 'day';

export interface Choice {
  label: string;
  /** The day that stands chosen once this has been pressed. */
  day: Dayjs;
  selected: boolean;
  disabled: boolean;
}

const OLDEST = 120;
const FURTHEST = 20;
const BUDDHIST_ERA = 543;

const era = (language: Language) => (language === LANGUAGE.TH ? BUDDHIST_ERA : 0);

const decadeOf = (year: number, language: Language) => {
  const shown = year + era(language);
  return shown - (shown % 10) - era(language);
};

interface Given {
  chosen: Dayjs;
  latest?: Dayjs;
  language: Language;
}

const notAfter = (day: Dayjs, latest?: Dayjs) => (latest && day.isAfter(latest, 'day') ? latest : day);

const inYear = ({ chosen, latest }: Given, year: number) => notAfter(chosen.year(year), latest);

const decades = (given: Given): Choice[] => {
  const { chosen, latest, language } = given;
  const thisYear = dayjs().year();
  const last = latest ? latest.year() : thisYear + FURTHEST;
  const choices: Choice[] = [];
  for (let year = decadeOf(thisYear - OLDEST, language); year <= last; year += 10) {
    const shown = year + era(language);
    choices.push({
      label: `${shown}–${shown + 9}`,
      day: inYear(given, year + (chosen.year() - decadeOf(chosen.year(), language))),
      selected: decadeOf(chosen.year(), language) === year,
      disabled: false,
    });
  }
  return choices;
};

const years = (given: Given): Choice[] => {
  const first = decadeOf(given.chosen.year(), given.language);
  return Array.from({ length: 10 }, (_, i) => first + i).map((year) => ({
    label: String(year + era(given.language)),
    day: inYear(given, year),
    selected: given.chosen.year() === year,
    disabled: !!given.latest && year > given.latest.year(),
  }));
};

const months = ({ chosen, latest, language }: Given): Choice[] =>
  Array.from({ length: 12 }, (_, month) => ({
    label: formatDate(chosen.date(1).month(month), 'MMMM', language),
    day: notAfter(chosen.month(month), latest),
    selected: chosen.month() === month,
    disabled: !!latest && chosen.date(1).month(month).isAfter(latest, 'month'),
  }));

export const choicesOf = { years: decades, year: years, month: months };
