/*
 * Shows the pictures of a hospital in a carousel with dots laid over them. The carousel reports
 * each move, the position is kept in state, and the dots follow it. The outer component only ties
 * that state to the current hospital.
 */
import { Image, type ImageSource } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { Carousel } from '../Carousel';
import { Pagination } from './Pagination';

export interface QarBgHomeProps {
  data?: { image?: ImageSource | string | number | null }[] | null;
  /** The sheet below takes more of the screen. */
  isExpanded?: boolean;
  loop?: boolean;
  /**
   * The number of dots. It is not taken from data, so without it no dots show.
   */
  lengthData?: number;
  /** Accepted for its callers: the pictures move when the person swipes. */
  autoPlay?: boolean;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const HEIGHT = STYLES.DIMENSIONS_HEIGHT;

const styles = StyleSheet.create({
  dots: { position: 'absolute', top: HEIGHT * 0.22, left: 16 },
});

const Pictures = ({ data, isExpanded, loop, lengthData }: QarBgHomeProps) => {
  const [position, setPosition] = useState(0);
  // Only the picture shrinks; the carousel keeps a quarter of the screen. On a screen 800 high the
  // picture goes from 200 to 160, while the dots stay at 176.
  const height = HEIGHT * (isExpanded ? 0.2 : 0.25);
  return (
    <View>
      <Carousel
        data={data ?? []}
        slideWidth={WIDTH}
        height={HEIGHT * 0.25}
        loop={loop}
        onMove={setPosition}
        renderItem={({ image }) => (
          <Image source={image} contentFit="cover" transition={150} style={{ width: '100%', height }} />
        )}
      />
      <View style={styles.dots}>
        <Pagination index={lengthData ?? 0} currentIndex={position} activeStyle={{ width: 20 }} />
      </View>
    </View>
  );
};

/** The pictures behind the head of the teleconsultation home. Another hospital starts them anew. */
export const QarBgHome = (props: QarBgHomeProps) => {
  // A changed key makes React build the carousel and its position anew, so both start at the first
  // picture.
  const hospital = useAppSelector(selectCurrentHospital);
  return <Pictures key={hospital ? hospital.key : ''} {...props} />;
};
