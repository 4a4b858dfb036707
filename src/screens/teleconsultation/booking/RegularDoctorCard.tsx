/*
 * Shows one doctor as a card of fixed size, with the picture on top, the ribbon of the hospital,
 * and a band with the names and a row of small icons. The whole card is one Press, and the screen
 * that uses it decides through onPress where it leads. A missing or empty name of the doctor or
 * the clinic shows as a dash.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { IconDoctorCard } from '../home/tables';
import { HospitalRibbon } from '../parts/HospitalRibbon';

const { FAMILY, GRAY, SIZE } = STYLES;

/**
 * picture has flex 1 and takes the height that the other parts leave of the 220, so a band that
 * grows beyond its 80 makes the picture smaller and not the card taller. The radius of 12 is
 * repeated on picture and band because the card does not clip its children. In the row of icons,
 * arrow takes the rest of the width and so ends up at the right.
 */
const styles = StyleSheet.create({
  card: { width: 150, height: 220, borderRadius: 12, backgroundColor: '#DCEEFB' },
  picture: { flex: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  band: {
    minHeight: 80,
    gap: 2,
    padding: 8,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.5)',
  },
  signs: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  arrow: { flex: 1, alignItems: 'flex-end' },
});

/** A doctor whom the person sees regularly. */
export const RegularDoctorCard = ({ doctor, onPress }: { doctor: PlatformDoctor; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.card}>
    <Images.Default src={doctor.profile_picture_url} customStyle={styles.picture} />
    <HospitalRibbon account={doctor.account} width="30%" height={22} />
    <View style={styles.band}>
      <Typography.Default
        title={doctor.name || '-'}
        numberOfLines={2}
        size={SIZE.S20}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DARK_SHADE}
      />
      <Typography.Default
        title={doctor.clinic?.name || '-'}
        numberOfLines={1}
        size={SIZE.S18}
        fontFamily={FAMILY.BOLD}
        color={GRAY.MATTERHORN}
      />
      <View style={styles.signs}>
        {IconDoctorCard.map(({ icon }, index) => (
          <Icons.QarIcon key={index} image={icon} width={10} height={10} />
        ))}
        <View style={styles.arrow}>
          <Icons.Arrow rotate={180} width={8} height={8} tintColor={GRAY.MATTERHORN} />
        </View>
      </View>
    </View>
  </Press>
);
