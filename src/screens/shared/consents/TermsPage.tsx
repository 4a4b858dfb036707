import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { useText } from '@/lang';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { Content } from '../Content';
import { Page } from '../Page';
import { AcceptOrDecline } from './AcceptOrDecline';
import { ReadOn } from './ReadOn';
import { useReadToEnd } from './useReadToEnd';

interface TermsPageProps {
  term?: ConsentRecord;
  hasFailed: boolean;
  onRetry: () => unknown;
  onAccept: () => unknown;
  onDecline: () => unknown;
  /** Draws the document; the given properties go to the view that holds its text alone. */
  children: (textProps: ViewProps) => ReactNode;
}

/** Terms that are read to their end and then answered. */
export const TermsPage = ({ term, hasFailed, onRetry, onAccept, onDecline, children }: TermsPageProps) => {
  const { language } = useText();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <>
      <AndroidBackControl />
      <Page
        title={textOf(term, 'name', language)}
        of={{ hasFailed, reload: onRetry }}
        isList
        footer={
          <AcceptOrDecline canAccept={isRead && !!term} canDecline={isRead} onAccept={onAccept} onDecline={onDecline} />
        }
      >
        <Content {...scrollProps}>{children(documentProps)}</Content>
        {!!term && !isRead && <ReadOn />}
      </Page>
    </>
  );
};
