import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Clinic } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';
import { Link, Middle } from './Middle';

const { BLUE, FAMILY, GRAY, GREEN, SIZE } = STYLES;
const PICTURE = STYLES.DIMENSIONS_WIDTH / 4;
const NO_PICTURE = require('@/assets/images/icons/stethoscope.png');

const styles = StyleSheet.create({
  picture: { borderRadius: PICTURE / 2, borderWidth: 1, borderColor: GREEN.PERSIAN },
  texts: { gap: 4 },
  ways: { alignSelf: 'stretch', gap: 8, marginTop: 16 },
});

interface BestClinicProps {
  clinic: Clinic;
  onNext: () => void;
  /** Back to the symptoms, where there were any. */
  onAgain?: () => void;
}

/** The one clinic that suits the symptoms. */
export const BestClinic = ({ clinic, onNext, onAgain }: BestClinicProps) => {
  const { language } = useText();
  return (
    <Middle>
      <Images.Default
        src={clinic.image_uri}
        srcError={NO_PICTURE}
        width={PICTURE}
        height={PICTURE}
        customStyle={styles.picture}
      />
      <View style={styles.texts}>
        <Typography.Default
          title={textOf(clinic, 'name', language) || '-'}
          size={SIZE.S28}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
          textAlign="center"
        />
        <Typography.Default title="appointment.isTheBest" size={SIZE.S22} color={GRAY.DARK_SHADE} textAlign="center" />
      </View>
      <View style={styles.ways}>
        <Buttons.DefaultButton title="common.button.next" width="100%" onPress={onNext} />
        {!!onAgain && <Link title="appointment.selectSymptomsAgain" onPress={onAgain} />}
      </View>
    </Middle>
  );
};
