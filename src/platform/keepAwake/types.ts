/** The screen stays on until the returned function is called, or until the last one where several ask for it. */
export type KeepAwake = () => () => void;
