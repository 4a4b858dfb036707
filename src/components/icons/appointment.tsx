/*
 * Turns a status or a kind of card, given as a plain string, into a coloured drawing.
 * SmartNavigate picks the drawing by kind; for appointments and visits it hands `iconsKey` on to
 * YourAppointmentStatus, which takes its colour from selectTheme and its shape from glyph. The
 * colour is set once on a group, and the dashed frame and the glyph inherit it. The other known
 * cards are fixed elements in a smaller frame.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { STYLES } from '@/constants/styles';
import { Typography } from '../Typography';
import { Canvas, INK, ROUND_LINE } from './Canvas';
import { checkInCircle } from './shapes';

/** The colour of an appointment's status. */
export const selectTheme = (status?: string | null): string => {
  // Matching is exact and case-sensitive: 'confirmed', null and a missing status all end in black.
  switch (status) {
    case 'WAITING':
      return STYLES.ORANGE.YELLOW;
    case 'APPROVED':
    case 'CONFIRMED':
      return STYLES.GREEN.PERSIAN;
    case 'CANCELLED':
      return STYLES.RED.ORANGE;
    default:
      return STYLES.BLACK;
  }
};

/**
 * Shape and colour are chosen apart. APPROVED and CONFIRMED share a colour, but APPROVED falls to
 * the check mark here, together with WAITING and unknown values.
 */
const glyph = (status?: string | null) => {
  switch (status) {
    case 'CONFIRMED':
      return (
        <>
          <Path d="M15 12.4h-1.3A1.7 1.7 0 0 0 12 14.1v3.4a5 5 0 0 0 10 0v-3.4a1.7 1.7 0 0 0-1.7-1.7H19" />
          <Path d="M17 22.5v1.6a5.5 5.5 0 0 0 11 0V23" />
          <Circle cx={28} cy={20.5} r={2.5} />
        </>
      );
    case 'CANCELLED':
      return (
        <>
          <Circle cx={21} cy={21} r={9} />
          <Path d="M19 19l4 4M23 19l-4 4" />
        </>
      );
    default:
      return <Path d={checkInCircle(21, 21, 9)} />;
  }
};

export interface YourAppointmentStatusProps {
  statusKey?: string | null;
  width?: number;
  height?: number;
}

/**
 * The frame starts at 0.5 and is 41 wide, so a line one unit thick fills the box of 42 exactly
 * without being cut at the edges.
 */
export const YourAppointmentStatus = ({ statusKey, width, height }: YourAppointmentStatusProps) => (
  <Canvas box={[42, 42]} width={width} height={height}>
    <G stroke={selectTheme(statusKey)}>
      <Rect x={0.5} y={0.5} width={41} height={41} rx={8.5} fill={INK.WHITE} strokeDasharray="4 4" />
      <G {...ROUND_LINE}>{glyph(statusKey)}</G>
    </G>
  </Canvas>
);

const SmallFrame = ({ color, children }: { color: string; children: ReactNode }) => (
  <Canvas box={[24, 25]}>
    <Rect x={0.5} y={1} width={23} height={23} rx={5.5} fill={INK.WHITE} stroke={color} strokeDasharray="2 2" />
    {children}
  </Canvas>
);

/**
 * Built once when the module loads and reused, so nothing in it can depend on props.
 */
const wallet = (
  <SmallFrame color={INK.TEAL}>
    <Path
      {...ROUND_LINE}
      d={
        'M6 11V8.6A1.9 1.9 0 0 1 7.9 6.7H15.5V9.3M6.6 9.3H16.4A1.8 1.8 0 0 1 18.2 11.1V16.6A1.8 1.8 0 0 1 16.4 18.4H12.6' +
        'M18.2 12.5H15.9A1.4 1.4 0 0 0 15.9 15.3H18.2' +
        'M5.4 14.6C5.4 13.4 9.8 13.4 9.8 14.6S5.4 15.8 5.4 14.6V17.8C5.4 19 9.8 19 9.8 17.8V14.6'
      }
      stroke={INK.MINT}
    />
  </SmallFrame>
);

const hourglass = (
  <SmallFrame color={INK.ORANGE}>
    <Path
      {...ROUND_LINE}
      d={
        'M9.6 9.2h4.8M9.6 15.8h4.8M10.4 9.2c0 3.3 3.2 3.3 3.2 6.6M13.6 9.2c0 3.3-3.2 3.3-3.2 6.6' +
        'M5.2 10A7.2 7.2 0 0 1 18.2 8.9M19.2 11.7v.01M18.8 15A7.2 7.2 0 0 1 5.8 16.1M4.8 13.3v.01'
      }
      stroke={INK.ORANGE}
    />
  </SmallFrame>
);

/** The icon of a card that tells the next step; a card of an unknown kind shows the name of its kind. */
export const SmartNavigate = ({ type, iconsKey }: { type?: string | null; iconsKey?: string | null }) => {
  switch (type) {
    case 'appointments':
    case 'today_visits':
      return <YourAppointmentStatus statusKey={iconsKey} width={30} height={30} />;
    case 'payments':
      return wallet;
    case 'doctor_queues':
      return hourglass;
    default:
      return <Typography.Default title={type} />;
  }
};
