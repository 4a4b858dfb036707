import { Buttons } from '@/components/Buttons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { Back, Line, Sample } from './parts';

const EmailForImaging = () => {
  const { navigate } = useAppNavigation();
  return (
    <Sample>
      <Back />
      <Line>กรอกอีเมล</Line>
      <Buttons.DefaultButton
        title="ยืนยัน"
        height={48}
        onPress={() => navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.CONFIRM_SUCCESS)}
      />
    </Sample>
  );
};

export default EmailForImaging;
