import type { ReactNode } from 'react';
import { Circle, G, Line, Path, Rect } from 'react-native-svg';
import { Canvas, INK } from './Canvas';
import { dollar, heart } from './shapes';

const Disc = ({ fill = INK.WHITE }: { fill?: string }) => (
  <Rect x={1} y={1} width={40} height={40} rx={20} fill={fill} stroke={INK.TEAL} />
);

const bill = (
  <Canvas box={[42, 41]}>
    <Rect x={1} y={0.851562} width={40} height={39.1489} rx={19.5745} fill={INK.WHITE} stroke={INK.TEAL} />
    <Path
      d="M12.4 27.7V13a1.1 1.1 0 0 1 1.1-1.1H26.4a1.1 1.1 0 0 1 1.1 1.1V29a2.6 2.6 0 0 1-2.6 2.6Z"
      fill={INK.WHITE}
    />
    <Path d="M8.8 27.7H21.6C21.6 30 22.6 31.6 24.3 31.6H12C10 31.6 8.8 30 8.8 27.7Z" fill={INK.MINT} />
    {[16.05, 19.85, 23.65].map((y) => (
      <Circle key={y} cx={16.05} cy={y} r={0.7} fill={INK.YELLOW} stroke={INK.DARK} strokeWidth={0.5} />
    ))}
    <Path d="M18.4 16.05h5.7M18.4 19.85h6.7M18.4 23.65h6.7" stroke={INK.DARK} strokeWidth={0.8} strokeLinecap="round" />
    <Circle cx={28.75} cy={13} r={5.4} fill={INK.YELLOW} />
    <G stroke={INK.DARK} strokeWidth={0.8} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M12.4 27.7V13a1.1 1.1 0 0 1 1.1-1.1H23.5M27.5 18.3V29a2.6 2.6 0 0 1-2.6 2.6H12C10 31.6 8.8 30 8.8 27.7H21.6C21.6 30 22.6 31.6 24.3 31.6" />
      <Circle cx={28.75} cy={13} r={5.4} />
      <Path d={dollar(28.75, 13, 1.7)} />
    </G>
  </Canvas>
);

const queueTicket = (
  <Canvas box={[42, 42]}>
    <Disc />
    <Path
      d="M11.5 10.1H30.3V33.4l-1.57-2-1.57 2-1.56-2-1.57 2-1.57-2-1.56 2-1.57-2-1.57 2-1.56-2-1.57 2-1.57-2-1.56 2Z"
      fill={INK.WHITE}
      stroke={INK.DARK}
      strokeLinejoin="round"
    />
    <Path d="M15.3 28.36h12.1M16.2 26.83h10.3" stroke={INK.DARK} strokeWidth={0.7} strokeLinecap="round" />
    <Rect x={13.59} y={12.6} width={4.3} height={0.52} rx={0.26} fill={INK.DARK} />
    <Rect x={13.59} y={14.2} width={6} height={0.52} rx={0.26} fill={INK.DARK} />
    <Circle cx={29.97} cy={11.31} r={4.31} fill={INK.WHITE} />
    <Path
      d="M33 9.2A3.7 3.7 0 1 1 30.6 7.67M29.8 6.85l.8.82-1.05.55"
      stroke={INK.DARK}
      strokeWidth={0.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <G stroke={INK.DARK} strokeWidth={0.3}>
      <Path d="M28.75 9.8c0 1 .9 1.2.9 1.5s-.9.5-.9 1.5h2.5c0-1-.9-1.2-.9-1.5s.9-.5.9-1.5Z" fill={INK.WHITE} />
      <Path d="M29.2 10.45h1.6L30 11.2ZM28.95 12.8c.2-.6.6-.8 1.05-.8s.85.2 1.05.8Z" fill={INK.MINT} stroke="none" />
      <Line x1={30} y1={11} x2={30} y2={12.2} stroke={INK.MINT} />
      <Rect x={28.2} y={9} width={3.6} height={0.8} rx={0.3} fill={INK.YELLOW} />
      <Rect x={28.2} y={12.8} width={3.6} height={0.8} rx={0.3} fill={INK.YELLOW} />
    </G>
    <Path
      d="M15.1 23L16.9 19.2 18.7 23M15.8 21.8h2.2M20.6 19.9l1.1-.7V23M23.4 20.1c.2-1.2 2.4-1.2 2.4.2 0 1-2.4 1.7-2.4 2.7h2.4"
      stroke={INK.MINT}
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Canvas>
);

/** A line in one colour with an outline in another. */
const Tube = ({ d, color }: { d: string; color: string }) => (
  <>
    <Path d={d} stroke={INK.DARK} strokeWidth={2.4} strokeLinejoin="round" />
    <Path d={d} stroke={color} strokeWidth={1.1} strokeLinejoin="round" />
  </>
);

const stethoscope = (
  <Canvas box={[42, 42]}>
    <Disc fill="none" />
    <Path d={heart(18.4, 20.7, 13.8, 12.1)} fill={INK.YELLOW} stroke={INK.DARK} strokeLinejoin="round" />
    <Tube d="M15.25 20.4V29c0 5.6 7.6 5.6 7.6 1 0-1.4.8-2.4 1.8-2.4" color={INK.MINT} />
    <Tube
      d="M12.4 12.3C9.8 11.8 9.4 14 9.9 15.6 10.8 18.6 12.6 20 15.25 20S19.7 18.6 20.6 15.6C21.1 14 20.7 11.8 18.1 12.3"
      color={INK.WHITE}
    />
    <Rect x={11.7} y={10.1} width={1.4} height={4} rx={0.7} fill={INK.YELLOW} stroke={INK.DARK} strokeWidth={0.6} />
    <Rect x={17.4} y={10.1} width={1.4} height={4} rx={0.7} fill={INK.YELLOW} stroke={INK.DARK} strokeWidth={0.6} />
    <Circle cx={25.3} cy={27.6} r={1.65} fill={INK.WHITE} stroke={INK.DARK} />
  </Canvas>
);

const hospital = (
  <Canvas box={[42, 42]}>
    <Disc />
    <G stroke={INK.DARK} strokeWidth={0.7} strokeLinejoin="round">
      <Rect x={9} y={14.33} width={24} height={18.67} rx={1} fill={INK.WHITE} />
      <Rect x={6.33} y={11} width={29.34} height={5} rx={1} fill={INK.MINT} />
      <Rect x={18.33} y={27.67} width={5.34} height={5.33} strokeWidth={0.6} fill={INK.YELLOW} />
    </G>
    {[11.67, 22.33].map((x) =>
      [18.33, 22.33].map((y) => <Rect key={`${x} ${y}`} x={x} y={y} width={8} height={2.67} rx={1} fill={INK.MINT} />),
    )}
    <Circle cx={21} cy={13} r={4.3} fill={INK.WHITE} stroke={INK.DARK} strokeWidth={0.6} />
    <Path d="M20.1 10.4h1.8v1.7h1.7v1.8h-1.7v1.7h-1.8v-1.7h-1.7v-1.8h1.7Z" fill={INK.YELLOW} />
  </Canvas>
);

const CATEGORIES = new Map<string | null | undefined, ReactNode>([
  ['finance', bill],
  ['queue', queueTicket],
  ['health', stethoscope],
]);

/** The category of a notification. */
export const Notification = ({ type }: { type?: string | null }) => CATEGORIES.get(type) ?? hospital;
