import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { Back, Line, Sample } from './parts';

const SHOWN_MS = 2000;

const ConfirmSuccess = () => {
  const { navigate } = useAppNavigation();
  useEffect(() => {
    const timer = setTimeout(() => navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.MAIN), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [navigate]);
  return (
    <Sample>
      <Line>ConfirmSuccess</Line>
      <Line>Waiting 2 sec...</Line>
      <Back />
    </Sample>
  );
};

export default ConfirmSuccess;
