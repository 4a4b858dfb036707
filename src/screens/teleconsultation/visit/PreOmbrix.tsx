import { Page } from '@/screens/shared/Page';
import { usePreOmbrix } from './usePreOmbrix';

/** Gets the person a way into the portal, then makes room for it. */
const PreOmbrix = () => {
  const { hasFailed, retry } = usePreOmbrix();
  return <Page header={hasFailed ? undefined : null} of={{ hasFailed, reload: retry }} />;
};

export default PreOmbrix;
