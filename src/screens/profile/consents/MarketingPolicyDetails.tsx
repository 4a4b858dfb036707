import { useParams } from '@/utils/navigation';
import { ConsentViewer } from './ConsentViewer';

const MarketingPolicyDetails = () => {
  const { marketingPolicy } = useParams<'MarketingPolicyDetails'>();
  return <ConsentViewer record={marketingPolicy} />;
};

export default MarketingPolicyDetails;
