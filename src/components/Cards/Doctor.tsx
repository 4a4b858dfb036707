/*
 * Shows a doctor's name, photo, clinic and expertise on a pressable card, with a heart laid over
 * the photo. The props go whole to useFavouriteDoctor, which returns the heart's press handler,
 * while `isFav` decides whether the heart looks liked. The heart is placed absolutely, so the card
 * keeps the measured top of the photo row in state and moves the heart along when the name wraps.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/base/Press';
import { HeartButton } from '@/components/Buttons/HeartButton';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { type Favourite, useFavouriteDoctor } from '@/hooks/useFavouriteDoctor';

export interface DoctorProps extends Favourite {
  nameDoctor?: string | null;
  titleClinic?: string | null;
  titleSkill?: string | null;
  iconDoctor?: string | null;
  iconClinic?: string | null;
  iconSkill?: string | null;
  /**
   * Runs for a press on the card outside the heart, and is held back by `disabled`.
   */
  onPressDoctor?: () => void;
  /** The heart stays pressable. */
  disabled?: boolean;
  /** True for a doctor who can't be booked here. */
  online_appointment?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

const { FAMILY, GRAY, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
/**
 * Pads the pressable area, and also counts in the heart's left offset and in the first guess of
 * the photo's top, so the three move together.
 */
const PADDING = 12;
const GAP = 10;
/** A line of it. */
const NAME = Math.round(SIZE.S20 * 1.5);
const HEART = 34;
const NO_ICON = require('@/assets/images/icons/stethoscope.png');

/**
 * A round icon beside a label and its value; an empty or missing value becomes '-'. On a screen
 * 400 wide the circle is 32 and the picture 26, which leaves a rim of 3 with the border of 1 in
 * it.
 */
const Field = ({
  icon,
  label,
  value,
  size,
}: {
  icon?: string | null;
  label: string;
  value?: string | null;
  size?: number;
}) => (
  <View style={styles.field}>
    <View style={styles.icon}>
      <Images.Default src={icon} srcError={NO_ICON} width={WIDTH * 0.065} height={WIDTH * 0.065} />
    </View>
    <View style={{ flex: 1 }}>
      <Typography.Default title={label} size={size} color={GRAY.DIM_GRAY} />
      <Typography.Default
        title={value || '-'}
        size={SIZE.S20}
        fontFamily={FAMILY.MEDIUM}
        color={GRAY.DARK_SHADE}
        numberOfLines={2}
      />
    </View>
  </View>
);

/** The heart lies beside the card's pressable area, not in it, so that screen readers reach both. */
export const Doctor = (props: DoctorProps) => {
  // The hook gets the props untouched, which is why DoctorProps extends Favourite.
  const toggle = useFavouriteDoctor(props);
  /** Of the photo, below a name of one line or more. */
  const [top, setTop] = useState(PADDING + NAME + GAP);
  // Until onLayout reports, the heart uses the guess for a one-line name: with S20 at 20 that is
  // 12 + 30 + 10 = 52. The row's y counts from the pressable area and the heart's top from the
  // card; they agree because both start at the same edge, so padding on the card would pull them
  // apart.
  return (
    <View style={[styles.card, props.customStyle]}>
      <Press onPress={props.onPressDoctor} disabled={props.disabled} style={styles.whole}>
        <View style={styles.name}>
          <Typography.Default
            title={props.nameDoctor || '-'}
            size={SIZE.S20}
            fontFamily={FAMILY.BOLD}
            fontWeight="700"
            color={STYLES.BLUE.CERULEAN}
            customStyle={{ flex: 1, minWidth: 0 }}
          />
          <Icons.Arrow width={15} height={15} rotate={180} />
        </View>
        <View style={styles.row} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
          <View style={styles.photo}>
            <Images.Default src={props.iconDoctor} isUseHeader />
          </View>
          <View style={styles.texts}>
            <Field icon={props.iconClinic} label="appointment.clinic" value={props.titleClinic} size={SIZE.S20} />
            <Field icon={props.iconSkill} label="appointment.expertise" value={props.titleSkill} size={SIZE.S18} />
            {props.online_appointment === true && (
              <Typography.Default title="appointment.doctorIsNotAvailable" size={SIZE.S18} color={GRAY.DARK_SHADE} />
            )}
          </View>
        </View>
      </Press>
      <HeartButton
        isLiked={!!props.isFav}
        onPress={toggle}
        unstable_pressDelay={50}
        dim={0.94}
        size={HEART}
        style={[styles.heart, { top: top + 6 }]}
      />
    </View>
  );
};

/**
 * Photo and texts share the row 1 to 2 until the photo reaches 120: a card 360 wide leaves 321
 * after padding and gap, so 107 and 214.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: STYLES.WHITE.WHITE, borderRadius: 8, boxShadow: '0px 2px 2.62px 0px rgba(0, 0, 0, 0.23)' },
  whole: { gap: GAP, padding: PADDING },
  row: { flexDirection: 'row', gap: 15 },
  photo: {
    flex: 1,
    maxWidth: 120,
    // Square like the picture that stands in for a photo.
    aspectRatio: 1,
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderColor: STYLES.ORANGE.YELLOW,
    borderRadius: 10,
    overflow: 'hidden',
  },
  heart: { position: 'absolute', left: PADDING + 6 },
  texts: { flex: 2, gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: {
    width: WIDTH * 0.08,
    height: WIDTH * 0.08,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: STYLES.GREEN.BERMUDA,
    borderRadius: WIDTH,
    overflow: 'hidden',
  },
});
