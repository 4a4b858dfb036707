/**
 * Whose tries are used up: with a code he or she then signs in, and would be asked for the same forgotten PIN again. Kept
 * in no store, for nothing of a person stays on the phone after the sign-out.
 */
let owner: string | null = null;

export const spentPin = {
  isOf: (uuid: string): boolean => uuid === owner,
  set: (uuid: string | null): void => {
    owner = uuid;
  },
};
