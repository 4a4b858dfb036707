import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Doctor } from '@/services/types/appointment';
import { useAppSelector } from '@/store';
import { closeModalDoctorProfile, modalDoctorProfile } from '@/store/modal';
import { userState } from '@/store/user';
import { textOf } from '@/utils/textOf';
import { BottomSheet } from './BottomSheet';
import { useFlagSheet } from './useFlagSheet';

const PICTURE = 100;

const styles = StyleSheet.create({
  body: { width: '100%', paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24, gap: 24 },
  head: {
    flexDirection: 'row',
    gap: 16,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderBottomColor: STYLES.GRAY.GAINSBORO,
  },
  picture: { borderRadius: 10, borderWidth: 1, borderColor: STYLES.ORANGE.YELLOW },
  texts: { flex: 1, gap: 8 },
  section: { gap: 16 },
  block: { gap: 6, padding: 14, borderRadius: 10, backgroundColor: STYLES.GRAY.BLACK_HAZE },
  row: { flexDirection: 'row', gap: 8 },
});

interface LineProps {
  label: string;
  value?: string | null;
  /** It stands beside the doctor's picture. */
  isAside?: boolean;
}

const Line = ({ label, value, isAside }: LineProps) => {
  const [left, right] = isAside ? [2, 3] : [1, 1];
  // Beside the picture a narrow phone has no room for two columns.
  const isStacked = isAside && STYLES.IS_NARROW;
  return (
    <View style={!isStacked && styles.row}>
      <View style={!isStacked && { flex: left }}>
        <Typography.Default title={label} size={STYLES.SIZE.S20} color={STYLES.GRAY.DIM_GRAY} />
      </View>
      <View style={!isStacked && { flex: right }}>
        <Typography.Default title={value || '-'} size={STYLES.SIZE.S20} fontFamily={STYLES.FAMILY.MEDIUM} />
      </View>
    </View>
  );
};

const Section = ({ title, children }: { title: string; children?: ReactNode[] }) => (
  <View style={styles.section}>
    <Typography.LineText title={title} size={STYLES.SIZE.S23} />
    {children?.length ? children : <Cards.NotFound />}
  </View>
);

/** Who the doctor is whom the person is about to see. */
export const DoctorProfile = () => {
  const { sheetRef, onChange } = useFlagSheet(modalDoctorProfile, closeModalDoctorProfile);
  const doctor = (useAppSelector(userState).doctorProfile || {}) as Partial<Doctor>;
  const { language } = useText();

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['90%']} onChange={onChange}>
      <View style={styles.body}>
        <View style={styles.head}>
          <Images.Default src={doctor.image_uri} width={PICTURE} height={PICTURE} customStyle={styles.picture} />
          <View style={styles.texts}>
            <Typography.Heading rank="page" title={textOf(doctor, 'name', language) || '-'} />
            <Line isAside label="appointment.doctorProfile.clinic" value={textOf(doctor.clinic, 'name', language)} />
            <Line
              isAside
              label="appointment.doctorProfile.specialty"
              value={textOf(doctor.specialty, 'name', language)}
            />
          </View>
        </View>
        <Section title="appointment.doctorProfile.workHistory">
          {doctor.works?.map(({ workplace, position, start_year, end_year }, index) => (
            <View key={index} style={styles.block}>
              <Line label="appointment.doctorProfile.workplace" value={workplace} />
              <Line label="appointment.doctorProfile.position" value={position} />
              <Line
                label="appointment.doctorProfile.years"
                value={`${start_year || '-'} ${end_year ? `- ${end_year}` : ''}`}
              />
            </View>
          ))}
        </Section>
        <Section title="appointment.doctorProfile.educationHistory">
          {doctor.studies?.map(({ education, institution }, index) => (
            <View key={index} style={styles.block}>
              <Line label="appointment.doctorProfile.education" value={education} />
              <Line label="appointment.doctorProfile.institution" value={institution} />
            </View>
          ))}
        </Section>
      </View>
    </BottomSheet>
  );
};
