import { type DateValue, dayjs, readDate } from '@/utils/date';

/** "YYYY-MM-DD". Today when there is no day, or none that reads as one. */
export const dayText = (day?: DateValue): string => (readDate(day) ?? dayjs()).format('YYYY-MM-DD');
