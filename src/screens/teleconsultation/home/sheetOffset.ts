/** How far below the top of the window the sheet may lie, in points. */
export interface SheetRange {
  rest: number;
  highest: number;
}

/** Where a finger holds the sheet. The first move downwards lets it go. */
export const offsetUnder = (
  { translationY, velocityY }: { translationY: number; velocityY: number },
  { rest, highest }: SheetRange,
): number => (velocityY > 0 ? rest : Math.min(rest, Math.max(highest, rest + translationY)));

/** A sheet that was lifted only a little falls back. */
export const staysLifted = (offset: number, windowHeight: number): boolean => offset <= windowHeight * 0.1;
