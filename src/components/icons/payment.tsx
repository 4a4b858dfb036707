/*
 * Shows how something is paid, how the payment stands and how its receipt is delivered. Methods
 * are shipped logos looked up by methodOf and drawn through Picture; the rest are vector drawings
 * on a Canvas. PaymentStatus settles on a colour first and derives the shape from it.
 * PaymentSelectRequest puts one of two prebuilt drawings on a disc whose edge shows whether it is
 * active.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { methodOf } from '@/constants/paymentMethods';
import { Canvas, INK, ROUND_LINE } from './Canvas';
import { Picture } from './pictures';
import { checkInCircle, dollar } from './shapes';
import type { IconProps } from './style';

/**
 * `method` is taken out of the props, so Picture receives only styling. An unknown method renders
 * nothing at all, not even an empty box of the icon's size.
 */
export const PaymentMethod = ({ method, ...props }: IconProps & { method?: string | null }) => {
  const known = methodOf(method);
  return known ? <Picture {...props} source={known.logo} /> : null;
};

/**
 * The key type admits null and undefined, so a missing type can be looked up without a check.
 * Being a Map, it finds only the entries listed here, whereas a plain object would also answer to
 * inherited names such as 'constructor'.
 */
const STATUS_COLOURS = new Map<string | null | undefined, string>([
  ['payment_pending', INK.ORANGE],
  ['payment_failed', INK.CORAL],
  ['payment_cancelled', INK.CORAL],
  ['receipt_no_fail', INK.CORAL],
  ['paid', INK.TEAL],
]);

/**
 * Two arcs with an arrowhead each, leaving the middle free for the dollar sign that PaymentStatus
 * appends. Both strings begin with an absolute move, so joining them adds no stray line.
 */
const CIRCLING_ARROWS =
  'M2.7 2.9V6.5H6.3M2.9 6.3A7.1 7.1 0 0 1 16.1 6.7M16.3 15.1V11.5H12.7M16.1 11.7A7.1 7.1 0 0 1 2.9 11.3';

/** Only a payment that is done has a check mark; a status without a colour of its own goes by its receipt. */
export const PaymentStatus = ({ type, receipt_no }: { type?: string | null; receipt_no?: unknown }) => {
  // The table comes first: 'receipt_no_fail' stays coral even with a receipt number. Only a type
  // missing from it looks at `receipt_no`, where an empty string or 0 counts as none.
  const color = STATUS_COLOURS.get(type) ?? (receipt_no ? INK.TEAL : INK.CORAL);
  // The colour doubles as the state here, so giving another status teal in the table would also
  // give it the check mark.
  const d = color === INK.TEAL ? checkInCircle(9.375, 9, 6.75) : CIRCLING_ARROWS + dollar(9.5, 9, 1.7);
  return (
    <Canvas box={[19, 18]}>
      <Path {...ROUND_LINE} d={d} stroke={color} />
    </Canvas>
  );
};

/** Drawn on a grid of 30. */
const courier = (
  <G transform="translate(7.5 8.5)" stroke={INK.DARK} strokeWidth={0.7} strokeLinejoin="round" strokeLinecap="round">
    <Path
      d="M2 7.5h8.5a.7.7 0 0 1 .7.7v7.6a.7.7 0 0 1-.7.7H2a.7.7 0 0 1-.7-.7V8.2A.7.7 0 0 1 2 7.5Z"
      fill={INK.YELLOW}
    />
    <Path d="M5.2 7.5h2.2v4H5.2Z" fill={INK.WHITE} />
    <Path d="M10.4 16.6h5.8l.4 1.8H9.2a1.5 1.5 0 0 1 1.2-1.8Z" fill="#404049" />
    <Path
      d="M2.2 21.8c0-2.4 2-3.8 4.4-3.8h9.2l1.6 4.2h2.4L22.6 14l1.9.5-2.6 9.3a1.2 1.2 0 0 1-1.2.9H2.9a.7.7 0 0 1-.7-.7Z"
      fill={INK.WHITE}
    />
    <Path d="M12 16.8l5.6.3a1.2 1.2 0 0 1 1.1 1.4l-.7 3.6h-2l.4-2.8-4.9-.2Z" fill={INK.DARK} />
    <Path d="M15.8 21.8h2.3l1.7.9v1h-4Z" fill={INK.YELLOW} />
    <Path d="M11 16.8c-.2-3.6.6-6.7 3-7.1 1.8-.3 2.8 1 3 2.6l.6 4.8Z" fill={INK.WHITE} />
    <Path d="M14.3 11.6l2.3 3 4.6.2" fill="none" strokeWidth={2.4} />
    <Path d="M14.3 11.6l2.3 3 4.4.2" fill="none" stroke={INK.WHITE} strokeWidth={1.2} />
    <Circle cx={21.8} cy={14.7} r={0.9} fill="#484A50" />
    <Path d="M13.5 6.3h4.3v1.2a2.1 2.1 0 0 1-4.2 0Z" fill="#F6DCCD" />
    <Path d="M12.2 6.4a3.4 3.4 0 0 1 6.8-.3h.6a.5.5 0 0 1 0 .9h-7Z" fill={INK.MINT} />
    <Path d="M22.4 15.6h1.8a1.3 1.3 0 0 1 0 2.6h-1.2Z" fill={INK.MINT} />
    <Path d="M24.3 15.9a1.1 1.1 0 0 1 0 2Z" fill="#FFDC6E" />
    <Path d="M2.4 23.4a4 4 0 0 1 7.4 0ZM20.6 23.2a4 4 0 0 1 7.3.4Z" fill={INK.MINT} />
    <Circle cx={6.1} cy={25.2} r={2.8} fill={INK.DARK} />
    <Circle cx={24.2} cy={25.2} r={2.8} fill={INK.DARK} />
    <Circle cx={6.1} cy={25.2} r={1.1} fill="#F0F0FC" stroke="none" />
    <Circle cx={24.2} cy={25.2} r={1.1} fill="#F0F0FC" stroke="none" />
  </G>
);

/**
 * Uses the coordinates of the 45-unit canvas directly, while the courier is shifted into place by
 * its own group. The coin is painted last, over the corner of the paper. Its left edge is at 28.4
 * - 5.4 = 23, so the two lower bars, ending at 15 + 6 = 21, stay clear of it.
 */
const receipt = (
  <G stroke={INK.DARK} strokeLinejoin="round" strokeLinecap="round">
    <Path d="M12.5 11H28.5V34.5l-2-1.8-2 1.8-2-1.8-2 1.8-2-1.8-2 1.8-2-1.8-2 1.8Z" fill={INK.WHITE} />
    <Path d="M28.5 15.4V13.2a2.2 2.2 0 0 1 4.4 0v1.5a.7.7 0 0 1-.7.7Z" fill={INK.WHITE} />
    <Path d="M26.5 11H30.7" />
    <Path d="M16.8 13.6h1.8v1.9h1.9v1.8h-1.9v1.9h-1.8v-1.9h-1.9v-1.8h1.9Z" fill={INK.YELLOW} stroke="none" />
    <G fill={INK.MINT} stroke="none">
      <Rect x={15} y={21.2} width={10.5} height={1.5} rx={0.75} />
      <Rect x={15} y={24.4} width={6} height={1.5} rx={0.75} />
      <Rect x={15} y={27.6} width={6} height={1.5} rx={0.75} />
    </G>
    <Circle cx={28.4} cy={28.6} r={5.4} fill={INK.MINT} />
    <Circle cx={28.4} cy={28.6} r={3.7} fill={INK.WHITE} />
    <Path d={dollar(28.4, 28.6, 1.4)} stroke={INK.YELLOW} />
  </G>
);

/** How a paper receipt reaches the person: by post, or at the hospital. */
export const PaymentSelectRequest = ({ type, active }: { type?: string | null; active?: boolean }) => (
  <Canvas box={[45, 45]}>
    <Circle cx={22.5} cy={22.5} r={22} fill={INK.WHITE} stroke={active === true ? INK.TEAL : '#DADADA'} />
    {type === 'delivery' ? courier : receipt}
  </Canvas>
);
