import { resultText } from '@/components/Accordion/labValue';
import type { Checkup, LabComparison, LabGroups, LabValue } from '@/services/types/health';
import { readDate } from '@/utils/date';
import type { LabSource } from '../params';

export interface LabColumn {
  date?: string | null;
  groups: LabGroups;
}

const time = (date?: string | null) => readDate(date)?.valueOf() ?? 0;

/** Whatever the order in which the server sent them. */
export const newestFirst = <Item>(items: Item[], dateOf: (item: Item) => string | null | undefined): Item[] =>
  [...items].sort((one, other) => time(dateOf(other)) - time(dateOf(one)));

/** Hospitals write "HEMATOLOGY" or "Hematology" for the same group. */
const inCapitals = (groups?: LabGroups | null): LabGroups => {
  const found: LabGroups = {};
  for (const [name, values] of Object.entries(groups ?? {})) {
    found[name.toUpperCase()] = [...(found[name.toUpperCase()] ?? []), ...(values ?? [])];
  }
  return found;
};

export const columnsOf = (data: Checkup[] | LabComparison | undefined, source: LabSource = ''): LabColumn[] => {
  const columns: LabColumn[] =
    source === 'LABCOMPARE'
      ? Object.entries((data ?? {}) as LabComparison).map(([date, groups]) => ({ date, groups: inCapitals(groups) }))
      : ((data ?? []) as Checkup[]).map(({ visit_date, labs }) => ({ date: visit_date, groups: inCapitals(labs) }));
  return newestFirst(columns, ({ date }) => date);
};

/** The whole text as a number. "<0.5" and "Negative" are none. */
export const toNumber = (text: unknown): number | undefined => {
  const digits = String(text ?? '').replace(/\s/g, '');
  const number = Number(digits);
  return digits && Number.isFinite(number) ? number : undefined;
};

export interface LabRow {
  name: string;
  /** One for each column; absent where the test was not done. */
  cells: (LabValue | undefined)[];
}

/** A test without a name goes by its code. */
const nameOf = ({ name_en, code }: LabValue): string => `${name_en || code || ''}`;

/** Hospitals write "HEMOGLOBIN" or "Hemoglobin" for the same test. */
export const testOf = (value: LabValue): string => nameOf(value).toUpperCase();

/** One row for each test of a group, in the order in which they first occur. */
export const rowsOf = (columns: LabColumn[], group: string): LabRow[] => {
  const values = columns.map(({ groups }) => groups[group] ?? []);
  const tests = new Set(values.flat().flatMap((value) => testOf(value) || []));
  /** The last one counts, but one that is still to come hides no result. */
  const latest = (list: LabValue[]) =>
    list.filter(({ result_value }) => resultText(result_value) !== '-').at(-1) ?? list.at(-1);
  return [...tests].map((test) => {
    const results = values.map((list) => list.filter((value) => testOf(value) === test));
    return { name: nameOf(results.flat()[0]), cells: results.map(latest) };
  });
};

/** Only numbers have a course to draw. */
export const checkAllowGraph = ({ cells }: LabRow): boolean => {
  const results = cells.map((cell) => resultText(cell?.result_value)).filter((result) => result !== '-');
  return results.length > 0 && results.every((result) => toNumber(result) !== undefined);
};
