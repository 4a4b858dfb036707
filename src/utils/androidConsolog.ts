/**
 * Shows a value in the developer's console and returns its text. Only there: what the app sends and receives
 * speaks of patients, and the log of an installed app can be read from outside.
 */
export const androidConsolog = (label: string, value: unknown): string => {
  const text = JSON.stringify(value, null, 2);
  // eslint-disable-next-line no-console
  if (__DEV__) console.log(`🚀 ${label}:`, text);
  return text;
};
