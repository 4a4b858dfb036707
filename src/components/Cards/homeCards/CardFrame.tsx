/*
 * Gives the home cards a common frame and the small parts to fill it: a status line, labels and
 * columns that wrap. The frame stacks the logo with the number, a dashed line, the body and an
 * optional action. The body takes the spare height, which keeps the action at the bottom when
 * cards of a row are stretched alike. Nothing here keeps state; the callers pass in finished texts
 * and colours.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

/**
 * `ground` fills the card behind the rest because it is rendered first. Its radius is 1 less than
 * the card's, as it lies inside the border.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 250,
    padding: 16,
    gap: 12,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE.WHITE,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: STYLES.GRAY.GAINSBORO,
    boxShadow: '0px 4px 14px 0px rgba(2, 101, 170, 0.12)',
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 15 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  logo: { width: STYLES.DIMENSIONS_WIDTH * 0.15, height: 44 },
  number: { flexShrink: 1 },
  dashes: { height: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: BLUE.CERULEAN },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusText: { flex: 1 },
  // What has no room beside its neighbour stands below it: nobody reads a number that is broken in two.
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  column: { flexGrow: 1, maxWidth: '100%' },
  body: { flexGrow: 1, justifyContent: 'center', gap: 10 },
});

interface StatusProps {
  /**
   * Picks the icon together with `status`; neither affects the words, which come from `text` and
   * `color`.
   */
  kind?: string;
  /** The key of a visit's status. */
  status?: string | null;
  text?: string;
  color?: string;
}

/**
 * The text takes the width left over by caption and icon, so a long status wraps inside the card.
 */
export const Status = ({ kind, status, text, color }: StatusProps) => (
  <View style={styles.status}>
    <Typography.Default title="smartNavigation.appointment.status" color={GRAY.DIM_GRAY} />
    <Icons.SmartNavigate type={kind} iconsKey={status} />
    <Typography.Default
      title={text}
      size={SIZE.S22}
      fontFamily={FAMILY.BOLD}
      color={color}
      customStyle={styles.statusText}
    />
  </View>
);

export const Label = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={SIZE.S18} color={GRAY.DIM_GRAY} />
);

/**
 * Columns stay side by side while they fit: in a width of 300, 180 and 100 with the gap of 16 make
 * 296, but 180 and 120 make 316 and the second moves below.
 */
export const Columns = ({ children }: { children: ReactNode }) => <View style={styles.columns}>{children}</View>;

/**
 * Grows to share the spare width, and is held to the full line so that long content wraps. Without
 * a label no room is kept for one.
 */
export const Column = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.column}>
    {!!label && <Label title={label} />}
    {children}
  </View>
);

interface FrameProps {
  /**
   * A number is what `require` gives for a bundled picture; a string is the address of one.
   */
  logo?: string | number | null;
  /** The hospital, for whoever can't see its logo. */
  hospital?: string;
  /** The number of the visit, or of the patient. */
  number: string;
  children: ReactNode;
  /**
   * Sits below the body; without it the body reaches down to the padding.
   */
  action?: ReactNode;
}

/** What all cards of open business share: whose hospital, which visit, and the next step at the bottom. */
export const CardFrame = ({ logo, hospital, number, children, action }: FrameProps) => (
  <View style={styles.card}>
    <Image
      source={require('@/assets/images/mock/smartNavigationBG.png')}
      contentFit="fill"
      alt=""
      style={styles.ground}
    />
    <View style={styles.row}>
      <Image
        source={logo}
        contentFit="contain"
        contentPosition="left"
        transition={150}
        alt={hospital ?? ''}
        style={styles.logo}
      />
      <Typography.Default
        title={number}
        size={SIZE.S20}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        textAlign="right"
        customStyle={styles.number}
      />
    </View>
    <View style={styles.dashes} />
    <View style={styles.body}>{children}</View>
    {action}
  </View>
);
