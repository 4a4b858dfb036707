import { useParams } from '@/utils/navigation';
import type { ProfileParams } from '../params';
import { ConsentViewer } from './ConsentViewer';

const MarketingPolicyDetails = () => {
  const { marketingPolicy } = useParams<'MarketingPolicyDetails'>() as ProfileParams['MarketingPolicyDetails'];
  return <ConsentViewer record={marketingPolicy} />;
};

export default MarketingPolicyDetails;
