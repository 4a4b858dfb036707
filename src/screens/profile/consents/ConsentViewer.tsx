import { useText } from '@/lang';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { Page } from '@/screens/shared/Page';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

/** Shows a document that another screen asks about. */
export const ConsentViewer = ({ record, title }: { record?: ConsentRecord; title?: string | null }) => {
  const { language } = useText();
  return (
    <Page title={textOf(record, 'name', language)}>
      <ConsentDocument record={record} title={title} />
    </Page>
  );
};
