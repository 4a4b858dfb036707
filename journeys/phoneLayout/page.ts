/**
 * Runs inside the page. React still knows which style the app gave each element; from these styles a tree for Yoga is
 * built, laid out with the phone's own settings, and held against what the browser drew. Texts are measured by the
 * browser, so that only the two ways of laying out differ.
 *
 * What it can't see: the phone's own letters (a text that just fits here may not fit there), the keyboard, and the
 * phone's side of files that exist twice.
 */
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';

type Style = Record<string, any>;
type Frame = [left: number, top: number, width: number, height: number];

interface Box {
  element: HTMLElement;
  /** What it is for the app: a View, a Text, … */
  kind: string;
  node: Node;
  style: Style;
  around?: Box;
  children: Box[];
}

export interface Difference {
  kind: string;
  text: string;
  /** The components that drew it, the nearest first. */
  drawnBy: string;
  style: Style;
  browser: Frame;
  phone: Frame;
}

let yoga: Yoga;
let tree: Box | undefined;

/** The parts of React's tree between an element and the one around it, and the names of all above, the nearest first. */
let makers = new Map<unknown, { parts: any[]; names: string[] }>();

const nameOf = (part: any): string => part.type?.displayName ?? part.type?.render?.displayName ?? part.type?.name ?? '';

const readReact = (root: any): void => {
  makers = new Map();
  const container = root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!];
  const open: [part: any, parts: any[], names: string[]][] = [[container.stateNode?.current ?? container, [], []]];
  while (open.length) {
    const [part, parts, names] = open.pop()!;
    const isElement = typeof part.type === 'string';
    if (isElement) makers.set(part.stateNode, { parts, names });
    if (part.sibling) open.push([part.sibling, parts, names]);
    const name = nameOf(part);
    const all = name ? [name, ...names] : names;
    if (part.child) open.push(isElement ? [part.child, [], names] : [part.child, [part, ...parts], all]);
  }
};

const KINDS = ['View', 'Text', 'TextInput'];
/** These draw a view of their own, whose content the phone draws by itself. */
const WHOLE = ['Image', 'ActivityIndicator'];

const makerOf = (element: Element): { kind: string; props: any } | undefined => {
  const parts = makers.get(element)?.parts ?? [];
  const at = parts.findIndex((part) => KINDS.includes(nameOf(part)));
  if (at < 0) return undefined;
  const whole = parts
    .slice(at)
    .map(nameOf)
    .find((name) => WHOLE.includes(name));
  return { kind: whole ?? nameOf(parts[at]), props: parts[at].memoizedProps };
};

const flatten = (style: any, into: Style = {}): Style => {
  if (Array.isArray(style)) style.forEach((one) => flatten(one, into));
  else if (style && typeof style === 'object') {
    for (const [name, value] of Object.entries<any>(style)) {
      if (value !== undefined && value !== null) into[name] = value.__getValue ? value.__getValue() : value;
    }
  }
  return into;
};

const MOVING = [
  'width',
  'height',
  'top',
  'bottom',
  'left',
  'right',
  'paddingBottom',
  'marginTop',
  'marginBottom',
] as const;

/** What moves is written straight into the element. */
const styleOf = (element: HTMLElement, given: unknown): Style => {
  const style = flatten(given);
  for (const name of MOVING) {
    const now = element.style[name];
    if (typeof style[name] === 'number' && now.endsWith('px')) style[name] = parseFloat(now);
  }
  return style;
};

const ALIGN: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.FlexStart,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
const JUSTIFY: Record<string, Justify> = {
  'flex-start': Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};
const DIRECTION: Record<string, FlexDirection> = {
  row: FlexDirection.Row,
  column: FlexDirection.Column,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
};
const WRAP: Record<string, Wrap> = { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse };
const EDGES = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Left: Edge.Left,
  Right: Edge.Right,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
};

const lengthOf = (value: any): any => {
  const length = typeof value === 'string' && /^-?[\d.]+(px)?$/.test(value) ? parseFloat(value) : value;
  return Number.isFinite(length) || /^(auto|-?[\d.]+%)$/.test(length) ? length : undefined;
};

const apply = (node: Node, style: Style): void => {
  const set = (value: unknown, to: (length: any) => void) => {
    const length = lengthOf(value);
    if (length !== undefined) to(length);
  };
  for (const [end, edge] of Object.entries(EDGES)) {
    set(style[`margin${end}`], (length) => node.setMargin(edge, length));
    set(style[`padding${end}`], (length) => node.setPadding(edge, length));
    set(style[`border${end}Width`], (length) => node.setBorder(edge, length));
    if (end) set(style[end.toLowerCase()], (length) => node.setPosition(edge, length));
  }
  set(style.inset, (length) => node.setPosition(Edge.All, length));
  set(style.width, (length) => node.setWidth(length));
  set(style.height, (length) => node.setHeight(length));
  set(style.minWidth, (length) => length !== 'auto' && node.setMinWidth(length));
  set(style.maxWidth, (length) => length !== 'auto' && node.setMaxWidth(length));
  set(style.minHeight, (length) => length !== 'auto' && node.setMinHeight(length));
  set(style.maxHeight, (length) => length !== 'auto' && node.setMaxHeight(length));
  set(style.flex, (length) => node.setFlex(length));
  set(style.flexGrow, (length) => node.setFlexGrow(length));
  set(style.flexShrink, (length) => node.setFlexShrink(length));
  set(style.flexBasis, (length) => node.setFlexBasis(length));
  set(style.gap, (length) => node.setGap(Gutter.All, length));
  set(style.rowGap, (length) => node.setGap(Gutter.Row, length));
  set(style.columnGap, (length) => node.setGap(Gutter.Column, length));
  if (style.flexDirection) node.setFlexDirection(DIRECTION[style.flexDirection]);
  if (style.flexWrap) node.setFlexWrap(WRAP[style.flexWrap]);
  if (style.alignItems) node.setAlignItems(ALIGN[style.alignItems]);
  if (style.alignSelf) node.setAlignSelf(ALIGN[style.alignSelf]);
  if (style.alignContent) node.setAlignContent(ALIGN[style.alignContent]);
  if (style.justifyContent) node.setJustifyContent(JUSTIFY[style.justifyContent]);
  if (style.aspectRatio) {
    const [width, height = 1] = String(style.aspectRatio).split('/').map(Number);
    if (width) node.setAspectRatio(width / height);
  }
  if (style.display === 'none') node.setDisplay(Display.None);
  if (style.position === 'absolute' || style.position === 'fixed') node.setPositionType(PositionType.Absolute);
  // Only lists that scroll have one for each direction, also while they are held still.
  if (style.overflowX || style.overflowY) node.setOverflow(Overflow.Scroll);
  else if (style.overflow === 'hidden') node.setOverflow(Overflow.Hidden);
};

const bench = document.createElement('div');
bench.style.cssText = 'position: absolute; width: 0; height: 0; visibility: hidden; contain: strict';

const important = (css: string) => css.replaceAll(';', ' !important;');
const FREE = important(`position: absolute; margin: 0; flex: none; aspect-ratio: auto;
  min-width: 0; min-height: 0; max-width: none; max-height: none;`);
const BARE = FREE + important('padding: 0; border: 0; height: auto; transform: none;');

/** How large each text is at each width: most of them show again and again. */
const sizes = new Map<string, { width: number; height: number }>();

const sizeOf = (text: HTMLElement) => {
  const copy = text.cloneNode(true) as HTMLElement;
  copy.style.cssText += `;${BARE}`;
  const looks = copy.outerHTML;
  return (width: string) => {
    const key = `${width} ${looks}`;
    if (!sizes.has(key)) {
      bench.append(copy);
      copy.style.setProperty('width', width, 'important');
      const box = copy.getBoundingClientRect();
      copy.remove();
      // Up to the next point of a screen with three of them for each.
      sizes.set(key, { width: Math.ceil(box.width * 3 - 0.01) / 3, height: Math.ceil(box.height * 3 - 0.01) / 3 });
    }
    return sizes.get(key)!;
  };
};

/** Measures a text as the phone would: as wide as its letters, or in as many lines as the width asks for. */
const measureText = (text: HTMLElement) => {
  const at = sizeOf(text);
  const whole = at('max-content');
  return (width: number, widthMode: MeasureMode, height: number, heightMode: MeasureMode) => {
    let own = whole.width;
    if (widthMode === MeasureMode.Exactly) own = width;
    if (widthMode === MeasureMode.AtMost) own = Math.min(width, own);
    const lines = own < whole.width ? at(`${own}px`).height : whole.height;
    if (heightMode === MeasureMode.Exactly) return { width: own, height };
    return { width: own, height: heightMode === MeasureMode.AtMost ? Math.min(lines, height) : lines };
  };
};

/** A field takes the width that it is given; its lines are as high as the browser's. */
const measureField = (field: HTMLElement) => {
  const { paddingTop, paddingBottom } = getComputedStyle(field);
  const lines = field.clientHeight - parseFloat(paddingTop) - parseFloat(paddingBottom);
  return (width: number, widthMode: MeasureMode, height: number, heightMode: MeasureMode) => ({
    width: widthMode === MeasureMode.Undefined ? field.clientWidth : width,
    height: heightMode === MeasureMode.Exactly ? height : lines,
  });
};

const drawingStyle = ({ style, width, height }: Style): Style => {
  if (width === undefined && height === undefined) return { ...flatten(style), width: '100%', height: '100%' };
  return width && height ? { ...flatten(style), width, height, flex: 0 } : flatten(style);
};

const build = (element: HTMLElement, around?: Box): Box | undefined => {
  const make = (kind: string, style: Style): Box => {
    const node = yoga.Node.create(config);
    apply(node, style);
    return { element, kind, node, style, around, children: [] };
  };
  const addChildren = (box: Box): Box => {
    for (const child of Array.from(element.children)) {
      const made = build(child as HTMLElement, box);
      if (!made) continue;
      box.node.insertChild(made.node, box.children.length);
      box.children.push(made);
    }
    return box;
  };

  if (element.tagName === 'svg') {
    const drawing = makers.get(element)?.parts[0];
    return make('Svg', drawingStyle(drawing?.memoizedProps ?? {}));
  }
  const maker = makerOf(element);
  if (maker) {
    const style = styleOf(element, maker.props.style);
    if (maker.kind === 'ActivityIndicator') {
      Object.assign(style, { width: element.offsetWidth, height: element.offsetHeight });
    }
    const box = make(maker.kind, style);
    // A screen beneath.
    if (style.display === 'none') return box;
    if (maker.kind === 'Text') box.node.setMeasureFunc(measureText(element));
    else if (maker.kind === 'TextInput') box.node.setMeasureFunc(measureField(element));
    else if (maker.kind === 'View') addChildren(box);
    return box;
  }

  // A library's own element.
  const { display, position, flexDirection, flexGrow, flexShrink } = getComputedStyle(element);
  const holdsViews = Array.from(element.querySelectorAll('*')).some(makerOf);
  if (display === 'none' || (position === 'absolute' && !holdsViews)) return undefined;
  if (!holdsViews) return make(element.tagName, { width: element.offsetWidth, height: element.offsetHeight });
  const direction = display === 'flex' ? flexDirection : 'column';
  const box = addChildren(make(element.tagName, { flexDirection: direction, flexGrow, flexShrink, position }));
  if (display === 'contents') box.node.setDisplay(Display.Contents);
  return box;
};

let config: ReturnType<Yoga['Config']['create']>;

const layOut = async (): Promise<void> => {
  if (!yoga) {
    yoga = await loadYoga();
    // As React Native sets it.
    config = yoga.Config.create();
    config.setUseWebDefaults(false);
    config.setErrata(Errata.All);
    config.setPointScaleFactor(3);
  }
  const root = document.getElementById('root')!;
  readReact(root);
  document.body.append(bench);
  tree?.node.freeRecursive();
  const node = yoga.Node.create(config);
  tree = { element: root, kind: 'root', node, style: {}, children: [] };
  for (const child of Array.from(root.children)) {
    const made = build(child as HTMLElement, tree);
    if (!made) continue;
    node.insertChild(made.node, tree.children.length);
    tree.children.push(made);
  }
  node.calculateLayout(innerWidth, innerHeight, Direction.LTR);
};

const isTransparent = ({ element }: Box) => getComputedStyle(element).display === 'contents';

const frameAround = (box: Box): Box | undefined => {
  let { around } = box;
  while (around && isTransparent(around)) around = around.around;
  return around;
};

const phoneFrame = ({ node }: Box): Frame => {
  const { left, top, width, height } = node.getComputedLayout();
  return [left, top, width, height];
};

const browserFrame = (box: Box): Frame => {
  const { element } = box;
  const around = frameAround(box)!.element;
  if (element.offsetParent === around) {
    const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = element;
    return [offsetLeft + around.clientLeft, offsetTop + around.clientTop, offsetWidth, offsetHeight];
  }
  const [own, other] = [element.getBoundingClientRect(), around.getBoundingClientRect()];
  const [left, top] = [own.left - other.left + around.scrollLeft, own.top - other.top + around.scrollTop];
  return [left, top, own.width, own.height];
};

const middle = ([left, , width]: Frame) => left + width / 2;

/** What may stand in another place, and why. */
const MAY_STAND_ELSEWHERE: ((box: Box) => boolean)[] = [
  // Lists move the headers that stick.
  ({ style }) => style.position === 'sticky',
  // This build of Yoga is not told on which line the letters of a text stand.
  ({ around }) => around?.style.alignItems === 'baseline',
];

/** How a view differs: a new size moves all that follows. */
const changeOf = (box: Box, browser: Frame, phone: Frame, tolerance: number): 'size' | 'place' | undefined => {
  if (!(browser[2] || phone[2])) return undefined;
  const [left, top, width, height] = browser.map((value, at) => Math.abs(value - phone[at]) > tolerance);
  const isLine = box.kind === 'Text' && !top && !height && Math.abs(middle(browser) - middle(phone)) < tolerance;
  if (isLine) {
    // In a browser a frame is as wide as the longest word at least; a phone breaks the word.
    const word = sizeOf(box.element)('min-content').width - 0.5;
    return phone[2] < word && browser[2] >= word ? 'size' : undefined;
  }
  if (width || height) return 'size';
  return (left || top) && !MAY_STAND_ELSEWHERE.some((may) => may(box)) ? 'place' : undefined;
};

const describe = (box: Box, browser: Frame, phone: Frame): Difference => ({
  kind: box.kind,
  text: (box.element.textContent ?? '').slice(0, 40),
  drawnBy: (makers.get(box.element)?.names ?? [])
    .filter((name) => name.length > 2 && !KINDS.includes(name) && !/Context|Provider$/.test(name))
    .slice(0, 6)
    .join(' < '),
  style: box.kind === 'Text' ? {} : box.style,
  browser: browser.map(Math.round) as Frame,
  phone: phone.map(Math.round) as Frame,
});

/** The innermost views of another size; only where there are none, those in another place. */
const compare = (tolerance: number): Difference[] => {
  const found = { size: [] as Difference[], place: [] as Difference[] };
  const visit = (box: Box): boolean => {
    if (getComputedStyle(box.element).display === 'none') return false;
    const isWithin = box.children.map(visit).some(Boolean);
    if (!box.around || isTransparent(box)) return isWithin;
    const [browser, phone] = [browserFrame(box), phoneFrame(box)];
    const change = changeOf(box, browser, phone, tolerance);
    if (change && !isWithin) found[change].push(describe(box, browser, phone));
    return isWithin || change === 'size';
  };
  if (tree) visit(tree);
  return found.size.length ? found.size : found.place;
};

/** Puts every element where the phone would. Afterwards the page is good for a picture only. */
const showPhone = (): void => {
  const visit = (box: Box): void => {
    box.children.forEach(visit);
    if (!box.around || isTransparent(box) || /^[A-Z]+$/.test(box.kind)) return;
    const [left, top, width, height] = phoneFrame(box);
    const { borderLeftWidth, borderTopWidth } = getComputedStyle(frameAround(box)!.element);
    const place = {
      left: `${left - parseFloat(borderLeftWidth)}px`,
      top: `${top - parseFloat(borderTopWidth)}px`,
      // The browser must not break a line for the sake of a rounding.
      width: `${width + (box.kind === 'Text' ? 0.4 : 0)}px`,
      height: `${height}px`,
      right: 'auto',
      bottom: 'auto',
    };
    const lines = Object.entries(place).map(([name, value]) => `${name}: ${value};`);
    box.element.style.cssText += `;${FREE}${important(lines.join(''))}`;
  };
  if (tree) visit(tree);
};

const differences = async (tolerance: number): Promise<Difference[]> => {
  await layOut();
  return compare(tolerance);
};

Object.assign(globalThis, { phoneLayout: { differences, showPhone } });
