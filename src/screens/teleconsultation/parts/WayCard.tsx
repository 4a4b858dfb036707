/*
 * Draws a pressable card with an optional icon, a title, a detail and a round arrow at its end.
 * The whole card is the press target and the arrow is only a sign, which is also exported for use
 * elsewhere.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
/**
 * Worked out once, when the module loads: a `DIMENSIONS_WIDTH` of 390 gives about 51.
 */
const ICON = STYLES.DIMENSIONS_WIDTH * 0.13;

/**
 * The card has a minimum height, not a fixed one, so longer texts make it grow. The badge's radius
 * is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 85,
    padding: 16,
    borderRadius: 8,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  texts: { flex: 1 },
  badge: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ORANGE.YELLOW,
  },
});

/** Tells that a press leads on. */
export const ArrowBadge = () => (
  <View style={styles.badge}>
    <Icons.Arrow type="thin" width={15} height={15} tintColor={WHITE.WHITE} />
  </View>
);

interface WayCardProps {
  /**
   * Without an icon the texts start at the card's padding.
   */
  icon?: ImageSourcePropType;
  title: string;
  detail: string;
  onPress: () => void;
}

/** Another way on, for whoever does not find a doctor or a clinic in the list. */
export const WayCard = ({ icon, title, detail, onPress }: WayCardProps) => (
  <Press onPress={onPress} style={styles.card}>
    {!!icon && <Icons.QarIcon image={icon} width={ICON} height={ICON} />}
    <View style={styles.texts}>
      <Typography.Default title={title} size={SIZE.S24} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE} />
      <Typography.Default title={detail} size={SIZE.S20} color={GRAY.DIM_GRAY} />
    </View>
    <ArrowBadge />
  </Press>
);
