/*
 * Stacks a picture, a title and a price in one pressable card. A part without a value is left out,
 * along with its gap.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { cutLine } from './cutLine';

export interface PackageCardProps {
  title?: string | null;
  image?: string | null;
  /** As the server writes it, with its currency. */
  price?: string | null;
  onPress?: () => void;
  /**
   * Of the card and its picture alike. Without it the picture is 140 wide and the card sets no
   * width of its own.
   */
  width?: DimensionValue;
  /**
   * Of the picture, not of the card; 0 or nothing gives 140.
   */
  height?: number;
  customStyle?: StyleProp<ViewStyle>;
}

const { FAMILY, SIZE } = STYLES;
/**
 * Serves as the title's line height and as half of its reserved room, which have to match. With
 * S22 at 22 it is 39, so the room is 78.
 */
const LINE = cutLine(SIZE.S22);

export const PackageCard = ({ title, image, price, onPress, width, height, customStyle }: PackageCardProps) => (
  <Press onPress={onPress} style={[{ width: width || undefined, gap: 6 }, customStyle]}>
    {!!image && (
      <Images.Default
        src={image}
        width={width || 140}
        height={height || 140}
        customStyle={{ borderRadius: 10, overflow: 'hidden' }}
      />
    )}
    {!!title && (
      // Room for two lines, so that the prices of a row line up.
      <View style={{ minHeight: 2 * LINE }}>
        <Typography.Default
          title={title}
          numberOfLines={2}
          size={SIZE.S22}
          color={STYLES.GRAY.DARK_SHADE}
          customStyle={{ lineHeight: LINE }}
        />
      </View>
    )}
    {!!price && (
      <Typography.Default size={SIZE.S22} fontFamily={FAMILY.BOLD} color={STYLES.BLUE.CERULEAN} textAlign="left">
        {price}
      </Typography.Default>
    )}
  </Press>
);
