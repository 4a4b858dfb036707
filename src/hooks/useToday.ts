import { useEffect, useState } from 'react';
import { hospitalNow } from '@/utils/date';

const EVERY_MS = 30_000;

const today = () => hospitalNow().format('YYYY-MM-DD');

/** The hospital's day, and the next one where a screen stays open over midnight. */
export const useToday = (): string => {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const timer = setInterval(() => setDay(today()), EVERY_MS);
    return () => clearInterval(timer);
  }, []);
  return day;
};
