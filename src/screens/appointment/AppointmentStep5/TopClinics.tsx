import { ScrollView, StyleSheet, View } from 'react-native';
import { MouseDrag } from '@/components/base/MouseDrag';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Clinic } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';

const styles = StyleSheet.create({
  section: { gap: 8, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
  row: { marginHorizontal: -EDGE },
  content: { gap: 10, paddingHorizontal: EDGE },
});

interface TopClinicsProps {
  clinics: Clinic[];
  onPress: (clinic: Clinic) => void;
}

/** The clinics that the patient has been to most often. */
export const TopClinics = ({ clinics, onPress }: TopClinicsProps) => {
  const { language } = useText();
  return (
    <View style={styles.section}>
      <Typography.Default title="appointment.clinicTopRank" size={STYLES.SIZE.S20} color={STYLES.GRAY.DIM_GRAY} />
      <View style={styles.row}>
        <MouseDrag>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.content}>
            {clinics.map((clinic) => (
              <Cards.ClinicTopRank
                key={clinic.id}
                title={textOf(clinic, 'name', language)}
                image_uri={clinic.image_uri}
                onPressClinic={() => onPress(clinic)}
              />
            ))}
          </ScrollView>
        </MouseDrag>
      </View>
    </View>
  );
};
