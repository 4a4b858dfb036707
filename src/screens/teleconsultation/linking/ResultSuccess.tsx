import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation } from '@/utils/navigation';

const LINES = ['ข้อมูลบัญชีทั้งหมดของคุณถูกเชื่อมต่อกัน', 'เป็นข้อมูลเดียวแล้ว กรุณาใช้บัญชีนี้ของคุณในการเข้าสู่ระบบครั้งต่อไป'];

/** The person's accounts are linked. */
const ResultSuccess = () => {
  const { reset } = useAppNavigation();
  const enter = () => reset(ROUTER_PATH.PRE_STACK);
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="เข้าสู่หน้าหลัก" width="100%" onPress={enter} />}>
      <AndroidBackControl action={enter} />
      <Intro Icon={Icons.Success} size={0.4} title="เชื่อมต่อสำเร็จ">
        {LINES.map((line) => (
          <Typography.Default
            key={line}
            title={line}
            size={STYLES.SIZE.S20}
            color={STYLES.GRAY.MATTERHORN}
            textAlign="center"
          />
        ))}
      </Intro>
    </ResultScreen>
  );
};

export default ResultSuccess;
