export type QueryValues = Record<string, string | number | boolean | null | undefined>;

/**
 * The values as a query string with its "?", or nothing when there are none. A null still sends its key:
 * that is how a mark is taken back.
 */
export const parseQueryString = (values: QueryValues = {}): string => {
  const pairs = Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value ?? '')}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
};
