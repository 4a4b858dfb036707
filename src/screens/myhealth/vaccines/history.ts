import type { Language } from '@/constants/languages';
import type { VaccineRecord } from '@/services/types/health';
import { atHospital, dayAtHospital, hospitalNow, readDate } from '@/utils/date';
import { hasWords, textOf } from '@/utils/textOf';

const YEARS_SHOWN = 5;

const timeOf = ({ used_date }: VaccineRecord) => readDate(used_date)?.valueOf() ?? 0;
const newestFirst = (a: VaccineRecord, b: VaccineRecord) => timeOf(b) - timeOf(a);

export const isFromHospital = ({ source }: VaccineRecord): boolean => source === 'his';

export interface HistoryYearGroup {
  /** Absent for what nobody has dated. */
  year?: number;
  lists: VaccineRecord[];
}

/** This year and the five before it, the newest first. What has no date stands at the end. */
export const timelineOf = (records: VaccineRecord[], thisYear = hospitalNow().year()): HistoryYearGroup[] => {
  const years = new Map<number | undefined, VaccineRecord[]>();
  for (const record of [...records].sort(newestFirst)) {
    const year = atHospital(record.used_date)?.year();
    if (year === undefined || thisYear - year <= YEARS_SHOWN) years.set(year, [...(years.get(year) ?? []), record]);
  }
  return [...years].map(([year, lists]) => ({ year, lists }));
};

/** How the table names the vaccine of a record. */
export const groupName = (record: VaccineRecord): string | undefined =>
  [record.vitaro_en, record.vitaro_th, textOf(record, 'name', 'en'), record.short_name].find(hasWords) ?? undefined;

export interface DoseGroup {
  key: string;
  /** From the first dose to the latest. */
  list: VaccineRecord[];
}

/**
 * All doses ever had, the latest first. The doses of one vaccine belong together; of a vaccine that is given once,
 * each time stands alone. The hospital may send a record twice.
 */
export const filterGroupByHealthName = (records: VaccineRecord[]): DoseGroup[] => {
  const rows = new Map<string, VaccineRecord[]>();
  for (const [text, record] of new Map(records.map((one) => [JSON.stringify(one), one]))) {
    const key = (Number(record.max_dose) > 1 && groupName(record)) || text;
    rows.set(key, [...(rows.get(key) ?? []), record]);
  }
  const codeOf = ({ list }: DoseGroup) => list[0].vaccine_detail?.code ?? '';
  const lastDay = ({ list }: DoseGroup) => dayAtHospital(list[list.length - 1].used_date) ?? '';
  return [...rows]
    .map(([key, list]) => ({ key, list: list.sort((a, b) => timeOf(a) - timeOf(b)) }))
    .sort((a, b) => lastDay(b).localeCompare(lastDay(a)) || codeOf(a).localeCompare(codeOf(b), 'en'));
};

/** The vaccine of a record, whoever has written it down. */
export const vaccineName = (record: VaccineRecord, language: Language): string => {
  const [first, second] = isFromHospital(record) ? (['vitaro', 'name'] as const) : (['name', 'vitaro'] as const);
  return [textOf(record, first, language), textOf(record, second, language), record.short_name].find(hasWords) ?? '-';
};

/** Which dose it was. A vaccine that is given once needs no number to be the first. */
export const doseOf = (record: VaccineRecord) => {
  if (!isFromHospital(record)) return record.dose_count || undefined;
  return record.dose_no || (Number(record.max_dose) > 1 ? undefined : 1);
};
