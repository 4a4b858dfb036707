import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { MouseDrag } from '@/components/base/MouseDrag';
import { Cards } from '@/components/Cards';
import { Pagination } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Doctor } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const CARD = WIDTH * 0.92;
const GAP = 10;
const STEP = CARD + GAP;
const SIDE = (WIDTH - CARD) / 2;

const styles = StyleSheet.create({
  slides: { marginHorizontal: -EDGE },
  // Every card becomes as high as the highest one; a quick finger must not skip any.
  content: { paddingHorizontal: SIDE, paddingVertical: 4, gap: GAP },
  slide: { width: CARD, maxWidth: CARD, flexGrow: 1, scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle,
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
  const { language } = useText();
  const [current, setCurrent] = useState(0);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / STEP));
  return (
    <View style={styles.section}>
      <View>
        <Typography.Default
          title="appointment.step5.recommendDoctor"
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
        />
        <Typography.Default title="appointment.step5.subRecommendDoctor" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      </View>
      <View style={styles.slides}>
        <MouseDrag>
          <ScrollView
            horizontal
            pagingEnabled
            snapToInterval={STEP}
            decelerationRate="fast"
            disableIntervalMomentum
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={64}
            onScroll={follow}
            contentContainerStyle={styles.content}
          >
            {doctors.map((doctor) => (
              <View key={doctor.id} style={styles.slide}>
                <Cards.Doctor
                  doctorID={doctor.id}
                  isFav={doctor.me?.like_at}
                  callBack={onFavourite}
                  nameDoctor={textOf(doctor, 'name', language)}
                  titleClinic={textOf(doctor.clinic, 'name', language)}
                  titleSkill={textOf(doctor.specialty, 'name', language)}
                  iconDoctor={doctor.image_uri}
                  iconClinic={doctor.clinic?.image_uri}
                  iconSkill={doctor.specialty?.image_uri}
                  online_appointment={doctor.can_online_appointment === false}
                  onPressDoctor={() => onPress(doctor)}
                  customStyle={styles.card}
                />
              </View>
            ))}
          </ScrollView>
        </MouseDrag>
      </View>
      {doctors.length > 1 && <Pagination index={doctors.length} currentIndex={Math.min(current, doctors.length - 1)} />}
    </View>
  );
};
