import type { Language } from '@/constants/languages';
import { type DateValue, formatDate } from '@/utils/date';

const pattern = (thai: string, english: string) => (value: DateValue, language: Language) =>
  formatDate(value, language === 'th' ? thai : english, language);

/** How the health records write a date. Thai readers count the years of the Buddhist era. */
export const recordDate = pattern('DD MMM BBBB', 'DD MMM YYYY');
export const recordTime = pattern('DD MMM BBBB HH:mm', 'DD MMM YYYY HH:mm');
/** For narrow columns. */
export const shortDate = pattern('DD MMM BB', 'DD MMM YY');
export const monthAndYear = pattern('MMM BBBB', 'MMM YYYY');
export const yearOf = pattern('BBBB', 'YYYY');
