const round = (value: number) => Math.round(value * 100) / 100;

/** Moves and scales a path made of absolute points only. */
const place = (path: string, x: number, y: number, width: number, height: number) =>
  path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, u, v) => `${round(x + u * width)} ${round(y + v * height)}`);

const HEART =
  'M.5 1C.47 1 0 .68 0 .32C0 .14 .125 0 .275 0C.37 0 .455 .055 .5 .14' +
  'C.545 .055 .63 0 .725 0C.875 0 1 .14 1 .32C1 .68 .53 1 .5 1Z';

export const heart = (x: number, y: number, width: number, height: number) => place(HEART, x, y, width, height);

const DOLLAR =
  'M.9 -.75C.75 -1.05 .4 -1.2 0 -1.2C-.55 -1.2 -1 -.98 -1 -.58C-1 .15 1 -.15 1 .58' +
  'C1 .98 .55 1.2 0 1.2C-.4 1.2 -.75 1.05 -.9 .75M0 -1.2L0 -1.75M0 1.2L0 1.75';

export const dollar = (x: number, y: number, size: number) => place(DOLLAR, x, y, size, size);

/** A check mark whose long stroke leaves its circle at the upper right. */
export const checkInCircle = (x: number, y: number, r: number) =>
  `M${x + r} ${y}a${r} ${r} 0 1 1 ${-0.593 * r} ${-0.914 * r}` +
  `M${x - 0.36 * r} ${y - 0.08 * r}l${0.36 * r} ${0.36 * r} ${r} ${-r}`;
