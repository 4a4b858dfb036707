import { useText } from '@/lang';
import { useParams } from '@/utils/navigation';
import { ConsentViewer } from './ConsentViewer';

const HealthConsentDetails = () => {
  const { healthPolicy } = useParams<'HealthConsentDetails'>();
  const { language } = useText();
  return <ConsentViewer record={healthPolicy} title={healthPolicy?.document?.[`title_${language}`]} />;
};

export default HealthConsentDetails;
