import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { useAppNavigation } from '@/utils/navigation';
import { IntroductionPage, type Point } from './IntroductionPage';

const POINTS: Point[] = [
  {
    title: 'บัญชีเดียว ครอบคลุมทุกบริการ',
    detail: 'เชื่อมโยงข้อมูลเข้ากับบัญชีผู้ใช้เดียว ไม่ต้องจำรหัสผ่านหลายชุด',
  },
  {
    title: 'ข้อมูลของคุณ จะถูกจัดการอย่างเป็นส่วนตัว',
    detail: 'รักษาความปลอดภัยของข้อมูลส่วนบุคคล จัดเก็บข้อมูลของคุณอย่างปลอดภัย',
  },
  {
    title: 'ข้อมูลบางส่วนอาจมีการเปลี่ยนแปลง',
    detail: 'เมื่อรวมบัญชีแล้วข้อมูลในบัญชีเดิม ไม่สามารถนำกลับมาได้',
  },
];

/** What it means to merge accounts. */
const Onboard = () => {
  const { navigate } = useAppNavigation();
  return (
    <IntroductionPage
      points={POINTS}
      footer={<Buttons.DefaultButton title="ถัดไป" width="100%" onPress={() => navigate('QarMergeLogin')} />}
    >
      <Typography.Heading title="การรวมบัญชีคืออะไร?" textAlign="center" />
    </IntroductionPage>
  );
};

export default Onboard;
