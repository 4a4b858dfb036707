import { useText } from '@/lang';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ConsentViewer } from './ConsentViewer';

const HealthConsentDetails = () => {
  const { healthPolicy } = useParams<'HealthConsentDetails'>();
  const { language } = useText();
  return <ConsentViewer record={healthPolicy} title={textOf(healthPolicy?.document, 'title', language)} />;
};

export default HealthConsentDetails;
