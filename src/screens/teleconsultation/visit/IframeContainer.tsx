import { Page } from '@/screens/shared/Page';
import { TelePage } from './TelePage';
import { useIframeContainer } from './useIframeContainer';

/** The platform's own page of one visit. */
const IframeContainer = () => {
  const { address, load } = useIframeContainer();
  if (address === undefined) return <Page of={{ isWaiting: true, hasFailed: false, reload: load }} />;
  return <TelePage address={address} recording="asked" onRetry={load} />;
};

export default IframeContainer;
