import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { IntroductionPage, type Point } from './IntroductionPage';
import { usePromote } from './usePromote';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;
const GOLD = '#8A5A00';
const WARM = ['#F37E48', '#F6931D'] as const;

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', borderRadius: 20, paddingHorizontal: 24, paddingVertical: 6 },
  company: { flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 12, padding: 16 },
  texts: { flex: 1, gap: 6 },
  line: { height: 1 },
  privilege: { width: 44, height: 60 },
  connect: {
    minHeight: 48,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  link: { width: 20, height: 20 },
  skip: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});

const POINTS: Point[] = [
  {
    title: 'เชื่อมต่อข้อมูลสุขภาพ',
    detail: 'ประวัติการรักษาที่สามารถดูได้ทุกที่ทุกเวลา และเพิ่มความรวดเร็วการวินิจฉัยจากแพทย์',
  },
  { title: 'รองรับทุกสิทธิการรักษา', detail: 'สะดวกสบายในการเลือกสิทธิการรักษาที่ต้องการใช้ได้ทันที' },
  { title: 'การแนะนำสำหรับคุณ', detail: 'แนะนำการรักษาของคุณแต่ละครั้งด้วยระบบอัจฉริยะ' },
];

const CompanyCard = () => (
  <LinearGradient colors={['#FFF6E5', '#FCE3B0']} style={styles.company}>
    <View style={styles.texts}>
      <Typography.Default title="สิทธิิการรักษาจากบริษัทของคุณ" fontFamily={FAMILY.BOLD} color={GOLD} />
      <LinearGradient colors={[GOLD, '#FCE3B0']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.line} />
      <Typography.Default title="บริษัทตัวอย่าง" size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
    </View>
    <Image
      source={require('@/assets/images/icons/qarPrivilegeIcon.png')}
      resizeMode="contain"
      style={styles.privilege}
    />
  </LinearGradient>
);

/** What the telemedicine service offers. Who is not linked to it yet can connect here. */
const Promote = () => {
  const { isLinked, hasCompany, connect, skip, confirm } = usePromote();
  const footer = isLinked ? (
    <Buttons.DefaultButton title="เข้าสู่หน้าหลัก" width="100%" onPress={confirm} />
  ) : (
    <>
      <Press onPress={connect}>
        <LinearGradient colors={WARM} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.connect}>
          <Image source={require('@/assets/images/icons/qarLinkWhite.png')} resizeMode="contain" style={styles.link} />
          <Typography.Default title="เชื่อมต่อข้อมูล" size={SIZE.S22} fontFamily={FAMILY.BOLD} color={WHITE.WHITE} />
        </LinearGradient>
      </Press>
      <Press onPress={skip} style={styles.skip}>
        <Typography.Default
          title="ข้ามการเชื่อมต่อ"
          size={SIZE.S20}
          color={GRAY.MATTERHORN}
          customStyle={{ textDecorationLine: 'underline' }}
        />
      </Press>
    </>
  );
  return (
    <IntroductionPage points={POINTS} footer={footer}>
      <LinearGradient colors={WARM} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.badge}>
        <Typography.Default title="New Service" fontFamily={FAMILY.BOLD} color={WHITE.WHITE} />
      </LinearGradient>
      {hasCompany && <CompanyCard />}
    </IntroductionPage>
  );
};

export default Promote;
