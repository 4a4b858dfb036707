import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { Back, Box, Line, Sample } from './parts';

const FileDetails = () => {
  const { navigate } = useAppNavigation();
  return (
    <Sample>
      <Back />
      <Line>FileDetails</Line>
      <Line>ผลตรวจ</Line>
      <Box lines={['ดูภาพทางรังสี']} onPress={() => navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.IMAGE_FILE_IMAGING)} />
    </Sample>
  );
};

export default FileDetails;
