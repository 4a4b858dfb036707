/*
 * Shows appointments as cards in a carousel, with dots below that follow its position. The type
 * decides between real cards and a sample, which changes the width of the slides, the look of the
 * card and whether time and dots are drawn. The outermost component reads the current hospital and
 * uses it as a key, so the position does not carry over to another one.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LANGUAGE } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Localised } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { atHospital } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { Carousel } from '../Carousel';
import { Icons } from '../icons';
import { Typography } from '../Typography';
import { Pagination } from './Pagination';

/**
 * Any part may be missing: the card then leaves that text empty, and a missing time becomes a
 * dash.
 */
export interface QarAppointment {
  appointment_at?: string | null;
  doctor?: Localised<'name'> | null;
  clinic?: (Localised<'name'> & { image_uri?: string | null }) | null;
  med_right?: Localised<'name'> | null;
}

export interface QarDoctorCardProps {
  data?: QarAppointment[] | null;
  /** "test" shows a sample: no time, no dots. */
  type?: string;
  loop?: boolean;
  /**
   * The number of dots, apart from how many appointments there are; without it none show.
   */
  lengthData?: number;
  /** Accepted for its callers: the cards move when the person swipes. */
  autoPlay?: boolean;
  /** Drawn as every card. */
  component?: ReactNode;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
/** With this many cards the edge of the next one shows that there are more. */
const MANY = 10;

const { SIZE, FAMILY } = STYLES;

/**
 * The sizes fit around the clinic's picture, 80 wide and 16 from the right: the texts keep 112
 * free, which leaves 16 between them and it. In height the tab takes at least 12 + 25 and the
 * texts 64, together 101, so the line below clears the picture, which ends at 96. Heights are
 * minimums, so that larger text makes a card grow instead of being cut.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  window: { overflow: 'hidden' },
  card: { flexGrow: 1, minHeight: 200, marginTop: 14, borderRadius: 11, overflow: 'hidden' },
  sample: {
    flexGrow: 1,
    minHeight: 170,
    marginBottom: 8,
    alignSelf: 'center',
    width: '95%',
    borderRadius: 10,
    backgroundColor: STYLES.WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  tab: {
    alignSelf: 'flex-start',
    minWidth: 100,
    minHeight: 25,
    paddingHorizontal: 8,
    marginTop: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    justifyContent: 'center',
    backgroundColor: '#337A84',
  },
  texts: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 64,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 112,
  },
  clinic: { position: 'absolute', top: 16, right: 16 },
  line: { height: 1, width: '80%', marginBottom: 4, marginLeft: 16 },
  time: { paddingHorizontal: 16 },
  rights: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingBottom: 12 },
  right: { flexShrink: 1 },
});

/**
 * The sample flag is worked out once for the whole carousel, so that cards, widths and dots agree.
 */
interface CardProps {
  appointment: QarAppointment;
  sample: boolean;
}

const Card = ({ appointment, sample }: CardProps) => {
  const { language } = useText();
  const { doctor, clinic, med_right: right, appointment_at: time } = appointment;
  // The one date that keeps the year of the common era in Thai too.
  const pattern = language === LANGUAGE.TH ? 'dddd D MMM YYYY H.mm น.' : 'dddd, D MMM YYYY H:mm A';
  // The background image comes first because later views are painted over it. The clinic's name
  // falls back to an empty text since it stands inside a template, which would otherwise print
  // "undefined".
  return (
    <View style={sample ? styles.sample : styles.card}>
      <Image source={require('@/assets/images/mock/qarCard.png')} contentFit="fill" style={StyleSheet.absoluteFill} />
      <View style={styles.tab}>
        <Typography.Default title="นัดหมายของคุณ" fontWeight="500" color={STYLES.WHITE.WHITE} />
      </View>
      <View style={styles.texts}>
        <Typography.Default title={textOf(doctor, 'name', language)} size={SIZE.S22} fontFamily={FAMILY.MEDIUM} />
        <Typography.Default title={`คลินิก :${textOf(clinic, 'name', language) ?? ''}`} />
      </View>
      <Icons.QarIcon imageUrl={clinic?.image_uri} width={80} height={80} viewStyle={styles.clinic} />
      {!sample && (
        <>
          <LinearGradient
            colors={['#44C6C7', '#44C6C7', '#FFFFFF']}
            locations={[0, 0.5, 1]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.line}
          />
          <View style={styles.time}>
            <Typography.Default
              title={atHospital(time)?.locale(language).format(pattern) ?? '-'}
              size={SIZE.S26}
              fontFamily={FAMILY.BOLD}
              color="#336D89"
            />
          </View>
        </>
      )}
      <View style={styles.rights}>
        <Icons.QarIcon image={require('@/assets/images/icons/qarRightsIcon.png')} width={25} height={25} />
        <Typography.Default title="สิทธิ :" fontFamily={FAMILY.BOLD} color={STYLES.GRAY.DIM_GRAY} />
        <View style={styles.right}>
          <Typography.Default
            title={textOf(right, 'name', language)}
            size={SIZE.S20}
            fontFamily={FAMILY.BOLD}
            color={STYLES.GRAY.DARK_SHADE}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * Holds the position that the carousel reports and the dots show. A given component replaces the
 * card but not the list: it is drawn once for each appointment, so an empty list shows none of it.
 */
const Cards = ({ data, type, loop, lengthData, component }: QarDoctorCardProps) => {
  const [position, setPosition] = useState(0);
  const appointments = data ?? [];
  const sample = type === 'test';
  // On a screen 400 wide a real card takes 360. Up to ten cards the carousel is 360 wide too; from
  // eleven on it is 480, leaving 120 beside the first card, and the window cuts off whatever
  // passes the column. The sample takes the full 400 for both.
  return (
    <View style={styles.column}>
      <View style={styles.window}>
        <Carousel
          data={appointments}
          slideWidth={sample ? WIDTH : WIDTH * 0.9}
          width={sample ? WIDTH : WIDTH * (appointments.length > MANY ? 1.2 : 0.9)}
          loop={loop}
          onMove={setPosition}
          renderItem={(appointment) => component ?? <Card appointment={appointment} sample={sample} />}
        />
      </View>
      {!sample && <Pagination index={lengthData ?? 0} currentIndex={position} />}
    </View>
  );
};

/** The person's teleconsultation appointments. Another hospital starts them anew. */
export const QarDoctorCard = (props: QarDoctorCardProps) => {
  // React drops the old cards with their state when the key changes, so the carousel and the dots
  // return to the first appointment together.
  const hospital = useAppSelector(selectCurrentHospital);
  return <Cards key={hospital ? hospital.key : ''} {...props} />;
};
