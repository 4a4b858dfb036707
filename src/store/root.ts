/** The part of the store that the readers of one slice see: a slice need not know the others. */
export type Root<Name extends string, State> = { rootReducer: Record<Name, State> };
