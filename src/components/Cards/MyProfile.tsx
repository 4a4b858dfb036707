/*
 * Draws a patient's card on a background picture: portrait, name and number line above, facts
 * below. The lower left shows the first one given of `buttonResult`, `customLeftComponent` and the
 * age with the gender; the lower right shows `customRightComponent` or else the date in its
 * coloured corner. The built-in parts receive the card's whole props and pick out what they need.
 */
import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Default } from './Default';

export interface MyProfileProps {
  width?: DimensionValue;
  /**
   * Passed on to Default, so a number is a least height and a string such as '50%' a fixed one.
   */
  height?: DimensionValue;
  fullName?: string | null;
  /** The line under the name: hospital, visit or admission number. */
  vn?: string | null;
  /**
   * Parts may be missing one by one. Zero is a real value: { year: 0, month: 5 } is a known age.
   */
  age?: { year?: number | null; month?: number | null; day?: number | null } | null;
  sex?: string | null;
  /**
   * Replaces the background of the card, not the portrait; false or nothing keeps the built-in
   * one.
   */
  src?: ImageSourcePropType | false;
  /** "ipd" marks an admission. */
  type?: string | null;
  dateAppointment?: string | null;
  /** In place of the signed-in person's picture. */
  imageMember?: ReactNode;
  nameStyled?: StyleProp<TextStyle>;
  VNStyled?: StyleProp<TextStyle>;
  customLeftComponent?: ReactNode;
  customRightComponent?: ReactNode;
  /**
   * Goes before `customLeftComponent`, and is centred against the right side where the other two
   * sit at the bottom.
   */
  buttonResult?: ReactNode;
}

const { FAMILY, SIZE } = STYLES;
const BACKGROUND = require('@/assets/images/mock/profileBG.png');
const PICTURE = STYLES.DIMENSIONS_WIDTH * 0.12;
/**
 * The codes that have a translation under myProfile.genderType. A new code needs an entry here and
 * a text there, or it is shown as it came.
 */
const GENDERS = ['male', 'female', 'unspecified'];

/** The facts stay clear of the coloured corner: a long one takes a line of its own. */
const WIDEST_FACT = STYLES.DIMENSIONS_WIDTH * 0.36;
/**
 * Two facts share a line while they fit: on a screen 400 wide that is 220, so 110 and 90 with the
 * gap of 10 stay together, and 130 and 90 wrap.
 */
const WIDEST_FACTS = STYLES.DIMENSIONS_WIDTH * 0.55;

/**
 * The label is given as `title`, the value as children, since the value is already finished text.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={{ maxWidth: WIDEST_FACT }}>
    <Typography.Default title={label} size={SIZE.S21} />
    <Typography.Default size={SIZE.S21} fontFamily={FAMILY.BOLD} color={STYLES.BLUE.CERULEAN}>
      {value}
    </Typography.Default>
  </View>
);

/** A number stays on the line of its unit. */
const together = (age: string) => age.replace(/([\d-]) /g, '$1\u00a0');

/**
 * Shows '-' for an age without a known part, and for a missing or empty gender. The match with
 * GENDERS is exact: 'male' is translated, 'Male' is shown unchanged.
 */
const AgeAndGender = ({ age, sex }: Pick<MyProfileProps, 'age' | 'sex'>) => {
  const { t } = useText();
  const { year, month, day } = age ?? {};
  // Tests for null and undefined and not for falsiness, so that a newborn of 0 years, 0 months and
  // 0 days still gets an age. Once one part is known, the others fall back to '-' singly: year 3
  // alone gives 3, '-' and '-'.
  const known = [year, month, day].some((part) => part !== undefined && part !== null);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, maxWidth: WIDEST_FACTS }}>
      <Fact
        label="common.profileCard.age"
        value={known ? together(t('common.age', { year: year ?? '-', month: month ?? '-', day: day ?? '-' })) : '-'}
      />
      <Fact
        label="common.profileCard.gender"
        value={sex && GENDERS.includes(sex) ? t(`myProfile.genderType.${sex}`) : sex || '-'}
      />
    </View>
  );
};

/**
 * Any type other than 'ipd', a missing one too, gets the caption of a visit to the doctor. The
 * date is shown as it comes, so the caller formats it.
 */
const VisitDate = ({ type, dateAppointment }: Pick<MyProfileProps, 'type' | 'dateAppointment'>) => (
  <View style={styles.corner}>
    <Typography.Default
      title={type === 'ipd' ? 'myhealth.dayAdmit' : 'myhealth.dayMeetDoctor'}
      color={STYLES.WHITE.WHITE}
      textAlign="right"
    />
    <Typography.Default
      title={dateAppointment || '-'}
      size={SIZE.S19}
      fontFamily={FAMILY.MEDIUM}
      color={STYLES.WHITE.WHITE}
      textAlign="right"
    />
  </View>
);

/** The patient whose results a screen shows. */
export const MyProfile = (props: MyProfileProps) => (
  <Default width={props.width} height={props.height} customStyle={{ overflow: 'hidden' }}>
    <ImageBackground source={props.src || BACKGROUND} resizeMode="stretch" style={styles.content}>
      <View style={styles.person}>
        {props.imageMember || <Images.UploadProfile width={PICTURE} height={PICTURE} />}
        <View style={{ flex: 1 }}>
          <Typography.Default
            title={props.fullName}
            size={SIZE.S24}
            fontFamily={FAMILY.MEDIUM}
            color={STYLES.GRAY.DARK_SHADE}
            customStyle={props.nameStyled}
          />
          <Typography.Default
            title={props.vn}
            size={SIZE.S20}
            fontFamily={FAMILY.MEDIUM}
            color={STYLES.GREEN.PERSIAN}
            customStyle={props.VNStyled}
          />
        </View>
      </View>
      <View style={styles.facts}>
        <View style={[{ flexShrink: 1 }, !!props.buttonResult && { alignSelf: 'center' }]}>
          {props.buttonResult || props.customLeftComponent || <AgeAndGender {...props} />}
        </View>
        {props.customRightComponent || <VisitDate {...props} />}
      </View>
    </ImageBackground>
  </Default>
);

/**
 * The padding of the content, which the coloured corner takes back with negative margins and then
 * adds again inside for its own words. The three uses must stay equal, or a strip of background
 * shows beside the corner. The card's hidden overflow trims the corner to the rounded edge.
 */
const EDGE = 14;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 12, padding: EDGE },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  /** Blue as far as its white words reach, and out to the edges of the card. */
  corner: {
    maxWidth: '62%',
    alignItems: 'flex-end',
    marginRight: -EDGE,
    marginBottom: -EDGE,
    paddingTop: 10,
    paddingBottom: EDGE,
    paddingLeft: 20,
    paddingRight: EDGE,
    borderTopLeftRadius: 28,
    borderTopWidth: 4,
    borderLeftWidth: 4,
    borderColor: STYLES.GREEN.BERMUDA,
    backgroundColor: STYLES.BLUE.CERULEAN,
  },
  facts: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 10 },
});
