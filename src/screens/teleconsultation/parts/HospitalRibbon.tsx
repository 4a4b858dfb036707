/*
 * Draws a hospital's logo on a white tab that sticks out to the left of its parent, with a small
 * triangle beneath it that looks like folded paper. It is positioned absolutely, so it takes no
 * room in the card's layout.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Images } from '@/components/Images';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { textOf } from '@/utils/textOf';

/**
 * Both the overhang to the left and the side of the triangle, so the two keep matching when it
 * changes.
 */
const FOLD = 6;

/**
 * The fold has no size itself: its coloured top border meets the transparent left one on a
 * diagonal, which leaves a triangle.
 */
const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: 10, left: -FOLD, zIndex: 1 },
  tab: {
    paddingHorizontal: 4,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: '0px 1px 3px 0px rgba(0, 0, 0, 0.2)',
  },
  fold: {
    width: 0,
    height: 0,
    borderTopWidth: FOLD,
    borderTopColor: STYLES.QAR.STEELBLUE,
    borderLeftWidth: FOLD,
    borderLeftColor: 'transparent',
  },
});

interface HospitalRibbonProps {
  account: PlatformDoctor['account'];
  width: DimensionValue;
  height: number;
}

/** Folds over the edge of a doctor's card and shows the hospital's logo. */
export const HospitalRibbon = ({ account, width, height }: HospitalRibbonProps) => {
  const { language } = useText();
  const logo = textOf(account, 'image_uri', language);
  // Without a logo for the language there is no ribbon at all, not an empty tab.
  if (!logo) return null;
  return (
    <View style={[styles.ribbon, { width }]} pointerEvents="none">
      <View style={[styles.tab, { height }]}>
        <Images.Default
          src={logo}
          srcError={require('@/assets/images/icons/hospitalFamily.png')}
          resizeMode="contain"
        />
      </View>
      <View style={styles.fold} />
    </View>
  );
};
