import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Waiting } from '@/screens/shared/Waiting';
import type { PlatformClinic, PlatformDoctor } from '@/services/types/teleconsultation';
import { useAppNavigation } from '@/utils/navigation';
import { ArrowBadge } from '../parts/WayCard';
import { ActionSheet } from './ActionSheet';
import { ConsultPanel } from './ConsultPanel';
import { DoctorCard } from './DoctorCard';
import { getStyles as styles } from './getStyles';
import { QarTab } from './QarTab';
import { listServices } from './tables';
import { useQarHome } from './useQarHome';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

/** What the service will offer. Nothing of it opens yet. */
const Services = () => (
  <View style={styles.services}>
    {listServices.map(({ name, icon }) => (
      <View key={name} style={styles.service}>
        <View style={styles.serviceTile}>
          <Image source={icon} style={styles.serviceIcon} />
        </View>
        <Typography.Default title={name} size={SIZE.S16} color={GRAY.DARK_SHADE} textAlign="center" />
      </View>
    ))}
  </View>
);

const Benefits = () => (
  <LinearGradient colors={['#E2F5F4', '#F7FAFC']} style={styles.benefits}>
    <View style={styles.benefitsHead}>
      <View style={styles.grow}>
        <Typography.Heading rank="card" title="contractCompany.yourMedicineBenefits" />
        <Typography.Default title="บริษัทตัวอย่าง" size={SIZE.S20} color={GRAY.DARK_SHADE} />
      </View>
      <Image
        source={require('@/assets/images/icons/qarPrivilegeIcon.png')}
        resizeMode="contain"
        style={styles.privilege}
      />
    </View>
    <LinearGradient colors={['#C9ECEA', '#F7FAFC']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.consult}>
      <Image source={require('@/assets/images/icons/qarCallDoctorIcon.png')} style={styles.handset} />
      <Typography.Default title="ปรึกษาแพทย์" size={SIZE.S20} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE} />
    </LinearGradient>
  </LinearGradient>
);

const Title = ({ title }: { title: string }) => (
  <View style={styles.grow}>
    <Typography.Heading rank="card" title={title} color={GRAY.DARK_SHADE} />
  </View>
);

const OnlineDoctors = ({ doctors }: { doctors: PlatformDoctor[] }) => {
  const { navigate } = useAppNavigation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.wide, styles.doctors]}
      contentContainerStyle={styles.doctorsRow}
    >
      <View style={styles.doctorsHead}>
        <Image
          source={require('@/assets/images/icons/qarCloudDoctor.png')}
          resizeMode="contain"
          style={styles.cloudDoctor}
        />
        <Typography.Default title="แพทย์ออนไลน์" size={SIZE.S22} fontFamily={FAMILY.BOLD} color={WHITE.WHITE} />
        <Typography.Default title="ที่คัดสรรมาให้คุณ" color={WHITE.WHITE} />
        <Press onPress={() => navigate('DoctorList', { data: doctors })} style={styles.more}>
          <Typography.Default title="เพิ่มเติม" fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
        </Press>
      </View>
      {doctors.map((doctor) => (
        <DoctorCard key={doctor.id} doctor={doctor} />
      ))}
    </ScrollView>
  );
};

const Clinics = ({ clinics }: { clinics: PlatformClinic[] }) => {
  const { navigate } = useAppNavigation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.wide}
      contentContainerStyle={styles.clinics}
    >
      {clinics.map(({ id, name, icon_uri }) => (
        <Press
          key={id}
          onPress={() => navigate('DoctorList', { clinicID: id, is_has_clinic: true })}
          style={styles.clinic}
        >
          <Images.Default
            src={icon_uri}
            srcError={require('@/assets/images/icons/hospitalFamily.png')}
            width={55}
            height={55}
            customStyle={styles.clinicIcon}
          />
          <Typography.Default title="คลิกนิก" size={SIZE.S16} color={GRAY.MATTERHORN} />
          <Typography.Default fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE} textAlign="center">
            {name}
          </Typography.Default>
        </Press>
      ))}
    </ScrollView>
  );
};

/** The start of the telemedicine service. */
const QarHome = () => {
  const home = useQarHome();
  const { goBack: leave } = useAppNavigation();
  const { upcoming, platform, isPanelOpen, togglePanel, closePanel } = home;
  return (
    <View style={styles.page}>
      <AndroidBackControl action={isPanelOpen ? closePanel : leave} />
      <Images.QarBgHome data={home.backgrounds} isExpanded={home.isExpanded} autoPlay />
      <ActionSheet head={<Services />} onExpandChange={home.setExpanded} handle={home.sheet}>
        <ScrollView
          scrollEnabled={home.isExpanded}
          onScroll={home.handleScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <Benefits />
          <View style={styles.titleRow}>
            {!!upcoming && (
              <View style={styles.count}>
                <Typography.Default size={SIZE.S16} fontFamily={FAMILY.BOLD} color={WHITE.WHITE}>
                  {String(upcoming.length)}
                </Typography.Default>
              </View>
            )}
            <Title title="นัดหมายที่จะมาถึง" />
            <ArrowBadge />
          </View>
          {!!upcoming?.length && (
            <View style={styles.appointments}>
              <Images.QarDoctorCard data={upcoming} lengthData={upcoming.length} autoPlay />
            </View>
          )}
          {home.isWaiting && <Waiting />}
          {home.hasFailed && <LoadFailed onRetry={home.reload} />}
          {!!platform.doctors && <OnlineDoctors doctors={platform.doctors} />}
          {!!platform.clinics?.length && (
            <>
              <Title title="คลิกนิกที่คัดสรรมาให้คุณ" />
              <Clinics clinics={platform.clinics} />
            </>
          )}
        </ScrollView>
      </ActionSheet>
      {isPanelOpen && <ConsultPanel close={closePanel} />}
      <QarTab visible={isPanelOpen} sendHandlePress={togglePanel} />
    </View>
  );
};

export default QarHome;
