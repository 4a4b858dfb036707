/** A Thai text of several words that is short enough for a name. */
export const isName = (text: string) => text.length <= 60 && /[\u0E00-\u0E7F]/.test(text) && /\S[ –-]\S/.test(text);
