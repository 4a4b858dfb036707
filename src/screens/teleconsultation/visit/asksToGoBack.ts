/** Whether a page's message asks the app to close it. */
export const asksToGoBack = (text: string): boolean => {
  try {
    return JSON.parse(text)?.event === 'GO_BACK';
  } catch {
    return false;
  }
};
