import { resultText, verdictOf } from '@/components/Accordion/labValue';
import { vitalValue } from '@/screens/shared/records/vitalSigns';
import type { Checkup } from '@/services/types/health';
import type { MyHealthParams } from '../params';
import { columnsOf, newestFirst, testOf, toNumber } from './labTable';
import { isMeasuredAlike } from './ranges';

export interface HistoryEntry {
  date?: string | null;
  text: string;
  /** Two for the blood pressure; absent for what is no number. */
  values: (number | undefined)[];
  /** Whether it is within the normal range, where somebody judged it. */
  verdict?: boolean;
  /** What is normal. */
  range?: string | null;
}

type GraphParams = Partial<MyHealthParams['ResultsGraph']>;

const isMeasured = (text: string) => /[^/-]/.test(text);

const vitalHistory = ({ data = [], key = '', unit }: GraphParams): HistoryEntry[] =>
  newestFirst(data as Checkup[], ({ visit_date }) => visit_date).flatMap(({ visit_date, vital }) => {
    const text = vitalValue(vital, key);
    if (!isMeasured(text)) return [];
    return { date: visit_date, text: unit ? `${text}\u00a0${unit}` : text, values: text.split('/').map(toNumber) };
  });

const labHistory = ({ data, key = '', underGraph, keyD }: GraphParams): HistoryEntry[] =>
  columnsOf(data, keyD).flatMap(({ date, groups }) =>
    [...(groups[key] ?? [])]
      // Of one day the last one is the newest.
      .reverse()
      // As in the row of the table, whatever codes the hospitals give the test.
      .filter((value) => testOf(value) === underGraph?.toUpperCase())
      .filter(({ result_value }) => resultText(result_value) !== '-')
      .map((value) => ({
        date: value.result_date || date,
        text: resultText(value.result_value),
        values: [toNumber(value.result_value)],
        verdict: verdictOf(value.result_value, value.pass_result),
        range: value.normal_result_value,
      })),
  );

/** Every result of one vital sign or lab test, the newest first. */
export const historyOf = (params: GraphParams): HistoryEntry[] =>
  params.isVital ? vitalHistory(params) : labHistory(params);

/** Hospitals and laboratories measure in units of their own: only results in that of the newest make one line. */
export const comparableOf = (history: HistoryEntry[]): HistoryEntry[] =>
  history.reduce<HistoryEntry[]>(
    (drawn, entry) => (drawn.every(({ range }) => isMeasuredAlike(range, entry.range)) ? [...drawn, entry] : drawn),
    [],
  );

/** The course of one of the values, from the oldest on. What is missing keeps its date: the other line may have it. */
export const formatGraphFunction = (history: HistoryEntry[], label: (date?: string | null) => string, which = 0) =>
  [...history].reverse().map(({ date, values }) => ({ x: label(date), y: values[which] ?? NaN }));
