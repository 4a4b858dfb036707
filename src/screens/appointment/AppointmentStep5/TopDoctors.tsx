import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { Pagination } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import type { Doctor } from '@/services/types/appointment';
import { DoctorChoice } from '../components';

const { GRAY, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const CARD = WIDTH * 0.92;
const GAP = 10;

const styles = StyleSheet.create({
  slides: { marginHorizontal: -EDGE },
  slide: { flexGrow: 1, paddingHorizontal: GAP / 2, paddingVertical: 4 },
  card: { flexGrow: 1 },
  section: { gap: 8 },
});

interface TopDoctorsProps {
  doctors: Doctor[];
  onPress: (doctor: Doctor) => void;
  onFavourite: () => void;
}

/** The doctors whom the patient knows. */
export const TopDoctors = ({ doctors, onPress, onFavourite }: TopDoctorsProps) => {
  const [current, setCurrent] = useState(0);
  return (
    <View style={styles.section}>
      <View>
        <Typography.Heading title="appointment.step5.recommendDoctor" />
        <Typography.Default title="appointment.step5.subRecommendDoctor" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      </View>
      <View style={styles.slides}>
        <Carousel
          data={doctors}
          keyOf={(doctor) => doctor.id}
          slideWidth={CARD + GAP}
          width={WIDTH}
          isCentred
          onMove={setCurrent}
          renderItem={(doctor) => (
            <View style={styles.slide}>
              <DoctorChoice
                doctor={doctor}
                onPress={() => onPress(doctor)}
                onFavourite={onFavourite}
                customStyle={styles.card}
              />
            </View>
          )}
        />
      </View>
      {doctors.length > 1 && <Pagination index={doctors.length} currentIndex={current} />}
    </View>
  );
};
