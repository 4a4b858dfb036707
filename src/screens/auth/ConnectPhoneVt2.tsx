import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation } from '@/utils/navigation';

/** Invites whoever comes from the previous app to sign in by phone from now on. */
const ConnectPhoneVt2 = () => {
  const { navigate } = useAppNavigation();
  return (
    <ResultScreen
      footer={
        <Buttons.DefaultButton
          title="login.connectPhoneVt2"
          width="100%"
          onPress={() => navigate(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_LOGIN_VT2)}
        />
      }
    >
      <Intro Icon={Icons.LoginPhoneEmail} title="login.connectVt2WithVt3" subtitle="login.connectLoginAgain" />
    </ResultScreen>
  );
};

export default ConnectPhoneVt2;
