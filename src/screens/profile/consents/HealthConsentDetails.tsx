import { useText } from '@/lang';
import { useParams } from '@/utils/navigation';
import type { ProfileParams } from '../params';
import { ConsentViewer } from './ConsentViewer';

const HealthConsentDetails = () => {
  const { healthPolicy } = useParams<'HealthConsentDetails'>() as ProfileParams['HealthConsentDetails'];
  const { language } = useText();
  return <ConsentViewer record={healthPolicy} title={healthPolicy?.document?.[`title_${language}`]} />;
};

export default HealthConsentDetails;
