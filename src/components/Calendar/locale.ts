/*
 * Registers the Thai and English names of months and days with xdate, and lets the caller pick
 * which set is the default. The registration runs on import, so the names are there before `speak`
 * can be called.
 */
import dates from 'xdate';
import { LANGUAGE, type Language } from '@/constants/languages';

/**
 * January first. The full names are also given as the short ones.
 */
const MONTHS: Record<Language, string[]> = {
  th: [
    'มกราคม',
    'กุมภาพันธ์',
    'มีนาคม',
    'เมษายน',
    'พฤษภาคม',
    'มิถุนาคม',
    'กรกฎาคม',
    'สิงหาคม',
    'กันยายน',
    'ตุลาคม',
    'พฤศจิกายน',
    'ธันวาคม',
  ],
  en: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
};

/** Sunday first. */
export const WEEK_DAYS: Record<Language, string[]> = {
  th: ['อา', 'จ', 'อ', 'พ', 'พฤ', 'ศ', 'ส'],
  en: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
};

for (const language of Object.values(LANGUAGE)) {
  dates.locales[language] = {
    monthNames: MONTHS[language],
    monthNamesShort: MONTHS[language],
    dayNames: WEEK_DAYS[language],
    dayNamesShort: WEEK_DAYS[language],
  };
}

/** The calendar package keeps one locale for the whole process: screen readers hear its month names. */
export const speak = (language: Language | undefined) => {
  // Without a language the names are Thai.
  dates.defaultLocale = language ?? LANGUAGE.TH;
};
