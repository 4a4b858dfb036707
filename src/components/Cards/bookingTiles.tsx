/*
 * Draws the tiles for picking a time, a zone or a date, and a blank ticket. Each tile takes off
 * its own props and hands the rest to `styled` with its entry of LOOK, then puts the resulting
 * container style on Default and the text style on its words. The tiles keep no state: whoever
 * renders them decides what is active or disabled. The ticket stands apart and shares just the
 * screen width and the colours.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Checkbox } from '@/components/Checkbox';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Default } from './Default';

/**
 * `disabled` changes the look alone. The tiles are plain views, so whatever wraps them has to hold
 * back the press.
 */
interface TileProps {
  /** Chosen. */
  isActive?: boolean;
  /** Can't be chosen. */
  disabled?: boolean;
  width?: number;
  /**
   * A least height, so that large text makes the tile grow; 0 or nothing takes the one from LOOK.
   */
  height?: number;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

const { FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

interface TileLook {
  width: number;
  height: number;
  /**
   * The font size, from which the line height is worked out too.
   */
  size: number;
  borderRadius: number;
  /**
   * Worn while the tile is chosen. The colours of the other states are the same for the three
   * kinds and stand in `styled`.
   */
  active: { backgroundColor: string; borderColor: string; color: string };
}

const FILLED = { backgroundColor: GREEN.PERSIAN, borderColor: GRAY.GAINSBORO_PASTEL, color: WHITE.WHITE };
const OUTLINED = { backgroundColor: WHITE.AZURE, borderColor: GREEN.PERSIAN, color: GREEN.PERSIAN };
/**
 * On a screen 400 wide a slot is 112 by 40, so three in a row take 336 and leave 64 for gaps and
 * margins.
 */
const SLOT = { width: WIDTH * 0.28, height: WIDTH * 0.1, borderRadius: 8 };

/**
 * `satisfies` checks the entries but keeps their names, so a misspelt key fails the type check; a
 * Record annotation would let it through.
 */
const LOOK = {
  time: { ...SLOT, size: SIZE.S18, active: OUTLINED },
  zone: { ...SLOT, size: SIZE.S21, active: FILLED },
  date: { width: 60, height: 100, borderRadius: 12, size: SIZE.S23, active: FILLED },
} satisfies Record<string, TileLook>;

/**
 * Active beats disabled: a tile with both gets the active colours, not the grey ground. Custom
 * styles come last and win. The line height follows the look's size and not a custom fontSize:
 * with a size of 18 it is 27, so a custom text of 30 needs its own lineHeight.
 */
export const styled = (props: TileProps, look: TileLook) => {
  const { isActive, disabled } = props;
  return {
    container: StyleSheet.flatten([
      {
        alignItems: 'center',
        justifyContent: 'center',
        width: props.width || look.width,
        minHeight: props.height || look.height,
        borderWidth: 1,
        borderRadius: look.borderRadius,
        borderColor: isActive ? look.active.borderColor : GRAY.GAINSBORO_PASTEL,
        backgroundColor: isActive ? look.active.backgroundColor : disabled ? GRAY.GAINSBORO : WHITE.WHITE,
      },
      props.customStyle,
    ]) as ViewStyle,
    textStyled: StyleSheet.flatten([
      {
        fontSize: look.size,
        lineHeight: Math.round(look.size * 1.5),
        fontFamily: isActive ? FAMILY.BOLD : FAMILY.REGULAR,
        color: isActive ? look.active.color : GRAY.DARK_SHADE,
        textAlign: 'center',
      },
      props.customTextStyle,
    ]) as TextStyle,
  };
};

/** Marks a time that can be booked. */
const FreeDot = ({ color = GREEN.PERSIAN }: { color?: TextStyle['color'] }) => (
  <Svg width={12} height={12} viewBox="0 0 12 12">
    <Circle cx={6} cy={6} r={5.5} fill={color} />
  </Svg>
);

/**
 * The dot goes away when the time is disabled. On an active tile it takes the final text colour,
 * custom one included; otherwise it gets undefined, which lets FreeDot's own default apply.
 */
export const SelectTime = ({ title, ...props }: TileProps & { title?: string | null }) => {
  const { container, textStyled } = styled(props, LOOK.time);
  return (
    <Default isDisableShadow customStyle={[{ flexDirection: 'row', gap: 6 }, container]}>
      {!props.disabled && <FreeDot color={props.isActive ? textStyled.color : undefined} />}
      <Typography.Default customStyle={textStyled}>{title}</Typography.Default>
    </Default>
  );
};

/**
 * Has no dot, so a disabled zone shows by its grey ground alone.
 */
export const SelectZone = ({ title, ...props }: TileProps & { title?: string | null }) => {
  const { container, textStyled } = styled(props, LOOK.zone);
  return (
    <Default isDisableShadow customStyle={container}>
      <Typography.Default title={title} customStyle={textStyled} />
    </Default>
  );
};

export interface SelectDateProps extends TileProps {
  day?: string | number | null;
  month?: string | null;
  /**
   * Goes to the checkbox, which is there only while the date is active. Choosing an inactive date
   * is up to whatever wraps the tile.
   */
  onPress?: () => void;
  tintColor?: string;
}

export const SelectDate = ({ day, month, onPress, tintColor, ...props }: SelectDateProps) => {
  const { container, textStyled } = styled(props, LOOK.date);
  return (
    <Default isDisableShadow customStyle={container}>
      {props.isActive && (
        <Checkbox.Default type="checkbox" value fillColor={WHITE.WHITE} tintColor={tintColor} onPress={onPress} />
      )}
      <Typography.Default customStyle={textStyled}>{day}</Typography.Default>
      <Typography.Default title={month} customStyle={textStyled} />
    </Default>
  );
};

/** A blank ticket, notched at both sides. */
export const Appointment = () => (
  <View style={ticket.whole}>
    <View style={[ticket.part, ticket.top]} />
    <View style={ticket.strip}>
      <View style={[ticket.notch, { marginLeft: -WIDTH * 0.04 }]} />
      <View style={[ticket.notch, { marginRight: -WIDTH * 0.04 }]} />
    </View>
    <View style={[ticket.part, ticket.bottom]} />
  </View>
);

/**
 * On a screen 400 wide the ticket is 352 by 360. The notches make the strip 30 high, and the other
 * 330 split 2 to 1 into 220 and 110. Each notch is pushed out by 16, so 14 of its 30 bite into the
 * ticket.
 */
const ticket = StyleSheet.create({
  whole: { width: WIDTH * 0.88, height: WIDTH * 0.9 },
  part: { backgroundColor: WHITE.WHITE, boxShadow: '0px 2px 2.62px 0px rgba(0, 0, 0, 0.23)' },
  top: { flex: 2, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  bottom: { flex: 1, borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  strip: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: WHITE.WHITE },
  notch: { width: 30, height: 30, borderRadius: 20, backgroundColor: '#f0f0f0' },
});
