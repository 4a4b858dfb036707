/*
 * Builds a child's vaccination schedule by laying the server's descriptions over fixed tables of
 * age bands and doses. An age in years picks one of four tables, and each dose in it is then
 * matched by short name against the first group of suggestions. The tables alone decide which
 * doses appear and in what order; suggestions only supply details. Without a usable age, or past
 * 15, the groups come back as they are, so callers have to handle two shapes of result.
 */
import type { Localised } from '@/services/types/core';
import type { VaccineDetail, VaccineSuggestion } from '@/services/types/health';

type Names = Required<Localised<'name'>>;

export interface VaccineEntry {
  short_name: string;
  /**
   * Comes from the table, not from the server or from doses already given.
   */
  next_dose_no: number;
  vaccine_detail: VaccineDetail & { short_name?: string | null };
}

export interface VaccineAgeBand extends Names {
  /**
   * Unique only within one schedule, since each table starts again at 0.
   */
  id: number;
  /** In months. */
  min: number;
  /**
   * Bands may overlap, as 6 to 8 and 7 to 8 months do, so one age can fall into several. Nothing
   * here filters by these bounds.
   */
  max: number;
  list: VaccineEntry[];
}

type Suggestions = VaccineSuggestion[] | null | undefined;
/**
 * Each pair in due is a short name and a dose number. A name may occur twice in a band, as HPV
 * does with doses 1 and 2.
 */
type Band = [id: number, name_th: string, name_en: string, min: number, max: number, due: [string, number][]];

/**
 * Shared by the spellings, the names and the table of 11 to 12 years, because the lookups need
 * exactly the same key in all three.
 */
const TDAP = 'Tdap/TdaP';

/** The server writes this one in several ways. */
const SPELLINGS: Record<string, string[]> = { [TDAP]: ['TDAP / TDAP', 'Tdap/TdaP', 'Tdap / TdaP'] };

/** For what the server does not describe. The first dose of MMR also protects against chickenpox. */
const NAMES: Record<string, [name_th: string, name_en: string]> = {
  BCG: ['วัคซีนป้องกันโรควัณโรค', 'Bacillus Calmette-Guerin vaccine'],
  HBV: ['วัคซีนป้องกันตับอักเสบ B', 'Hepatitis B vaccine'],
  DTaP: ['วัคซีนป้องกัน คอตีบ-บาดทะยัก-ไอกรน', 'DTaP'],
  IPV: ['วัคซีนป้องกันโปลิโอ', 'IPV'],
  Hib: ['วัคซีนป้องกันเยื่อหุ้มสมองอักเสบ', 'Hib'],
  Rota: ['วัคซีนป้องกันโรต้า', 'Rotavirus vaccine'],
  PCV: ['วัคซีนป้องกันนิวโมคอคคัสชนิดคอนจูเกต', 'Pneumococcal conjugate vaccine'],
  Influenza: ['วัคซีนป้องกันไข้หวัดใหญ่', 'Influenza vaccine'],
  EV: ['วัคซีนป้องกันโรคมือ เท้า ปาก ', 'Enterovirus'],
  'MMR 1': ['วัคซีนรวมป้องกันโรคหัด-คางทูม-หัดเยอรมัน-อีสุกอีใส', 'Measles- Mumps- Rubella - Varicella Vaccine combined'],
  'MMR 2': ['วัคซีนรวมป้องกันโรคหัด-คางทูม-หัดเยอรมัน', 'Measles- Mumps - Rubella Vaccine combined'],
  JE: ['วัคซีนป้องกันโรคไข้สมองอักเสบเจอีชนิดเชื้อเป็นอ่อนฤทธิ์', 'Live JE vaccine'],
  HAV: ['วัคซีนป้องกันโรคตับอักเสบ A', 'Hepatitis A vaccine'],
  VZV: ['วัคซีนป้องกันโรคอีสุกอีใส', 'Varicella-zoster vaccine'],
  HPV: ['วัคซีนป้องกันเอชพีวี', 'HPV vaccine'],
  [TDAP]: ['วัคซีนรวมป้องกันโรคคอตีบ-ไอกรน-บาดทะยักชนิดไร้เซลล์', 'Tetanus - reduced diphtheria toxoid and acellular pertussis'],
};

const TO_6_MONTHS: Band[] = [
  [
    0,
    'แรกเกิด',
    'Baby',
    0,
    0,
    [
      ['BCG', 1],
      ['HBV', 1],
    ],
  ],
  [1, '1-2 เดือน', '1-2 Months', 1, 2, [['HBV', 2]]],
  [
    2,
    '2 เดือน',
    '2 Months',
    2,
    3,
    [
      ['DTaP', 1],
      ['IPV', 1],
      ['Hib', 1],
      ['Rota', 1],
      ['PCV', 1],
    ],
  ],
  [
    3,
    '4 เดือน',
    '4 Months',
    3,
    5,
    [
      ['DTaP', 2],
      ['IPV', 2],
      ['Hib', 2],
      ['Rota', 2],
      ['PCV', 2],
    ],
  ],
];

const TO_12_MONTHS: Band[] = [
  [
    0,
    '6 เดือน',
    '6 Months',
    6,
    6,
    [
      ['HBV', 3],
      ['DTaP', 3],
      ['IPV', 3],
      ['Hib', 3],
      ['PCV', 3],
      ['Influenza', 1],
      ['EV', 1],
    ],
  ],
  [1, '6-8 เดือน', '6 Months - 8 Months', 6, 8, [['Rota', 3]]],
  [
    2,
    '7 เดือน',
    '7 Months',
    7,
    8,
    [
      ['Influenza', 2],
      ['EV', 2],
    ],
  ],
  [
    3,
    '9 เดือน - 12 เดือน',
    '9 Months - 12 Months',
    9,
    12,
    [
      ['MMR', 1],
      ['JE', 1],
    ],
  ],
];

/**
 * Bands come out in the order written here, which is not that of their ids: 2 stands between 5 and
 * 6.
 */
const TO_7_YEARS: Band[] = [
  [0, '12 เดือน', '12 Months', 12, 12, [['HAV', 1]]],
  [
    1,
    '12 เดือน - 15 เดือน',
    '12 Months - 15 Months',
    12,
    15,
    [
      ['PCV', 4],
      ['VZV', 1],
    ],
  ],
  [
    3,
    '18 เดือน',
    '18 Months',
    18,
    19,
    [
      ['DTaP', 4],
      ['IPV', 4],
      ['MMR', 2],
    ],
  ],
  [
    4,
    '18 เดือน - 4 ปี',
    '18 Months - 4 Years',
    18,
    24,
    [
      ['HAV', 2],
      ['VZV', 2],
    ],
  ],
  [5, '2 ปี', '2 Years', 24, 36, [['Influenza', 1]]],
  [2, '2 ปี - 2 ปี 6 เดือน', '2 Years - 2 Years 6 Months', 12, 24, [['JE', 2]]],
  [6, '3 ปี', '3 Years', 36, 48, [['Influenza', 1]]],
  [7, '4 ปี', '4 Years', 48, 59, [['Influenza', 1]]],
  [
    8,
    '4 - 6 ปี',
    '4 - 6 Years',
    48,
    72,
    [
      ['DTaP', 5],
      ['IPV', 5],
    ],
  ],
  [9, '5 ปี', '5 Years', 60, 71, [['Influenza', 1]]],
  [10, '6 ปี', '6 Years', 72, 84, [['Influenza', 1]]],
];

const TO_15_YEARS: Band[] = [
  [0, '7 ปี', '7 Years', 84, 95, [['Influenza', 1]]],
  [1, '8 ปี', '8 Years', 96, 107, [['Influenza', 1]]],
  [
    2,
    '9 ปี',
    '9 Years',
    108,
    119,
    [
      ['Influenza', 1],
      ['HPV', 1],
      ['HPV', 2],
    ],
  ],
  [3, '10 ปี', '10 Years', 120, 131, [['Influenza', 1]]],
  [4, '11 ปี', '11 Years', 132, 132, [['Influenza', 1]]],
  [5, '11 ปี - 12 ปี', '11 Years - 12 Years', 132, 143, [[TDAP, 1]]],
  [6, '12 ปี', '12 Years', 143, 155, [['Influenza', 1]]],
  [7, '13 ปี', '13 Years', 156, 167, [['Influenza', 1]]],
  [8, '14 ปี', '14 Years', 168, 179, [['Influenza', 1]]],
  [9, '15 ปี', '15 Years', 180, 191, [['Influenza', 1]]],
];

/**
 * The first suggestion with a matching spelling wins. Its details replace the built-in names as a
 * whole, so a server entry with only name_en leaves name_th out instead of filling it from NAMES.
 */
const entry = (short_name: string, next_dose_no: number, suggestions: Suggestions): VaccineEntry => {
  const spellings = SPELLINGS[short_name] ?? [short_name];
  const suggested = suggestions?.find((one) => spellings.includes(one.short_name ?? ''))?.vaccine_detail;
  // MMR has no plain key, so dose 1 falls through to "MMR 1". A table entry found under neither
  // key throws here, even if the server describes it, so a new vaccine needs its names first.
  const [name_th, name_en] = NAMES[short_name] ?? NAMES[`${short_name} ${next_dose_no}`];
  // A short_name inside the server's details overrides the one set just before it, while the outer
  // short_name stays that of the table.
  return { short_name, next_dose_no, vaccine_detail: { short_name, ...(suggested ?? { name_th, name_en }) } };
};

/**
 * Binds a table once and returns a function that takes the suggestions on each call. Bands and
 * entries are built anew every time, so the shared tables stay unchanged; missing suggestions
 * simply give the built-in names.
 */
const fill =
  (bands: Band[]) =>
  (suggestions?: Suggestions): VaccineAgeBand[] =>
    bands.map(([id, name_th, name_en, min, max, due]) => ({
      id,
      name_th,
      name_en,
      min,
      max,
      list: due.map(([short_name, dose]) => entry(short_name, dose, suggestions)),
    }));

/** What is due up to the age of 6 months, 12 months, 7 years and 15 years, with what the server says about it. */
export const filterVaccineChild1 = fill(TO_6_MONTHS);
export const filterVaccineChild2 = fill(TO_12_MONTHS);
export const filterVaccineChild3 = fill(TO_7_YEARS);
export const filterVaccineChild4 = fill(TO_15_YEARS);

/**
 * Expects an age already limited to 15. Only exactly 1 gets the second table: 0.9 still gives the
 * first, and 1.5 already gives the third.
 */
const scheduleOf = (age: number) => {
  if (age < 1) return filterVaccineChild1;
  if (age === 1) return filterVaccineChild2;
  return age < 7 ? filterVaccineChild3 : filterVaccineChild4;
};

/** Up to the age of 15 years the child schedule takes the place of the suggestions that came in groups. */
export const filterVaccineChildViaAge = <Group extends { list?: VaccineSuggestion[] }>(
  groups: Group[] | null | undefined,
  age: number | null | undefined,
): VaccineAgeBand[] | Group[] => {
  if (!Array.isArray(groups) || !groups.length) return [];
  // Written as a negated comparison so that NaN also returns the groups, as 15.5 does.
  if (typeof age !== 'number' || !(age <= 15)) return groups;
  // Only the first group is searched for details. A negative age gets the earliest schedule with
  // built-in names, whatever the server sent.
  return scheduleOf(age)(age < 0 ? [] : groups[0].list);
};
