/** Runs one step after the other. Each stands alone: whatever fails, the others still run. */
export const runEach = async (steps: (() => unknown)[]): Promise<void> => {
  for (const step of steps) {
    try {
      await step();
    } catch {
      console.warn('A step failed; the others go on.');
    }
  }
};
