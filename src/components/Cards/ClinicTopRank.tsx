/*
 * Draws a clinic as a pressable tile: a round icon beside a caption and the clinic's name, over a
 * background picture. One type key switches between the ordinary look and that of the
 * teleconsultation; everything else comes straight from the props.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Press } from '@/components/base/Press';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

export interface ClinicTopRankProps {
  title?: string | null;
  image_uri?: string | null;
  onPressClinic?: () => void;
  disabled?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /** "TELE" for the look of the teleconsultation. */
  typeKey?: string;
}

const { FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
/**
 * Scales with the screen: a width of 400 gives 44. The same number is the corner radius, more than
 * half the side, which makes the icon a circle.
 */
const ICON = STYLES.DIMENSIONS_WIDTH * 0.11;
const BACKGROUND = require('@/assets/images/mock/BgClinicTopRank.png');
const NO_ICON = require('@/assets/images/icons/stethoscope.png');

export const ClinicTopRank = ({
  title,
  image_uri,
  onPressClinic,
  disabled,
  customStyle,
  typeKey,
}: ClinicTopRankProps) => {
  // An exact match: any other key, or none, gives the ordinary look.
  const tele = typeKey === 'TELE';
  // The ordinary tile is 246 wide, while the teleconsultation sets no width of its own.
  // `customStyle` comes last, so the caller can override either. An empty name shows as "-", just
  // like a missing one.
  return (
    <Press onPress={onPressClinic} disabled={disabled} style={[styles.tile, !tele && { width: 246 }, customStyle]}>
      <ImageBackground source={BACKGROUND} resizeMode="cover" style={[styles.frame, tele && styles.teleFrame]}>
        <View style={styles.icon}>
          <Images.Default src={image_uri} srcError={NO_ICON} resizeMode="cover" />
        </View>
        <View style={{ flexShrink: 1 }}>
          <Typography.Default title="appointment.clinic" size={SIZE.S16} fontFamily={FAMILY.MEDIUM} />
          <Typography.Default title={title || '-'} size={SIZE.S20} fontWeight="700" color={GRAY.DIM_GRAY} />
        </View>
      </ImageBackground>
    </Press>
  );
};

/**
 * `flexGrow` lets the frame fill a tile that is taller than its content, so the border stays at
 * the tile's edge. `row-reverse` in `teleFrame` moves the icon to the right of the text.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 64, borderRadius: 8, backgroundColor: WHITE.WHITE },
  frame: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: GREEN.BERMUDA,
    borderRadius: 8,
    overflow: 'hidden',
  },
  teleFrame: { flexDirection: 'row-reverse', justifyContent: 'center', borderColor: '#44C6C7' },
  icon: {
    width: ICON,
    height: ICON,
    borderWidth: 1,
    borderColor: GREEN.BERMUDA,
    borderRadius: ICON,
    overflow: 'hidden',
  },
});
