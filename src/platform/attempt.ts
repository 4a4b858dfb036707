/** A build without the project's service files can send nothing; the app works all the same. */
export const attempt = async (send: () => Promise<unknown>) => {
  try {
    await send();
    return 'done' as const;
  } catch {
    return 'unavailable' as const;
  }
};
