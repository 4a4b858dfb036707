/*
 * Shows the clinics that were found as a row of cards that scrolls sideways, with a button and a
 * link back to the symptoms below it. Pressing a card chooses that clinic at once; there is no
 * selected state in between. Without any clinic, a notice takes the place of the row and the
 * button leads back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { PlatformClinic } from '@/services/types/teleconsultation';
import { clinicName } from './clinicName';

const { FAMILY, GRAY, QAR, SIZE, WHITE } = STYLES;

/**
 * The row's padding equals the negative margin of `wide`, so the first card still lines up with
 * the page while scrolling cards run to the screen's edge. `flexGrow: 0` keeps the scroll view
 * from taking all the height that is left; `flexGrow: 1` on its content centres a few cards and
 * still lets many scroll.
 */
const styles = StyleSheet.create({
  // Reaches the edges of the screen, where a cut card shows that there is more.
  wide: { flexGrow: 0, marginHorizontal: -EDGE },
  row: { flexGrow: 1, justifyContent: 'center', gap: 10, paddingHorizontal: EDGE, paddingVertical: 4 },
  card: { alignItems: 'center', gap: 10, padding: 16 },
  only: { width: '100%' },
  framed: {
    width: 150,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 8,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  actions: { gap: 20 },
  again: { justifyContent: 'center', minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
});

interface FoundClinicsProps {
  clinics: PlatformClinic[];
  onChoose: (clinic: PlatformClinic) => void;
  onBack: () => void;
}

/** The clinics that treat what the person feels. The button takes the first. */
export const FoundClinics = ({ clinics, onChoose, onBack }: FoundClinicsProps) => {
  const { language } = useText();
  // Undefined for an empty list, which both the button and the early return below rely on.
  const [first] = clinics;
  // A single clinic gets a card of full width without a frame, a picture of 200 and larger text.
  // With two or more, each card is 150 wide and framed, with a picture of 120.
  const isOnly = clinics.length === 1;
  const picture = isOnly ? 200 : 120;
  // Built once for both layouts. With clinics it chooses the first in the list, whichever card is
  // in view; with none it goes back.
  const confirm = (
    <Buttons.DefaultButton
      title="ยืนยัน"
      width="100%"
      onPress={() => (first ? onChoose(first) : onBack())}
      customStyleText={{ fontSize: SIZE.S23, fontFamily: FAMILY.BOLD, color: GRAY.DARK_SHADE }}
    />
  );
  if (!first) {
    return (
      <View style={styles.actions}>
        <Cards.NotFound />
        {confirm}
      </View>
    );
  }
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.row}
      >
        {clinics.map((clinic) => (
          <Press
            key={clinic.id}
            onPress={() => onChoose(clinic)}
            style={[styles.card, isOnly ? styles.only : styles.framed]}
          >
            <Icons.QarIcon
              image={require('@/assets/images/icons/qarClinicFoundIcon.png')}
              width={picture}
              height={picture}
            />
            <Typography.Default title="คลินิก" size={SIZE.S20} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
            <Typography.Default
              title={clinicName(clinic, language)}
              size={isOnly ? SIZE.S30 : SIZE.S22}
              fontFamily={FAMILY.BOLD}
              color={QAR.STEELBLUE}
              textAlign="center"
            />
          </Press>
        ))}
      </ScrollView>
      <View style={styles.actions}>
        {confirm}
        <Press role="link" onPress={onBack} style={styles.again}>
          <Typography.Default
            title="เลือกอาการใหม่อีกครั้ง"
            size={SIZE.S22}
            color={GRAY.DIM_GRAY}
            textAlign="center"
            customStyle={styles.underlined}
          />
        </Press>
      </View>
    </>
  );
};
