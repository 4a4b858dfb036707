import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { Back, Box, Line, Sample } from './parts';

const ImagingDetails = () => {
  const { navigate } = useAppNavigation();
  return (
    <Sample>
      <Back />
      <Line>ImagingDetails</Line>
      <Line>{'01 พ.ค. 2566 '}</Line>
      <Box
        lines={['C Spine (AP,Lat)', 'X-Ray name : MRI L-S SPINE WITH...']}
        onPress={() => navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.FILE_DETAILS)}
      />
    </Sample>
  );
};

export default ImagingDetails;
