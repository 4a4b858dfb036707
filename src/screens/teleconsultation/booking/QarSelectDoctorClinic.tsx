/*
 * Lays out a booking step with several ways on: a row of doctors, a card that leads to the symptom
 * list, and clinics both as a row and as a grid. Doctors and clinics are constants from samples,
 * so the screen loads nothing and has no waiting or failure to handle. Presses lead on through
 * navigation alone and write nothing to the store.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES, tileWidth } from '@/constants/styles';
import { useText } from '@/lang';
import { SearchField } from '@/screens/shared/SearchField';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { WayCard } from '../parts/WayCard';
import { RegularDoctorCard } from './RegularDoctorCard';
import { type SampleClinic, sampleClinicGrid, sampleRegularClinics, sampleRegularDoctors } from './samples';

const { DIMENSIONS_WIDTH, FAMILY, GRAY, GREEN, QAR, SIZE, WHITE } = STYLES;
/**
 * Goes into both the gap of the grid and the width of its tiles, so the two change together. A gap
 * changed in the grid alone would no longer match the width worked out for three tiles.
 */
const GAP = 11;
/**
 * Width, height and corner radius of a tile's picture. A radius of at least half the side makes a
 * square round, so the full side is more than enough. With DIMENSIONS_WIDTH at 400 it is 44.
 */
const PICTURE = DIMENSIONS_WIDTH * 0.11;

/**
 * wide and row belong together: the negative margin lets the scroll area reach past the content's
 * edges, and the padding of the same EDGE puts the first card back in line with the heading.
 * chosen only changes colours, because tile already has a border of the same width; a border added
 * on choosing would shift the content.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingTop: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  underlined: { textDecorationLine: 'underline' },
  // The rows reach the edges of the screen, so that a cut card shows that there is more.
  wide: { marginHorizontal: -EDGE },
  row: { gap: 12, paddingHorizontal: EDGE, paddingVertical: 4 },
  regular: { minHeight: DIMENSIONS_WIDTH * 0.2, maxWidth: DIMENSIONS_WIDTH * 0.6 },
  divider: { height: 2, backgroundColor: GRAY.GAINSBORO },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: {
    width: tileWidth(3, GAP),
    minHeight: DIMENSIONS_WIDTH * 0.36,
    padding: 8,
    borderWidth: 1,
    borderColor: WHITE.WHITE,
    borderRadius: 8,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  chosen: { borderColor: GREEN.PERSIAN, backgroundColor: GREEN.ALICE_BLUE },
  picture: { alignSelf: 'flex-end', borderWidth: 1, borderColor: '#44C6C7', borderRadius: PICTURE },
});

/**
 * Given to the tiles' pictures as srcError. The clinics in samples set no image_uri.
 */
const NO_PICTURE = require('@/assets/images/icons/stethoscope.png');

interface HeadingProps {
  title: string;
  more: string;
  /** Without it the words lead nowhere, and do not look as if they did. */
  onMore?: () => void;
}

/**
 * The title has flex 1 and takes the width that is left, which pushes the second text to the far
 * end of the row, whether it is a link or plain words.
 */
const Heading = ({ title, more, onMore }: HeadingProps) => (
  <View style={styles.heading}>
    <Typography.Default
      title={title}
      size={SIZE.S22}
      fontFamily={FAMILY.BOLD}
      color={GRAY.DARK_SHADE}
      customStyle={styles.title}
    />
    {onMore ? (
      <Press role="link" onPress={onMore} reach={10}>
        <Typography.Default title={more} size={SIZE.S20} color={QAR.STEELBLUE} customStyle={styles.underlined} />
      </Press>
    ) : (
      <Typography.Default title={more} size={SIZE.S20} color={QAR.STEELBLUE} />
    )}
  </View>
);

/** A long Latin word would break in the middle. */
const nameSize = (name: string) => (/[A-Za-z]{12}/.test(name) ? SIZE.S16 : SIZE.S19);

/**
 * The chosen look comes from the clinic's own check flag and not from a state of the screen, so a
 * press by itself does not change the tile. check may be absent, and the double negation makes a
 * real boolean of it for aria-selected.
 */
const ClinicTile = ({ clinic, onPress }: { clinic: SampleClinic; onPress: () => void }) => {
  const { language } = useText();
  // An empty name becomes a dash as well, which ?? would let through. The size is chosen from the
  // result: "Gastroenterology" has 16 Latin letters in a run and gets S16, while "Sample clinic 3"
  // has 6 at most and gets S19.
  const name = textOf(clinic, 'name', language) || '-';
  return (
    <Press onPress={onPress} aria-selected={!!clinic.check} style={[styles.tile, clinic.check && styles.chosen]}>
      <Images.Default
        src={clinic.image_uri}
        srcError={NO_PICTURE}
        width={PICTURE}
        height={PICTURE}
        customStyle={styles.picture}
      />
      <Typography.Default title="appointment.clinic" size={SIZE.S18} color={GRAY.DIM_GRAY} />
      <Typography.Default
        title={name}
        numberOfLines={3}
        size={nameSize(name)}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DARK_SHADE}
      />
    </Press>
  );
};

/** No back end has anything newer to tell yet. */
const nothingNew = <PullToRefresh refreshing={false} onRefresh={() => undefined} />;

/** A doctor or a clinic whom the person knows, or a clinic that suits the symptoms. */
const QarSelectDoctorClinic = () => {
  const { language } = useText();
  const { navigate, goBack } = useAppNavigation();
  const [text, setText] = useState('');
  const openClinic = () => navigate('DoctorSelectByClinic');
  // An element, not a component defined inside the render: such a component would be a new type at
  // each keystroke, and React would mount the field afresh and lose its focus.
  const search = (
    <View style={styles.search}>
      <SearchField value={text} onChangeText={setText} placeholder="ค้นหาแพทย์, อาการ หรือคลินิก" />
    </View>
  );
  // The clinics in the row are keyed by name_th because all three share the id 9200, which would
  // give React duplicate keys. The clinics of the grid have ids from 9301 to 9309 and can be keyed
  // by them.
  return (
    <StepScreen title="เลือกแพทย์ หรือคลินิก" top={search} refreshControl={nothingNew}>
      <Heading title="แพทย์ที่คุณรับบริการเป็นประจำ" more="แพทย์ทั้งหมด" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.row}
      >
        {sampleRegularDoctors.map((doctor) => (
          <RegularDoctorCard key={doctor.id} doctor={doctor} onPress={() => navigate('DoctorList', { data: null })} />
        ))}
      </ScrollView>
      <WayCard
        icon={require('@/assets/images/icons/InitialSymptomsIcon.png')}
        title="ให้เราช่วยแนะนำคลินิก"
        detail="แนะนำคลินิกจากอาการเบื้องต้น"
        onPress={() => navigate('SymptomsCheckList_1')}
      />
      <Heading title="คลินิกที่คุณรับบริการเป็นประจำ" more="คลินิกทั้งหมด" onMore={goBack} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.row}
      >
        {sampleRegularClinics.map((clinic) => (
          <Cards.ClinicTopRank
            key={clinic.name_th}
            typeKey="TELE"
            title={textOf(clinic, 'name', language)}
            image_uri={clinic.image_uri}
            onPressClinic={openClinic}
            customStyle={styles.regular}
          />
        ))}
      </ScrollView>
      <View style={styles.divider} />
      <View style={styles.grid}>
        {sampleClinicGrid.map((clinic) => (
          <ClinicTile key={clinic.id} clinic={clinic} onPress={openClinic} />
        ))}
      </View>
    </StepScreen>
  );
};

export default QarSelectDoctorClinic;
