import { StyleSheet, View } from 'react-native';
import { HeartButton } from '@/components/Buttons/HeartButton';
import { RoundButton } from '@/components/Buttons/RoundButton';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Doctor } from '@/services/types/appointment';
import type { Localised } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;
const PHOTO = 150;
const BUTTON = 44;
const ICON = 40;
const NO_ICON = require('@/assets/images/icons/stethoscope.png');

const styles = StyleSheet.create({
  whole: { gap: 16 },
  photo: { alignSelf: 'center', width: PHOTO, height: PHOTO },
  picture: { borderRadius: 16, borderWidth: 1, borderColor: STYLES.ORANGE.YELLOW },
  buttons: { position: 'absolute', top: -8, right: -BUTTON / 2, gap: 8 },
  card: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { borderRadius: ICON, borderWidth: 1, borderColor: GREEN.BERMUDA },
  texts: { flex: 1 },
});

interface RowProps {
  label: string;
  item?: (Localised<'name'> & { image_uri?: string | null }) | null;
}

const Row = ({ label, item }: RowProps) => {
  const { language } = useText();
  return (
    <View style={styles.row}>
      <Images.Default src={item?.image_uri} srcError={NO_ICON} width={ICON} height={ICON} customStyle={styles.icon} />
      <View style={styles.texts}>
        <Typography.Default title={label} size={SIZE.S20} color={GRAY.DIM_GRAY} />
        <Typography.Default
          title={textOf(item, 'name', language) || '-'}
          size={SIZE.S22}
          fontFamily={FAMILY.MEDIUM}
          color={GRAY.DARK_SHADE}
        />
      </View>
    </View>
  );
};

interface DoctorCardProps {
  doctor: Doctor;
  openProfile: () => void;
  pressHeart: () => unknown;
}

/** With whom the visit will be. */
export const DoctorCard = ({ doctor, openProfile, pressHeart }: DoctorCardProps) => {
  const { t, language } = useText();
  return (
    <View style={styles.whole}>
      <View style={styles.photo}>
        <Images.Default src={doctor.image_uri} isUseHeader customStyle={styles.picture} />
        <View style={styles.buttons}>
          <RoundButton aria-label={t('appointment.doctorProfile.workHistory')} onPress={openProfile}>
            <Icons.Book width={22} height={22} />
          </RoundButton>
          <HeartButton isLiked={!!doctor.me?.like_at} onPress={pressHeart} />
        </View>
      </View>
      <Cards.Default customStyle={styles.card}>
        <Typography.Heading rank="page" title={textOf(doctor, 'name', language) || '-'} />
        <Row label="appointment.clinic" item={doctor.clinic} />
        <Row label="appointment.specialty" item={doctor.specialty} />
      </Cards.Default>
    </View>
  );
};
