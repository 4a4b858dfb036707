import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, type IconProps, Icons } from '@/components/icons';
import { Images, Pagination } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { PAYMENT_METHODS } from '@/constants/paymentMethods';
import { STYLES } from '@/constants/styles';
import { PACKAGE_PICTURE, qarAppointments } from './samples';
import { Row, Section } from './Section';

const { GRAY, GREEN } = STYLES;

const styles = StyleSheet.create({
  icon: { width: '47%', alignItems: 'center', gap: 4 },
  // Some icons are white.
  ground: { minHeight: 48, alignItems: 'center', backgroundColor: GRAY.GRAYE5, borderRadius: 8, padding: 8 },
});

/** The icons that follow a record, in each of their states. */
const STATES: Partial<Record<IconName, object[]>> = {
  YourAppointmentStatus: ['WAITING', 'APPROVED', 'CONFIRMED', 'CANCELLED'].map((statusKey) => ({ statusKey })),
  Notification: ['finance', 'queue', 'health', 'hospital'].map((type) => ({ type })),
  PaymentMethod: PAYMENT_METHODS.map((method) => ({ method })),
  PaymentStatus: ['payment_pending', 'payment_failed', 'paid'].map((type) => ({ type })),
  PaymentSelectRequest: [{ type: 'delivery', active: true }, { type: 'hospital' }],
  SmartNavigate: ['payments', 'doctor_queues', 'appointments'].map((type) => ({ type })),
  HospitalStatus: [{ active: true }, {}],
  EmailStatus: [{ active: true }, {}],
  DeliveryStatus: [{ active: true }, {}],
  DeliveryBoxStatus: [{ active: true }, {}],
  QarIcon: [{ image: PACKAGE_PICTURE }],
};

/** A long name breaks between its words. */
const breakable = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1\u200b$2');

const AllIcons = () => (
  <Row>
    {(Object.keys(Icons) as IconName[]).map((name) => {
      const Icon = Icons[name] as ComponentType<IconProps>;
      return (
        <View key={name} style={styles.icon}>
          <View style={styles.ground}>
            <Row>
              {(STATES[name] ?? [{}]).map((state, i) => (
                <Icon key={i} width={32} height={32} {...state} />
              ))}
            </Row>
          </View>
          <Typography.Default title={breakable(name)} size={STYLES.SIZE.S10} textAlign="center" />
        </View>
      );
    })}
  </Row>
);

export const Pictures = () => (
  <>
    <Section title="Image">
      <Row>
        <Images.Default isLocal src={PACKAGE_PICTURE} width={100} height={100} />
        <Images.Default width={100} height={100} />
        <Images.UploadProfile isUpload />
      </Row>
      <Pagination index={4} currentIndex={1} />
    </Section>
    <Images.SwiperImage data={[{}, {}, {}]} lengthData={3} />
    <Section>
      <Images.QarDoctorCard data={qarAppointments} lengthData={2} />
    </Section>
    <Images.QarDoctorCard type="test" data={qarAppointments.slice(0, 1)} />
    <Images.QarBgHome data={[{ image: require('@/assets/images/mock/qarHome.png') }]} lengthData={1} />
  </>
);

export const IconSection = () => (
  <>
    <Section title="Icons">
      <Row>
        <Icons.NotFound width={50} height={50} />
        <Icons.NotFound width={50} height={50} rotate="90" />
        <Icons.NotFound width={50} height={50} tintColor={STYLES.BLACK} />
      </Row>
      <AllIcons />
    </Section>
    <Section title=" Round Icons">
      <Row>
        <Icons.Round roundWidth={50} roundHeight={50} roundRadius={50}>
          <Icons.NotFound width={32} height={32} />
        </Icons.Round>
        <Icons.Round
          subRound
          roundWidth={50}
          roundHeight={50}
          roundRadius={10}
          roundPadding={10}
          borderRoundColor={GREEN.SILVER_TREE}
          bgSubRoundColor={GREEN.WHITE_ICE}
        >
          <Icons.NotFound width={32} height={32} />
        </Icons.Round>
      </Row>
    </Section>
  </>
);
