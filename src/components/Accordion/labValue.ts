import { STYLES } from '@/constants/styles';
import type { LabValue } from './types';

/** The laboratory may send a number, and nought is a result. */
export const resultText = (result: LabValue['result_value']): string => `${result ?? ''}`.trim() || '-';

/** Some laboratories say 1 and 0, or write it as a text. */
const FLAGS: Partial<Record<string, boolean>> = { true: true, 1: true, false: false, 0: false };
const flagOf = (said: unknown): boolean | undefined => FLAGS[`${said}`];

/** Whether a result is within the normal range. Without a verdict, or a result, nobody knows. */
export const verdictOf = (result: LabValue['result_value'], pass: LabValue['pass_result']): boolean | undefined =>
  resultText(result) === '-' ? undefined : flagOf(pass);

/** Whether the hospital lets the person see the value. */
export const isShown = ({ is_active }: Pick<LabValue, 'is_active'>): boolean => flagOf(is_active) === true;

export const handleColorResult = (verdict?: boolean): string => {
  if (verdict === undefined) return STYLES.BLACK;
  return verdict ? STYLES.GREEN.SILVER_TREE : STYLES.ORANGE.BITTERSWEET;
};

/** "70 - 99" becomes "70-99". Every other blank stays: a unit such as "10^3/uL" must not run into the number. */
export const normalRange = (text: LabValue['normal_result_value']): string =>
  `${text ?? ''}`.trim().replace(/ +/g, ' ').replace(/ - /g, '-') || '-';

/** Capitals throughout are hard to read; where small letters stand, the capitals mean something, as in "HbA1c". */
export const testName = (name: LabValue['name_en']): string => {
  const text = name ?? '';
  return text.charAt(0).toUpperCase() + (text === text.toUpperCase() ? text.slice(1).toLowerCase() : text.slice(1));
};
