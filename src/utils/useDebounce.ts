import { useEffect, useState } from 'react';

/** The value, once it has stayed unchanged for the delay. */
export const useDebounce = <Value>(value: Value, delay: number): Value => {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
};
