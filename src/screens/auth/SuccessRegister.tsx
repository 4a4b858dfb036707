import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useSuccessRegister } from './useSuccessRegister';

/** Tells that the sign-up is complete. */
const SuccessRegister = () => {
  const { getProfile } = useSuccessRegister();
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={getProfile} />}>
      <Intro Icon={Icons.Success} size={0.33} title="login.SuccessSignedUp" />
    </ResultScreen>
  );
};

export default SuccessRegister;
