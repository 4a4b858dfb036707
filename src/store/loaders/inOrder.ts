/**
 * For what is asked for again and again: an answer that comes late must not take the place of one to a later question.
 * Each question gets a function that says whether its answer, or its failure, still tells something.
 */
export const inOrder = () => {
  let asked = 0;
  let answered = 0;
  return () => {
    const own = (asked += 1);
    return (isAnswer: boolean): boolean => {
      if (own < answered) return false;
      if (isAnswer) answered = own;
      return true;
    };
  };
};
