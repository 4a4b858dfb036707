import { ROUTER_PATH } from '@/constants/routerPath';
import { EmailForm } from '@/screens/shared/EmailForm';
import { useAppNavigation } from '@/utils/navigation';
import { useCopyRequest } from './useCopyRequest';

/** Where the images are sent. */
const XrayEmailRequest = () => {
  const { navigate } = useAppNavigation();
  const requestCopy = useCopyRequest();

  const send = async (email: string) => {
    if (!(await requestCopy({ type: 'email', email }))) return;
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.EMAIL_REQUEST_SUCCESS);
  };

  return (
    <EmailForm
      title="myhealth.myImage.requestXrayImageInformationviaEmail"
      button="common.button.confirm"
      onSend={send}
    />
  );
};

export default XrayEmailRequest;
