/*
 * Draws one vaccine as a row that is a single press target: an optional picture, the name above
 * its short name and dose, and a round arrow. The name is looked up in the row's nested detail for
 * the app's language and falls back to a dash, while a missing short name or dose simply drops
 * out. The row holds no state, and what a press does is left to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { Press } from '../base/Press';
import { Icons } from '../icons';
import { Typography } from '../Typography';
import type { VaccineRow } from './types';

const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 2 },
  dose: { flexDirection: 'row', flexWrap: 'wrap' },
});

/**
 * Takes no press of its own; the row around it does.
 */
const SeeMore = () => (
  <Icons.Round roundPadding={WIDTH * 0.03} roundRadius={WIDTH} borderRoundColor={STYLES.GREEN.PERSIAN}>
    <Icons.ArrowSeemore width={WIDTH * 0.035} height={WIDTH * 0.035} tintColor={STYLES.GREEN.PERSIAN} />
  </Icons.Round>
);

interface VaccineLineProps {
  vaccine: VaccineRow;
  picture?: ReactNode;
  onPress: () => void;
  /**
   * Comes after the row's own style, so its values win.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** One vaccine with its next dose; a press tells more about it. */
export const VaccineLine = ({ vaccine, picture, onPress, customStyle }: VaccineLineProps) => {
  const { t, language } = useText();
  // Any of these may be null or absent. The `!!` tests below also keep a bare 0 out of the View,
  // where React Native accepts no raw text, so dose 0 shows nothing.
  const { short_name: shortName, next_dose_no: dose, vaccine_detail: detail } = vaccine;
  return (
    <Press style={[styles.line, customStyle]} dim={0.5} onPress={onPress}>
      {picture}
      <View style={styles.texts}>
        <Typography.Default
          title={textOf(detail, 'name', language) || '-'}
          size={STYLES.SIZE.S22}
          fontFamily={STYLES.FAMILY.MEDIUM}
          fontWeight="500"
        />
        <View style={styles.dose}>
          {!!shortName && (
            <Typography.Default title={`${shortName} - `} size={STYLES.SIZE.S22} color={STYLES.GRAY.DIM_GRAY} />
          )}
          {!!dose && (
            <Typography.Default
              title={t('vaccines.doseDetails', { dose })}
              size={STYLES.SIZE.S22}
              fontFamily={STYLES.FAMILY.MEDIUM}
              fontWeight="500"
              color={STYLES.BLUE.CERULEAN}
            />
          )}
        </View>
      </View>
      <SeeMore />
    </Press>
  );
};
