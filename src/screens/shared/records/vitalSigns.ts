import type { Language } from '@/constants/languages';
import type { ServerConfig } from '@/services/types/core';
import type { CheckupDetail } from '@/services/types/health';
import { textOf } from '@/utils/textOf';

type VitalMetadata = NonNullable<NonNullable<ServerConfig['metadata']>['vital']>;

/** What a check-up tells besides vital signs. */
const NOT_VITAL = [
  'summary_memo',
  'visit_date',
  'hn',
  'vn',
  'clinic',
  'checkup_no',
  'checkup_name',
  'account',
  'doctor',
];

/** Both halves of the blood pressure go by one name. */
export const PRESSURE = 'sbp/dbp';
const HALVES = ['sbp', 'dbp'];

const UNITS = [
  { key: 'bloodgrouptype', en: 'BloodGroup', th: 'กรุ๊ปเลือด', unit: '' },
  { key: 'bmi', en: 'BMI', th: 'ดัชนีมวลกาย', unit: '' },
  { key: PRESSURE, en: 'Blood pressure', th: 'ความดันโลหิต', unit: 'mmHg' },
  { key: 'height', en: 'Height', th: 'ส่วนสูง', unit: 'cm' },
  { key: 'pulse', en: 'Pulse rate', th: 'อัตราชีพจร', unit: 'bpm' },
  { key: 'temperature', en: 'Body temperature', th: 'อุณหภูมิร่างกาย', unit: '°C' },
  { key: 'waist', en: 'Waistline', th: 'รอบเอว', unit: 'cm' },
  { key: 'weight', en: 'Weight', th: 'น้ำหนัก', unit: 'kg' },
];

/** The row of a vital sign, found by its key or by one of its names. */
export const generateUnits = (name: string) => UNITS.find(({ key, en, th }) => [key, en, th].includes(name));

const known = (value: unknown): string => (value && value !== '0' ? String(value) : '-');

export const withUnit = (value: string, key: string): string => {
  const unit = generateUnits(key)?.unit;
  return unit && /\d/.test(value) ? `${value}\u00a0${unit}` : value;
};

/** A value as people read it: 120/80, or a dash for what was not measured. */
export const vitalValue = (record: Record<string, unknown> | null | undefined, key: string): string =>
  key === PRESSURE ? HALVES.map((half) => known(record?.[half])).join('/') : known(record?.[key]);

export interface NamedVitalSign {
  key: string;
  name: string;
  description?: string | null;
  value: string;
}

/** The vital signs of a check-up, in its order. The hospital decides what shows: it names them in the configuration. */
export const nameVitalSigns = (
  detail: CheckupDetail | null | undefined,
  metadata?: VitalMetadata,
  language: Language = 'th',
): NamedVitalSign[] => {
  const keys = Object.keys(detail ?? {})
    .filter((key) => !NOT_VITAL.includes(key))
    .map((key) => (HALVES.includes(key) ? PRESSURE : key));
  return [...new Set(keys)].flatMap((key) => {
    const named = metadata?.find(
      (entry) => entry.key === key || (key === PRESSURE && ['bp', ...HALVES].includes(entry.key)),
    );
    if (!named) return [];
    return {
      key,
      name: textOf(named, 'name', language) ?? key,
      description: textOf(named, 'description', language),
      value: vitalValue(detail, key),
    };
  });
};

/** About the person or the visit, not measured. */
const NOT_COMPARED = ['age', 'gender', 'hn', 'name', 'nationality', 'request_no', 'vn'];

export interface VitalRow {
  key: string;
  name: string;
  unit: string;
  /** A blood group has no course to draw. */
  hasGraph: boolean;
}

/** The rows of the comparison. */
export const vitalRows = (metadata: VitalMetadata | undefined, language: Language): VitalRow[] =>
  (metadata ?? [])
    .map((entry) => ({
      key: entry.key === 'bp' ? PRESSURE : entry.key,
      name: textOf(entry, 'name', language) ?? entry.key,
    }))
    .filter(({ key }) => !NOT_COMPARED.includes(key))
    .map((entry) => ({
      ...entry,
      unit: generateUnits(entry.key)?.unit ?? generateUnits(entry.name)?.unit ?? '',
      hasGraph: entry.key !== 'bloodgrouptype',
    }));
