import { Keyboard, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { ErrorLine } from '@/components/Inputs/ErrorLine';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { type ChosenPlace, placeText } from './place';

const { GRAY, ORANGE, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  text: { flex: 1 },
});

interface PlaceFieldProps {
  place?: ChosenPlace;
  error?: string | false;
  onPress: () => void;
}

/** Long names of places take the lines that they need. */
export const PlaceField = ({ place, error, onPress }: PlaceFieldProps) => {
  const words = useText();
  const shown = place && placeText(place, words);
  const open = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <View>
      <Typography.Default title="myProfile.addressForm.address" size={SIZE.S20} color={GRAY.DARK_SHADE} />
      <Press
        onPress={open}
        aria-label={[words.t('myProfile.addressForm.address'), shown].filter(Boolean).join(', ')}
        style={[styles.box, { borderColor: error ? ORANGE.BITTERSWEET : GRAY.GAINSBORO_PASTEL }]}
      >
        <Typography.Default
          title={shown || 'myProfile.addressForm.addressPH'}
          size={SIZE.S22}
          fontFamily={shown ? STYLES.FAMILY.MEDIUM : STYLES.FAMILY.REGULAR}
          color={shown ? STYLES.BLACK : GRAY.DIM_GRAY}
          customStyle={styles.text}
        />
        <Icons.Arrow width={14} height={14} rotate={270} />
      </Press>
      <ErrorLine error={error} />
    </View>
  );
};
