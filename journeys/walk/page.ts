/** Runs inside the page: tells what a person sees there, and what he or she can press. */
import { findInside } from '../inside';

export interface Target {
  label: string;
  kind: 'button' | 'tab' | 'field' | 'digit' | 'back' | 'outside';
  x: number;
  y: number;
}

interface Cover {
  text: string;
  /** Another one lies over it, or it has closed. */
  isBeneath: boolean;
  /** Some point of the window shows it. */
  isSeen: boolean;
}

export interface Look {
  /** The name of the screen in front. */
  screen: string;
  /** The screens that lie over one another, the lowest first. */
  stack: { key: string; name: string }[];
  /** Also those below the window's edge. */
  texts: string[];
  /** What the fields hold, and what is chosen. */
  entered: string[];
  targets: Target[];
  /** Windows and sheets. */
  covers: Cover[];
  /** The app lets nobody through to the screens. */
  isGroundShut: boolean;
  /** The system's own message. */
  alert?: string;
  isLoading: boolean;
  isWaiting: boolean;
  isBlank: boolean;
  /** What holds the keyboard although nobody can reach it. */
  lostFocus?: string;
  meetings: number;
  /** Changes while something is still being drawn. */
  size: number;
}

interface Places {
  index?: number;
  routes: { key: string; name: string; state?: Places }[];
}

declare const inside: () => { navigation?: { getState(): Places } };

const PRESSED = 'button, a[href], [tabindex="0"]';
const TYPED = 'input:not([type=radio], [type=checkbox], [type=file]), textarea';
const PICTURES = 'img, canvas, iframe, video, svg';

const all = (selector: string) => Array.from(document.querySelectorAll<HTMLElement>(selector));

const labelOf = (element: HTMLElement): string =>
  (element.ariaLabel || element.innerText || element.getAttribute('placeholder') || '')
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, 60);

/** The part of it that lies in the window. */
const frameOf = (element: Element) => {
  const { left, top, right, bottom } = element.getBoundingClientRect();
  const frame = {
    left: Math.max(left, 0),
    top: Math.max(top, 0),
    right: Math.min(right, innerWidth),
    bottom: Math.min(bottom, innerHeight),
  };
  return frame.right - frame.left > 3 && frame.bottom - frame.top > 3 ? frame : undefined;
};

const middleOf = (element: Element) => {
  const frame = frameOf(element);
  return frame && { x: (frame.left + frame.right) / 2, y: (frame.top + frame.bottom) / 2 };
};

const isHit = (element: Element, { x, y }: { x: number; y: number }) =>
  element.contains(document.elementFromPoint(x, y));

/** A text may let presses through to what it stands on. */
const isInSight = (element: Element): boolean => {
  const middle = middleOf(element);
  const hit = middle && document.elementFromPoint(middle.x, middle.y);
  return !!hit && (element.contains(hit) || hit.contains(element));
};

/** The screens beneath are not. */
const isDrawn = (element: HTMLElement): boolean =>
  element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

const kindOf = (element: HTMLElement): Target['kind'] => {
  if (element.dataset.testid === 'back') return 'back';
  if (element.matches(TYPED)) return 'field';
  if (element.role === 'tab') return 'tab';
  return /^\d$/.test(labelOf(element)) && element.role === 'button' ? 'digit' : 'button';
};

const targetOf = (element: HTMLElement): Target | undefined => {
  if (element.closest('[inert], [aria-disabled=true], :disabled')) return undefined;
  const middle = middleOf(element);
  if (!middle) return undefined;
  const { width, height } = element.getBoundingClientRect();
  const isOutside = element.dataset.testid === 'outside' || (width > innerWidth * 0.9 && height > innerHeight * 0.9);
  // A window lies in the middle of what closes it.
  const point = isOutside ? { x: 20, y: 20 } : middle;
  if (!isHit(element, point)) return undefined;
  return { ...point, label: labelOf(element), kind: isOutside ? 'outside' : kindOf(element) };
};

/** The pages of a bank or a clinic, which the app shows within its own. */
const targetsWithin = (frame: HTMLElement): Target[] => {
  const page = (frame as HTMLIFrameElement).contentDocument;
  const { left, top } = frame.getBoundingClientRect();
  return Array.from(page?.querySelectorAll<HTMLElement>(`${PRESSED}, ${TYPED}`) ?? []).flatMap((element) => {
    const box = element.getBoundingClientRect();
    const point = { x: left + box.left + box.width / 2, y: top + box.top + box.height / 2 };
    return isHit(frame, point) ? [{ ...point, label: labelOf(element), kind: kindOf(element) }] : [];
  });
};

const coverOf = (element: HTMLElement): Cover | undefined => {
  if (!isDrawn(element)) return undefined;
  let isSeen = false;
  for (let y = 10; y < innerHeight && !isSeen; y += 40) {
    for (let x = 10; x < innerWidth && !isSeen; x += 60) isSeen = isHit(element, { x, y });
  }
  return { text: labelOf(element), isBeneath: !!element.closest('[inert]'), isSeen };
};

const placesInFront = (places?: Places): string[] => {
  const place = places?.routes[places.index ?? places.routes.length - 1];
  return place ? [place.name, ...placesInFront(place.state)] : [];
};

const lostFocus = (): string | undefined => {
  const element = document.activeElement as HTMLElement | null;
  return element?.closest('[inert]') ? labelOf(element) || element.tagName : undefined;
};

const present = <Value>(value: Value | undefined): value is Value => value !== undefined;

const look = (): Look => {
  const places = inside().navigation?.getState();
  const leaves = all('#root *').filter((one) => !one.childElementCount && one.textContent?.trim());
  const fields = all(TYPED).filter(isDrawn) as HTMLInputElement[];
  const chosen = all('[aria-checked=true], [aria-selected=true]').filter(isDrawn);
  return {
    screen: placesInFront(places).at(-1) ?? '',
    stack: (places?.routes ?? []).map(({ key, name }) => ({ key, name })),
    texts: leaves.filter(isDrawn).map((one) => one.textContent!.trim()),
    entered: [...fields.map(({ value }) => value), ...chosen.map(labelOf)],
    targets: [...all(`${PRESSED}, ${TYPED}`).map(targetOf).filter(present), ...all('iframe').flatMap(targetsWithin)],
    covers: all('[aria-modal=true]').map(coverOf).filter(present),
    isGroundShut: all('[inert]:not([role])').some((one) => one.getBoundingClientRect().height > innerHeight * 0.8),
    alert: all('dialog[open]').map(labelOf)[0],
    isLoading: all('[data-testid=loading]').some((one) => !!frameOf(one)),
    // What tells how far it has come is a step of a form.
    isWaiting: all('[role=progressbar]:not([aria-valuenow])').some(isInSight),
    isBlank: ![...leaves, ...fields, ...all(PICTURES)].some(isInSight),
    lostFocus: lostFocus(),
    meetings: all('iframe[src*="/pages/meeting/"]').length,
    size: document.getElementById('root')!.innerHTML.length,
  };
};

findInside();
Object.assign(globalThis, { look });
