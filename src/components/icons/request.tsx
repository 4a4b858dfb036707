/*
 * Draws the steps of a delivery request, each in a reached and an unreached look. `active` counts
 * by truthiness alone, and palette turns it into an outline and two fills: dark with colours, or
 * silver with white. Both states share the same shapes, so a step changes only its colours. The
 * parcel has a third look for a cancelled request, which overrides the other two and also serves
 * as an icon of its own.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, INK } from './Canvas';

/** `active` and `cancelled` may be the time at which a step was reached. */
export interface StepIconProps {
  width?: number;
  height?: number;
  /**
   * A timestamp or `true` counts as reached; null, an empty string and 0 do not.
   */
  active?: unknown;
}

const palette = (active: unknown) => ({
  outline: active ? INK.DARK : INK.SILVER,
  mint: active ? INK.MINT : INK.WHITE,
  yellow: active ? INK.YELLOW : INK.WHITE,
});

export const HospitalStatus = ({ width, height, active }: StepIconProps) => {
  const { outline } = palette(active);
  // The palette's unreached fill is white and would vanish on the white walls, so details fall
  // back to silver instead.
  const detail = active ? INK.MINT : INK.SILVER;
  return (
    <Canvas box={[20, 20]} width={width} height={height}>
      <Path
        d="M2.5 18.2V8.4a1.6 1.6 0 0 1 1.6-1.6H15.9a1.6 1.6 0 0 1 1.6 1.6V18.2H12.2L11.8 17.7H8.2L7.8 18.2Z"
        fill={INK.WHITE}
        stroke={outline}
        strokeLinejoin="round"
      />
      <Rect x={6.6} y={1.8} width={6.8} height={6.2} rx={1.4} fill={INK.WHITE} stroke={outline} />
      <Path d="M9.3 3.2h1.4v1h1v1.4h-1v1H9.3v-1h-1V4.2h1Z" fill={active ? INK.YELLOW : INK.SILVER} />
      <G stroke={detail} strokeWidth={0.8}>
        <Rect x={8.9} y={9.9} width={2.2} height={1.8} />
        {[4.4, 13.6].map((x) => [10, 13.6].map((y) => <Rect key={`${x} ${y}`} x={x} y={y} width={2} height={2} />))}
      </G>
      <Path d="M8.2 17.7V14.5a.7.7 0 0 1 .7-.7h2.2a.7.7 0 0 1 .7.7v3.2Z" fill={outline} />
    </Canvas>
  );
};

/**
 * Painted from back to front: the open flap, the letter, then the side and bottom folds, which
 * cover the letter's lower part and make it seem to stick out of the envelope.
 */
export const EmailStatus = ({ width, height, active }: StepIconProps) => {
  const { outline, mint } = palette(active);
  return (
    <Canvas box={[20, 20]} width={width} height={height}>
      <G stroke={outline} strokeLinejoin="round">
        <Path d="M2 8.3L9.1 2.3a1.4 1.4 0 0 1 1.8 0L18 8.3L10 14.6Z" fill={mint} />
        <Path d="M4.6 5.4H15.4V13H4.6Z" fill={INK.WHITE} />
        <Path d="M2 8.3L8.7 13.2L2 18ZM18 8.3L11.3 13.2L18 18Z" fill={mint} />
        <Path d="M2 18L9.2 12.6a1.4 1.4 0 0 1 1.6 0L18 18Z" fill={mint} />
      </G>
      <G fill={active ? INK.YELLOW : INK.SILVER}>
        <Rect x={6.7} y={6.9} width={6.6} height={0.9} rx={0.45} />
        <Rect x={6.7} y={8.6} width={6.6} height={0.9} rx={0.45} />
        <Rect x={8} y={10.3} width={4} height={0.9} rx={0.45} />
      </G>
    </Canvas>
  );
};

/**
 * The cargo box is painted after the cab and the right wheel, and the left wheel after the box, so
 * that each overlaps what lies behind it. The speed lines turn white when the step isn't reached,
 * not silver like the outline.
 */
export const DeliveryStatus = ({ width, height, active }: StepIconProps) => {
  const { outline, mint } = palette(active);
  const hub = active ? INK.YELLOW : INK.WHITE;
  return (
    <Canvas box={[24, 22]} width={width} height={height}>
      <G fill={active ? INK.DARK : INK.WHITE}>
        <Rect x={0.6} y={6} width={3.6} height={0.9} rx={0.45} />
        <Rect x={0.2} y={9.2} width={3.2} height={0.9} rx={0.45} />
        <Rect x={0.8} y={12.4} width={2} height={0.9} rx={0.45} />
      </G>
      <G stroke={outline} strokeLinejoin="round">
        <Path d="M14 11.6h7.9a1.2 1.2 0 0 1 1.2 1.2v4.6H14Z" fill={mint} />
        <Path d="M14 6.4h4.4a1.6 1.6 0 0 1 1.4.8l2.4 4.4H14Z" fill={INK.WHITE} />
        <Path d="M14.6 4.6h2.6v1.8h-2.6Z" fill={mint} />
      </G>
      <Circle cx={18.8} cy={17.6} r={2.3} fill={outline} />
      <Circle cx={18.8} cy={17.6} r={0.9} fill={hub} />
      <Path
        d="M5.6 3.6H15a.9.9 0 0 1 .9 1.1L13.6 16.5a1.1 1.1 0 0 1-1.1.9H3.4a.9.9 0 0 1-.9-1.1L4.6 4.4A1 1 0 0 1 5.6 3.6Z"
        fill={mint}
        stroke={outline}
      />
      <Circle cx={7.2} cy={17.6} r={2.3} fill={outline} />
      <Circle cx={7.2} cy={17.6} r={0.9} fill={hub} />
      <Path d="M5.6 7h8.6l-.2 1H5.4ZM5.2 9.4h5.4l-.2 1H5Z" fill={active ? '#58595B' : INK.SILVER} />
    </Canvas>
  );
};

/**
 * Colours are given by role, so the caller decides what a state looks like and Parcel knows
 * nothing of states.
 */
interface ParcelProps {
  size: number;
  outline: string;
  tape: string;
  bars: string;
  badge: string;
}

/**
 * The tape follows `size`, the badge does not. With size 17 the box spans 2 to 19 and the tape 8.1
 * to 12.9, its notch at 10.5, the middle. With size 16 the tape runs from 7.6 to 12.4 with its
 * notch at 10. The badge stays centred on 17 17, so the marks drawn over it by the callers must be
 * placed around that point.
 */
const Parcel = ({ size, outline, tape, bars, badge }: ParcelProps) => (
  <>
    <G stroke={outline} strokeLinejoin="round">
      <Rect x={2} y={2} width={size} height={size} rx={1.6} fill={INK.WHITE} />
      <Path d={`M${size / 2 - 0.4} 2h4.8v7.2L${size / 2 + 2} 7.4 ${size / 2 - 0.4} 9.2Z`} fill={tape} />
    </G>
    <G fill={bars}>
      <Rect x={4.4} y={size - 3} width={5} height={1.1} rx={0.55} />
      <Rect x={4.4} y={size - 0.9} width={3.4} height={1.1} rx={0.55} />
    </G>
    <Circle cx={17} cy={17} r={5} fill={badge} stroke={outline} strokeWidth={0.7} />
  </>
);

/**
 * Shared by DeliveryBoxStatus and RequestCancel. The cross is centred on 17 17, the middle of the
 * badge, and comes after the parcel so as to lie on top.
 */
const cancelledParcel = (
  <>
    <Parcel size={16} outline={INK.DARK} tape={INK.CORAL} bars={INK.CORAL} badge={INK.CORAL} />
    <Path
      d="M17 16.1l1.5-1.5.9.9-1.5 1.5 1.5 1.5-.9.9-1.5-1.5-1.5 1.5-.9-.9 1.5-1.5-1.5-1.5.9-.9Z"
      fill={INK.WHITE}
      stroke={INK.DARK}
      strokeWidth={0.5}
      strokeLinejoin="round"
    />
  </>
);

export const DeliveryBoxStatus = ({ width, height, active, cancelled }: StepIconProps & { cancelled?: unknown }) => {
  // Checked before `active`, so a request that had reached this step and was then cancelled shows
  // as cancelled. The given width and height aren't used on this path.
  if (cancelled) return <Canvas box={[23, 23]}>{cancelledParcel}</Canvas>;
  const { outline, mint, yellow } = palette(active);
  return (
    <Canvas box={[23, 23]} width={width} height={height}>
      <Parcel size={17} outline={outline} tape={yellow} bars={yellow} badge={mint} />
      <Path
        d="M14.2 17.2l1-1 1.2 1.2 2.5-2.5 1 1-3.5 3.5Z"
        fill={INK.WHITE}
        stroke={outline}
        strokeWidth={0.6}
        strokeLinejoin="round"
      />
    </Canvas>
  );
};

/**
 * This canvas is one unit lower than the parcel's usual 23. With its stroke the badge reaches down
 * to 17 + 5 + 0.35 = 22.35; moved up by 0.75 it ends at 21.6 and fits into 22.
 */
export const RequestCancel = () => (
  <Canvas box={[23, 22]}>
    <G transform="translate(0 -0.75)">{cancelledParcel}</G>
  </Canvas>
);
