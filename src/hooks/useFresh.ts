import { useOnReturn } from './useOnReturn';

/** For what the hospital may change at any time: looks again, without a sign of it, when the person may have missed that. */
export const useFresh = (...loads: { refresh: () => unknown }[]): void => {
  const look = () => loads.forEach(({ refresh }) => void refresh());
  useOnReturn(look, look);
};
