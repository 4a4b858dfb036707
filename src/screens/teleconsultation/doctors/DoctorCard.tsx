import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { usePressGuard } from '@/components/Buttons/usePressGuard';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { HospitalRibbon } from '../parts/HospitalRibbon';
import { ArrowBadge } from '../parts/WayCard';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;
const TEAL = '#44C6C7';

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 150,
    borderRadius: 10,
    backgroundColor: WHITE.WHITE,
    boxShadow: '0px 1px 6px 0px rgba(0, 0, 0, 0.14)',
  },
  picture: { width: '40%', borderRadius: 8, overflow: 'hidden', backgroundColor: '#989ea7' },
  heart: {
    position: 'absolute',
    top: 10,
    right: 10,
    padding: 5,
    borderRadius: 15,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8, padding: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { paddingHorizontal: 8, paddingVertical: 1, borderWidth: 1, borderColor: TEAL, borderRadius: 10 },
  clinic: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 25,
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: GRAY.GRAY95,
    borderRadius: 8,
  },
  grow: { flex: 1 },
  shrink: { flexShrink: 1 },
});

const Tag = ({ title, isFull }: { title: string; isFull?: boolean }) => (
  <View style={[styles.tag, isFull && { backgroundColor: TEAL }]}>
    <Typography.Default
      title={title}
      size={SIZE.S16}
      fontFamily={FAMILY.MEDIUM}
      color={isFull ? WHITE.WHITE : '#1E8A8B'}
    />
  </View>
);

/** A doctor of the teleconsultation. A press asks for a visit. */
export const DoctorCard = ({ doctor, onPress }: { doctor: PlatformDoctor; onPress: () => void }) => {
  const { name, profile_picture_url, account, clinic } = doctor;
  // Two presses would open two visits.
  const press = usePressGuard(onPress, 1000);
  return (
    <Press onPress={press} style={styles.card}>
      <HospitalRibbon account={account} width="15%" height={25} />
      <View style={styles.picture}>
        <Images.Default src={profile_picture_url} />
        <View style={styles.heart}>
          <Icons.QarIcon image={require('@/assets/images/icons/qarHeart.png')} width={20} height={20} />
        </View>
      </View>
      <View style={styles.texts}>
        <View style={styles.name}>
          <Typography.Default
            title={name || '-'}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
            customStyle={styles.grow}
          />
          <ArrowBadge />
        </View>
        {clinic?.is_online === true && (
          <View style={styles.tags}>
            <Tag title="กำลังออนไลน์" isFull />
            <Tag title="พร้อมนัดหมาย" />
          </View>
        )}
        {!!clinic?.name && (
          <View style={styles.clinic}>
            <Icons.QarIcon image={require('@/assets/images/icons/clinicSelectIcon.png')} width={20} height={20} />
            <Typography.Default
              title={clinic.name}
              size={SIZE.S18}
              fontFamily={FAMILY.MEDIUM}
              color={GRAY.DARK_SHADE}
              customStyle={styles.shrink}
            />
          </View>
        )}
      </View>
    </Press>
  );
};
