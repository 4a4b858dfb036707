import { type DateValue, dayAtHospital, hospitalNow } from '@/utils/date';

/** "YYYY-MM-DD". The hospital's today when there is no day, or none that reads as one. */
export const dayText = (day?: DateValue): string => dayAtHospital(day) ?? hospitalNow().format('YYYY-MM-DD');
