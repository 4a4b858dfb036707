import type { Language } from '@/constants/languages';

const UNITS: Record<Language, [string, string, string]> = {
  th: ['ชั่วโมง', 'นาที', 'วินาที'],
  en: ['Hours', 'Minutes', 'Seconds'],
};

/** "1Hours 5Minutes 30Seconds". More than a day counts on in hours. */
export const remainingTime = (milliseconds: number, language: Language): string => {
  const seconds = Math.floor(milliseconds / 1000);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part, index) => `${part}${UNITS[language][index]}`).join(' ');
};
