import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { useVisitScreen } from './useVisitScreen';
import { VisitHead } from './VisitHead';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const RADAR = require('@/assets/images/icons/qarRadarIcon.png');

const PICTURE = (
  <Image
    source={require('@/assets/images/mock/QarTeleSeachClinicBackground.png')}
    contentFit="fill"
    style={StyleSheet.absoluteFill}
  />
);

/** The platform does not say yet who will take the visit: these words hold for everybody. */
const SAMPLE = {
  status: { key: 'APPROVED' },
  med_right: { key: 'SELFPAY', name_th: 'ชำระเงินเอง', name_en: 'Self-pay' },
  doctor: { name_th: 'แพทย์ประจำคลินิก', name_en: 'Doctor on duty' },
  clinic: { name_th: 'ปรึกษาแพทย์ออนไลน์', name_en: 'Online consultation', image_uri: null },
  account: { name_th: 'โรงพยาบาลในเครือ', name_en: 'Hospital of the group' },
};

const styles = StyleSheet.create({
  // The cards bring an edge of their own.
  content: { paddingTop: 0, paddingHorizontal: 0 },
  upper: { flexGrow: 1, gap: 20, paddingVertical: 20, alignItems: 'center', justifyContent: 'center' },
  lower: { flexGrow: 1, gap: 20 },
  card: {
    minHeight: 85,
    // In line with the appointment below.
    marginHorizontal: STYLES.DIMENSIONS_WIDTH * 0.025,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  texts: { flex: 1 },
});

/** For whoever is out of a call that has not ended. The doctor waits there, or has closed the room already. */
const WAY_BACK = (
  <View style={styles.upper}>
    <Typography.Heading title="app.visit.goesOn" color={GRAY.DARK_SHADE} />
    <Buttons.DefaultButton
      title="app.visit.return"
      width="80%"
      onPress={() => Event.emit('VISIT_NEWS', { what: 'entering' })}
    />
  </View>
);

/** The visit is on its way to a clinic. */
const QarTeleSeachClinic = () => {
  const { goBack } = useAppNavigation();
  const { t } = useText();
  const { visits, call } = useAppSelector(visitState);
  useVisitScreen();
  const frame = { header: <VisitHead />, picture: PICTURE, gap: 0, scroll: { contentContainerStyle: styles.content } };
  if (!call && visits.some(({ isCalled }) => isCalled)) return <Page {...frame}>{WAY_BACK}</Page>;
  return (
    <Page {...frame}>
      <View style={styles.upper}>
        <Icons.QarIcon image={RADAR} width={200} height={200} />
      </View>
      <View style={styles.lower}>
        <View style={styles.card}>
          <Press onPress={goBack} aria-label={t('common.button.back')}>
            <Icons.QarIcon image={RADAR} width={50} height={50} />
          </Press>
          <View style={styles.texts}>
            <Typography.Default
              title="เรากำลังส่งคุณไปยังคลินิก :"
              size={SIZE.S20}
              fontFamily={FAMILY.BOLD}
              color={STYLES.BLUE.CERULEAN}
            />
            <Typography.Default title={SAMPLE.clinic.name_th} color={GRAY.DARK_SHADE} />
            <Typography.Default title={SAMPLE.account.name_th} color={GRAY.DIM_GRAY} />
          </View>
        </View>
        <Images.QarDoctorCard type="test" data={[SAMPLE]} />
      </View>
    </Page>
  );
};

export default QarTeleSeachClinic;
