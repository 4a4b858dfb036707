import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { usePressGuard } from '@/components/Buttons/usePressGuard';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { useStartVisit } from '../doctors/useStartVisit';
import { HospitalRibbon } from '../parts/HospitalRibbon';
import { ArrowBadge } from '../parts/WayCard';
import { IconDoctorCard } from './tables';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  card: { width: 160, height: 236 },
  // The ground of the picture that stands in for a missing one.
  picture: { borderRadius: 12, backgroundColor: '#DCEEFB' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 4,
    padding: 10,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: '#FFFFFFE6',
  },
  signs: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sign: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: GRAY.GRAYE5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE.WHITE,
  },
  icon: { width: 12, height: 12 },
  space: { flex: 1 },
});

/** A doctor who is online. A press begins the visit. */
export const DoctorCard = ({ doctor }: { doctor: PlatformDoctor }) => {
  const startVisit = useStartVisit();
  const press = usePressGuard(() => startVisit(doctor), 1000);
  return (
    <Press onPress={press} style={styles.card}>
      <Images.Default src={doctor.profile_picture_url} customStyle={styles.picture} />
      <HospitalRibbon account={doctor.account} width="38%" height={26} />
      <View style={styles.band}>
        <Typography.Default numberOfLines={2} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} size={SIZE.S18}>
          {doctor.name}
        </Typography.Default>
        <Typography.Default numberOfLines={1} color={GRAY.MATTERHORN} size={SIZE.S16}>
          {doctor.clinic?.name}
        </Typography.Default>
        <View style={styles.signs}>
          {IconDoctorCard.map(({ icon }, index) => (
            <View key={index} style={styles.sign}>
              <Image source={icon} style={styles.icon} />
            </View>
          ))}
          <View style={styles.space} />
          <ArrowBadge />
        </View>
      </View>
    </Press>
  );
};
