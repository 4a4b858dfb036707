import { front } from './front';

/*
 * What the person has begun is a flow: a booking, a bill to pay, an appointment that is looked at. It goes on from
 * screen to screen; only a message begins another one, above. The store keeps what belongs to a flow for it alone.
 */

/** By the keys of the screens that lie over one another. */
const flows = new Map<string, string>();
/** Of what opens next. */
let next = '';
let begun = 0;

/** A screen that has just opened belongs to the flow that has opened it, and stays in it, whatever closes beneath. */
export const flowOf = (key?: string): string => {
  if (!key) return next;
  if (!flows.has(key)) flows.set(key, next);
  return flows.get(key) ?? next;
};

/** Of the screen that the person looks at. */
export const flowInFront = (): string => (front.root()?.routes ?? []).map(({ key }) => flowOf(key)).at(-1) ?? next;

/** Told before each move: what opens goes on with what is in front, unless it has nothing to do with that. */
export const goOn = (): void => {
  next = flowInFront();
};
export const beginAnew = (): void => {
  goOn();
  begun += 1;
  next = String(begun);
};
