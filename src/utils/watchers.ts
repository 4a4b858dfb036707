/** Those who want to hear of a change of something that stands outside of the views. */
export const createWatchers = () => {
  const watchers = new Set<() => void>();
  return {
    watch: (look: () => void) => {
      watchers.add(look);
      return () => void watchers.delete(look);
    },
    tell: () => {
      for (const look of [...watchers]) look();
    },
  };
};
