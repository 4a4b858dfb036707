import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation } from '@/utils/navigation';

/** The end of a request. Going back to the form would only ask a second time. */
export const RequestSent = ({ text }: { text: string }) => {
  const { reset } = useAppNavigation();
  const backHome = () => reset(ROUTER_PATH.TAB_STACK);
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.backHome" width="100%" onPress={backHome} />}>
      <AndroidBackControl action={backHome} />
      <Intro Icon={Icons.Success} size={0.33} title="myhealth.cdRequest.sentRequest" subtitle={text} />
    </ResultScreen>
  );
};
