/*
 * Fixed line drawings, each laid out in the units of its own Canvas box. Later elements paint over
 * earlier ones, so the order inside a drawing is part of its look. Where an icon takes a width and
 * height they go straight to Canvas, and the coordinates stay as they are. Hearts come from one
 * shared outline, fitted to a given corner and size.
 */
import { Circle, G, Line, Path } from 'react-native-svg';
import { Canvas, INK, ROUND_LINE } from './Canvas';
import { heart } from './shapes';

interface SizeProps {
  width?: number;
  height?: number;
}

/**
 * Degrees, a full turn in steps of 45. Each value is also the React key of its spike, so no angle
 * may occur twice.
 */
const SPIKES = [0, 45, 90, 135, 180, 225, 270, 315];

/**
 * A spike is drawn along the x axis, turned about the origin and only then moved to the centre of
 * the body; with the two transforms swapped, it would circle the corner of the canvas. Its line
 * starts at 3.8, just inside the body's radius of 3.85, and the body is painted last to hide that
 * end.
 */
export const Thermometer = ({ width, height }: SizeProps) => (
  <Canvas box={[48, 48]} width={width} height={height}>
    <Circle cx={24.3} cy={23.55} r={23} fill={INK.WHITE} stroke={INK.TEAL} />
    <G stroke={INK.DARK} fill={INK.MINT}>
      {SPIKES.map((angle) => (
        <G key={angle} transform={`translate(19.06 20.56) rotate(${angle})`}>
          <Line x1={3.8} y1={0} x2={6.6} y2={0} />
          <Circle cx={7.2} cy={0} r={1.1} />
        </G>
      ))}
      <Circle cx={19.06} cy={20.56} r={3.85} />
    </G>
    <G stroke={INK.DARK}>
      <Path d="M29.65 13.6a2.6 2.6 0 0 1 5.2 0V28.16A4.85 4.85 0 1 1 29.65 28.16Z" fill={INK.YELLOW} />
      <Path d="M32.25 14.5V30.5" strokeLinecap="round" />
      <Circle cx={32.25} cy={32.25} r={1.7} fill={INK.WHITE} />
    </G>
  </Canvas>
);

/** Solid in the tint; without one, an empty heart. */
export const Heart = ({ tintColor }: { tintColor?: string | false }) => (
  <Canvas box={[18, 16]}>
    <Path
      {...ROUND_LINE}
      d={heart(1.5, 1.2, 15, 13.6)}
      fill={tintColor || INK.WHITE}
      stroke={tintColor || INK.SILVER}
    />
  </Canvas>
);

export const HeartModal = ({ isHasCheck }: { isHasCheck?: boolean }) => (
  <Canvas box={[24, 24]}>
    <Path {...ROUND_LINE} d={heart(3, 4, 18, 16)} stroke={INK.NEAR_WHITE} />
    {isHasCheck === true && <Path {...ROUND_LINE} d="M10.1 11.6l1.3 1.3 2.5-2.3" stroke={INK.WHITE} />}
  </Canvas>
);

export const Saveimage = () => (
  <Canvas box={[21, 20]}>
    <Path
      {...ROUND_LINE}
      d="M10.5 2.5V14.2M3 14.2v1.3a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-1.3M6.3 10l4.2 4.2 4.2-4.2"
      stroke={INK.TEAL}
    />
  </Canvas>
);

export const SaveimageRound = () => (
  <Canvas box={[24, 24]}>
    <G {...ROUND_LINE}>
      <Path d="M10 11l2 2 2-2M12 8v5" stroke={INK.NEAR_WHITE} />
      <Circle cx={12} cy={12} r={9} stroke={INK.WHITE} />
      <Path d="M8 15c.6.7 1.4 1 2.4 1h3.2c1 0 1.8-.3 2.4-1" stroke={INK.WHITE} />
    </G>
  </Canvas>
);

/**
 * The outline ends at its starting point, 5.2 7.9, so that it can be filled as well as stroked.
 */
const HANDSET =
  'M5.2 7.9L2.8 9.6C1.1 10.8.3 12.7.8 14.7C2.9 22.7 9.2 29.2 17.1 31.3C19.1 31.8 21.1 31 22.2 29.3' +
  'L23.4 27.4C24.1 26.3 23.8 24.8 22.7 24.1L18.7 21.5C17.6 20.8 16.3 21 15.5 22L14.2 23.6' +
  'C11.4 22.1 9.2 19.8 7.9 17L9.7 15.8C10.7 15.1 11.1 13.7 10.5 12.6L8.4 8.7C7.8 7.5 6.3 7.1 5.2 7.9Z';

export const CallHistory = ({ width, height }: SizeProps) => (
  <Canvas box={[27, 32]} width={width} height={height}>
    <G stroke={INK.DARK} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M10 7V4a2.5 2.5 0 0 1 2.5-2.5h7.8A2.5 2.5 0 0 1 22.8 4v16.3" />
      <Path d="M13 12.5a6.8 6.8 0 0 1 6.8 6.8h-2.4a4.4 4.4 0 0 0-4.4-4.4Z" fill={INK.YELLOW} />
      <Path d={HANDSET} fill={INK.MINT} />
      <Path d="M14.5 6.5a11 11.9 0 0 1 11 11.9h-2.4a8.6 9.5 0 0 0-8.6-9.5Z" fill={INK.YELLOW} />
    </G>
  </Canvas>
);

/** Left edge of each tube and how high its liquid stands. */
const TUBES = [
  [2.1, 7.38],
  [9.3, 7.38],
  [16.55, 8.89],
];

/**
 * Each tube is painted as glass, liquid, then outline, so the liquid can't cover the edge. y grows
 * downwards: a larger level means less liquid. For the first tube, x = 2.1 puts the walls at 3.2
 * and 7.4 and the rim from 2.5 to 8.1, with liquid from 7.38 down.
 */
export const TestTube = () => (
  <Canvas box={[25, 18]}>
    {TUBES.map(([x, level]) => (
      <G key={x}>
        <Path d={`M${x + 1.1} 1.6V14.15a2.1 2.1 0 0 0 4.2 0V1.6Z`} fill={INK.WHITE} />
        <Path d={`M${x + 1.1} ${level}V14.15a2.1 2.1 0 0 0 4.2 0V${level}Z`} fill={INK.MINT} />
        <Path
          d={`M${x + 0.4} .6h5.6v1H${x + 0.4}ZM${x + 1.1} 1.6V14.15a2.1 2.1 0 0 0 4.2 0V1.6`}
          stroke={INK.DARK}
          strokeWidth={0.8}
          strokeLinejoin="round"
        />
      </G>
    ))}
    <Path {...ROUND_LINE} strokeWidth={0.5} d="M1.2 16.8V5.32H23.8V16.8" stroke={INK.DARK} />
  </Canvas>
);
