/**
 * The line height of a text that ends after so many lines: high enough that the tone marks of the
 * hidden next line don't show under the last one.
 */
export const cutLine = (size: number) => Math.round(size * 1.75);
